import { stored } from '@/phone/storage'

/** Whoever books a round, and how the course reaches them. */
export interface Contact {
  linkMan: string
  phoneCode: string
  contactTel: string
  linkEmail: string
  /** The surname and the given name in Latin letters, where the plan asks for them. */
  firstPinyin: string
  lastPinyin: string
}

const lastContact = stored<Contact>('_golf_input', 'personal', { linkMan: '', contactTel: '' })

/** As it was typed for the order before. */
export const recallContact = (): Contact => ({
  linkMan: '',
  phoneCode: '86',
  contactTel: '',
  linkEmail: '',
  firstPinyin: '',
  lastPinyin: '',
  ...(lastContact.get() || {}),
})
export const rememberContact = lastContact.set
