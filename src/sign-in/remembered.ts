import { stored } from '@/phone/storage'
import { phoneNumber, type PhoneNumber } from './fields/phone-number'

/** The next sign-in begins with the number of the last one that was started. Without its dialling code it would be a stranger's. */
const lastNumber = stored<string>('_input_phone', 'kept', '')
const lastCode = stored<string>('_input_phone_code', 'kept', '')

export const lastPhone = () => phoneNumber(lastNumber.get(), lastCode.get() || undefined)
export const rememberPhone = ({ code, number }: PhoneNumber) => {
  lastNumber.set(number)
  lastCode.set(code)
}

/** The address of the last e-mail sign-in that succeeded. */
export const lastEmail = stored<string>('_input_email', 'kept', '')
