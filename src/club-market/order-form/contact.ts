import { stored } from '@/phone/storage'

/** The buyer of a membership. */
export interface Contact {
  contact_name: string
  contact_phone: string
  contact_email: string
  /** The dialling code, without its plus sign. */
  phoneCode: string
}

const lastContact = stored<Contact>('_member_input', 'personal', { contact_name: '', contact_phone: '' })

/** The contact of the last order. */
export const recallContact = (): Contact => ({
  contact_name: '',
  contact_phone: '',
  contact_email: '',
  phoneCode: '86',
  ...(lastContact.get() || {}),
})
export const rememberContact = lastContact.set
