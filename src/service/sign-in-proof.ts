import { serviceNow } from './clock'
import { $md5 } from './identifiers'
import { settings } from './settings'
import { formatTime } from './time-text'

const base64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)))

/**
 * Sent along with a verification code to prove that it comes from this app: the service calculates the same text. `phone`
 * is the dialling code followed by the number.
 */
export const signInProof = (phone: string, code: string, time = new Date(serviceNow())) =>
  $md5(base64(phone.slice(0, 4) + formatTime(time).replaceAll('-', '') + code + settings.proofMarker + phone.slice(-4)))
