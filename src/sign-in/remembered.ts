import { stored } from '@/phone/storage'

/** The number of the last sign-in that was started, without its dialling code: the next one begins with it. */
export const lastPhone = stored<string>('_input_phone', 'kept', '')

/** Seconds until another code may be sent. */
export const codeTime = stored<number>('codeTime', 'kept', 0)
