import { $t } from '@/locales'

export interface PhoneNumber {
  /** The dialling code, without its "+". */
  code: string
  country: string
  number: string
}

export const phoneNumber = (number = '', code = '86'): PhoneNumber => ({ code, country: $t('chineseMainland'), number })

/** Dialling code and number in one, as the service expects. Empty while no number is typed. */
export const fullNumber = ({ code, number }: PhoneNumber) => number && code + number
