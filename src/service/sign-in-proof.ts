import { serviceNow } from './clock'
import { $md5 } from './identifiers'
import { settings } from './settings'
import { formatTime } from './time-text'

const base64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)))

/**
 * Goes with a code that the service has sent, and shows that this app sends it back: the service works out the same
 * text. `phone` is the dialling code and the number in one.
 */
export const signInProof = (phone: string, code: string, time = new Date(serviceNow())) =>
  $md5(base64(phone.slice(0, 4) + formatTime(time).replaceAll('-', '') + code + settings.proofMarker + phone.slice(-4)))
