import { $t } from '@/locales'
import { languageCode } from '@/locales/languages'

export interface Contact {
  name: string
  /** The dialling code, without the plus sign. */
  code: string
  number: string
  /** Undefined if the form doesn't ask for it. */
  email?: string
}

export const emptyContact: Contact = { name: '', code: '86', number: '', email: '' }

/** Simplified Chinese, in which the email address is optional. */
const chinese = '1'

/** Error messages for missing fields. */
export const missingIn = ({ name, number, email }: Contact) => ({
  ...(!name && { name: $t('pleaseFillCotactName') }),
  ...(!number && { number: $t('pleaseFillPhone') }),
  ...(email === '' && languageCode() !== chinese && { email: $t('Pleaseenteryouremailaddress') }),
})
