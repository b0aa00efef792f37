import { stored } from '@/phone/storage'

/** Whoever books a car. Forms for cars with and without a driver keep it in one place, each under names of its own. */
export interface CarContact {
  name: string
  /** Digits alone. */
  code: string
  number: string
}

const lastContact = stored<Partial<Record<string, string>>>('_car_input', 'personal', {})

export const recallCarContact = (): CarContact => {
  const { contact_name = '', contact_phone = '', phoneCode = '' } = lastContact.get() || {}
  return { name: contact_name, number: contact_phone, code: phoneCode.replace(/\D/g, '') || '86' }
}

/** Under the names of all forms; what else they keep stays. */
export const rememberCarContact = ({ name, code, number }: CarContact) =>
  lastContact.set({
    ...(lastContact.get() || {}),
    contact_name: name,
    full_name: name,
    contact_phone: number,
    telephone_no: number,
    phoneCode: code,
  })
