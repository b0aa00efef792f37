import type { Flag } from '@/service/flags'
import { asks, type Answer } from '@/service/requests'

/** Somebody whom a member has let drive. Both channels know the same drivers. */
export interface Driver {
  id: Flag
  chinese_name: string
  /** In Latin letters, as in the passport. */
  surname: string
  first_name: string
  /** A text: year-month-day. */
  date_of_birth: string
  /** A country's code. */
  nationality: string
  /** The words for it, in the language in which it was chosen. */
  drivers_license_type: string
  credit_card_type: string
  /** 1 for the member. */
  is_self: Flag
}

export interface LicenceType {
  id: Flag
  content: string
}
export interface CardType {
  name_fp: string
  image?: string
}

export interface DriverCommands {
  DRIVERLIST: { sends: object; answers: Answer<Driver[]> }
  CREATEDRIVER: { sends: Omit<Driver, 'id'>; answers: Answer }
  UPDATEDRIVER: { sends: Driver; answers: Answer }
  DRIVERLICENSE: { sends: object; answers: Answer<LicenceType[]> }
  CREDITCARD: { sends: object; answers: Answer<CardType[]> }
}

export const askDrivers = asks<DriverCommands>({
  DRIVERLIST: { data: [{}] },
  DRIVERLICENSE: { data: [{}] },
  CREDITCARD: { data: [{}] },
})
