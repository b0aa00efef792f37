import { stored } from '@/phone/storage'

/** The number of the last sign-in that was started, without its dialling code: the next one begins with it. */
export const lastPhone = stored<string>('_input_phone', 'kept', '')

/** The address of the last e-mail sign-in that succeeded. */
export const lastEmail = stored<string>('_input_email', 'kept', '')
