import { stored } from '@/phone/storage'

/** The contact of a car booking. All car forms store it under one key, but with different field names. */
export interface CarContact {
  name: string
  /** The dialling code without "+". */
  code: string
  number: string
}

/** With more fields for rental cars. */
export interface RenterContact extends CarContact {
  email: string
  /** An optional phone number in the country of the rental; the code is without "+". */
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

/** Whether a dialling code is stored. */
export const hasCarCode = () => !!digits((lastContact.get() || {}).phoneCode)

/** Stores the contact under the field names of all forms, and keeps their other fields. */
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
