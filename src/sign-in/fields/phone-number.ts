import { $t } from '@/locales'

/** A number as people enter it. */
export interface PhoneNumber {
  /** The dialling code, without its "+". */
  code: string
  country: string
  number: string
}

export const phoneNumber = (number = '', code = '86'): PhoneNumber => ({ code, country: $t('chineseMainland'), number })

/** As the service wants it: dialling code and number in one. Empty while no number is typed. */
export const inFull = ({ code, number }: PhoneNumber) => number && code + number
