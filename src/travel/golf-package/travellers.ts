import { $t } from '@/locales'
import { missingIn, type Contact } from '../contact'

export interface Traveller {
  name: string
  /** A country's name, or empty. */
  nation: string
}

export const newTravellers = (count: number): Traveller[] =>
  Array.from({ length: count || 0 }, () => ({ name: '', nation: '' }))

/** Up to the last traveller with a country. */
export const nationsOf = (travellers: Traveller[]) =>
  travellers.slice(0, travellers.findLastIndex(({ nation }) => nation) + 1).map(({ nation }) => nation || null)

/** Error messages for missing fields. */
export const missingFrom = (travellers: Traveller[], contact: Contact) => {
  const missing: { traveller?: string; name?: string; number?: string; email?: string } = missingIn(contact)
  if (missing.name) missing.name = $t('pleaseFillRealName')
  if (travellers.some(({ name }) => !name)) missing.traveller = $t('pleaseEnterPlayerName')
  return missing
}
