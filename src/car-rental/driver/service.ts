import { createChange } from '@/service/change'
import type { Flag } from '@/service/flags'
import { adds, sameWords } from '@/service/lost-changes'
import { createAsk, dataOf, type Answer } from '@/service/requests'

/** A driver saved by the member. Both channels share the list. */
export interface Driver {
  id: Flag
  chinese_name: string
  /** In Latin letters, as in the passport. */
  surname: string
  first_name: string
  /** As year-month-day. */
  date_of_birth: string
  /** Country code. */
  nationality: string
  /** The text of the type, in the language it was chosen in. */
  drivers_license_type: string
  credit_card_type: string
  /** 1 if the driver is the member. */
  is_self: Flag
}

export interface LicenceType {
  id: Flag
  content: string
}
interface CardType {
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

export const askDrivers = createAsk<DriverCommands>({
  DRIVERLIST: { data: [{}] },
  DRIVERLICENSE: { data: [{}] },
  CREDITCARD: { data: [{}] },
})

export const changeDrivers = createChange<DriverCommands>({
  CREATEDRIVER: adds({
    latest: async () => dataOf(await askDrivers('DRIVERLIST', {})),
    keyOf: ({ id }) => id,
    isSent: ({ surname, first_name }, sent) =>
      sameWords(surname, sent.surname) && sameWords(first_name, sent.first_name),
  }),
  UPDATEDRIVER: 'sets',
})
