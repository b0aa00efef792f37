import { stored } from '@/phone/storage'

/** Whoever books a stay, and how the hotel reaches them. */
export interface StayContact {
  contact_name: string
  phone: string
  phone_area_code: string
  email: string
}

/** It has the name of another form, under which phones have kept it. */
const lastContact = stored<StayContact>('_skiing_input', 'personal', { contact_name: '', phone: '' } as StayContact)

/** As it was typed for the order before. */
export const recallContact = (): StayContact => ({
  contact_name: '',
  phone: '',
  phone_area_code: '86',
  email: '',
  ...(lastContact.get() || {}),
})
export const rememberContact = ({ contact_name, phone, phone_area_code, email }: StayContact) =>
  lastContact.set({ contact_name, email, phone, phone_area_code })
