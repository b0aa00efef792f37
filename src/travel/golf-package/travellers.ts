import { $t } from '@/locales'
import { missingIn, type Contact } from '../contact'

export interface Traveller {
  name: string
  /** The name of a country, where it was told. */
  nation: string
}

export const newTravellers = (count: number): Traveller[] =>
  Array.from({ length: count || 0 }, () => ({ name: '', nation: '' }))

/** Up to the last traveller who told it. */
export const nationsOf = (travellers: Traveller[]) =>
  travellers.slice(0, travellers.findLastIndex(({ nation }) => nation) + 1).map(({ nation }) => nation || null)

/** What keeps the order from being made, by its place in the form. */
export const missingFrom = (travellers: Traveller[], contact: Contact) => {
  const missing: { traveller?: string; name?: string; number?: string; email?: string } = missingIn(contact)
  if (missing.name) missing.name = $t('pleaseFillRealName')
  if (travellers.some(({ name }) => !name)) missing.traveller = $t('pleaseEnterPlayerName')
  return missing
}
