import { stored } from '@/phone/storage'

/** The contact of a car booking. All car forms store it under one key, but with different field names. */
export interface CarContact {
  name: string
  /** Digits alone. */
  code: string
  number: string
}

/** With the fields that only rental cars need. */
export interface RenterContact extends CarContact {
  email: string
  /** Where the car is, if there is such a number. Digits alone, too. */
  localCode: string
  localNumber: string
}

const lastContact = stored<Partial<Record<string, string>>>('_car_input', 'personal', {})

/** Some stored codes are numbers. */
const digits = (code?: string) => String(code ?? '').replace(/\D/g, '')

export const recallCarContact = (): CarContact => {
  const { contact_name, full_name = '', contact_phone, telephone_no = '', phoneCode } = lastContact.get() || {}
  return { name: contact_name ?? full_name, number: contact_phone ?? telephone_no, code: digits(phoneCode) || '86' }
}

export const recallRenter = (): RenterContact => {
  const { email = '', mobile_local = '', mobile_local_area_code } = lastContact.get() || {}
  return { ...recallCarContact(), email, localNumber: mobile_local, localCode: digits(mobile_local_area_code) }
}

/** Whether a dialling code was ever chosen. */
export const hasCarCode = () => !!digits((lastContact.get() || {}).phoneCode)

/** Under the names of all forms; what else they keep stays. */
export const rememberCarContact = ({ name, code, number, ...renter }: CarContact & Partial<RenterContact>) =>
  lastContact.set({
    ...(lastContact.get() || {}),
    contact_name: name,
    full_name: name,
    contact_phone: number,
    telephone_no: number,
    phoneCode: code,
    ...('email' in renter && {
      email: renter.email,
      mobile_local: renter.localNumber,
      mobile_local_area_code: renter.localCode && `+${renter.localCode}`,
    }),
  })
