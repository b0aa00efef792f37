import { stored, type Sparse } from '@/phone/storage'

export interface Contact {
  linkMan: string
  phoneCode: string
  contactTel: string
  linkEmail: string
  /** The surname and given name in Latin letters, if the plan requires them. */
  firstPinyin: string
  lastPinyin: string
}

const lastContact = stored<Sparse<Contact, 'linkMan' | 'contactTel'>>('_golf_input', 'personal', {
  linkMan: '',
  contactTel: '',
})

/** The contact of the last order. */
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
