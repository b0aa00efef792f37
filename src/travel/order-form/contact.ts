import type { TextKey } from '@/locales'
import { languageCode } from '@/locales/languages'

/** Whoever books a holiday. Some forms ask for no address. */
export interface Contact {
  name: string
  /** Without its plus sign. */
  code: string
  phone: string
  email?: string
}

export interface ContactFault {
  place: keyof Contact
  text: TextKey
}

export const emptyContact: Contact = { name: '', code: '86', phone: '', email: '' }

/** Its readers need not give an address. */
const chinese = '1'

/** The first thing that is missing. */
export const faultIn = (
  { name, phone, email }: Contact,
  nameless: TextKey = 'pleaseFillCotactName',
): ContactFault | undefined => {
  if (!name) return { place: 'name', text: nameless }
  if (!phone) return { place: 'phone', text: 'pleaseFillPhone' }
  if (email === '' && languageCode() !== chinese) return { place: 'email', text: 'Pleaseenteryouremailaddress' }
}
