import { stored } from '@/phone/storage'
import type { Contact } from '../contact'

/** The contact of the last order. */
const lastContact = stored<{ name: string; email: string; phone: string; code?: string }>('_cr_input', 'personal', {
  name: '',
  email: '',
  phone: '',
})

export const recallContact = (): Required<Contact> => {
  const { name = '', phone = '', email = '', code = '86' } = lastContact.get() || {}
  return { name, code, number: phone, email }
}
export const rememberContact = ({ name, code, number, email = '' }: Contact) =>
  lastContact.set({ name, phone: number, email, code })
