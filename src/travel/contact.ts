import { $t } from '@/locales'
import { languageCode } from '@/locales/languages'

/** Whoever books a holiday, and how to reach them. */
export interface Contact {
  name: string
  /** The dialling code, without its plus sign. */
  code: string
  number: string
  /** Left out where the form does not ask for it. */
  email?: string
}

export const emptyContact: Contact = { name: '', code: '86', number: '', email: '' }

/** Its readers need not give an address. */
const chinese = '1'

/** What keeps an order from being sent, by its place in the form. */
export const missingIn = ({ name, number, email }: Contact) => ({
  ...(!name && { name: $t('pleaseFillCotactName') }),
  ...(!number && { number: $t('pleaseFillPhone') }),
  ...(email === '' && languageCode() !== chinese && { email: $t('Pleaseenteryouremailaddress') }),
})
