import { stored } from '@/phone/storage'

export interface Contact {
  contact_name: string
  contact_email: string
  contact_phone: string
  phoneCode: string
}

const lastContact = stored<Contact>('_hotel_input', 'personal', { contact_name: '', contact_phone: '' })

export const recallContact = (): Contact => ({
  contact_name: '',
  contact_email: '',
  contact_phone: '',
  phoneCode: '86',
  ...(lastContact.get() || {}),
})
export const rememberContact = lastContact.set
