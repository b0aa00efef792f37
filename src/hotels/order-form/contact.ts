import { stored, type Sparse } from '@/phone/storage'

export interface StayContact {
  contact_name: string
  phone: string
  phone_area_code: string
  email: string
}

/** The key names another form, but existing installations have the contact stored under it. */
const lastContact = stored<Sparse<StayContact, 'contact_name' | 'phone'>>('_skiing_input', 'personal', {
  contact_name: '',
  phone: '',
})

/** The contact of the last order. */
export const recallContact = (): StayContact => ({
  contact_name: '',
  phone: '',
  phone_area_code: '86',
  email: '',
  ...(lastContact.get() || {}),
})
export const rememberContact = ({ contact_name, phone, phone_area_code, email }: StayContact) =>
  lastContact.set({ contact_name, email, phone, phone_area_code })
