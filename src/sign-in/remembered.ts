import { stored } from '@/phone/storage'
import { phoneNumber, type PhoneNumber } from './fields/phone-number'

/** The phone number of the last sign-in attempt, with its dialling code. */
const lastNumber = stored<string>('_input_phone', 'kept', '')
const lastCode = stored<string>('_input_phone_code', 'kept', '')

export const lastPhone = () => phoneNumber(lastNumber.get(), lastCode.get() || undefined)
export const rememberPhone = ({ code, number }: PhoneNumber) => {
  lastNumber.set(number)
  lastCode.set(code)
}

/** The address of the last successful email sign-in. */
export const lastEmail = stored<string>('_input_email', 'kept', '')
