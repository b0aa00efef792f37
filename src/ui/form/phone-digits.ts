/** No phone number is longer. Typed and suggested numbers may contain spaces. */
const maxLength = 15

/** Keyboards and contacts suggest numbers like "+86 138 1234 5678", whose country code has a place of its own. */
export const phoneDigits = (typed: string, phoneCode = '') => {
  const digits = typed.replace(/\D/g, '')
  const isWhole = phoneCode && typed.trim().startsWith('+') && digits.startsWith(phoneCode)
  return digits.slice(isWhole ? phoneCode.length : 0).slice(0, maxLength)
}
