import { digitsIn } from './digits'

/** No phone number is longer. */
const maxLength = 15

/** All country codes have this form. */
const countryCode = /^(?:1|7|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3})/

/** With fewer digits, "00" may be a typo instead of an international prefix. */
const minLength = 5

/**
 * Splits a typed, pasted or suggested text into country code and number. "+49 151 2345678" and "0049 (0)151 2345678"
 * replace the chosen code. Contacts on iPhones put invisible characters before the plus sign.
 */
export const phoneParts = (typed: string, chosenCode = '') => {
  const text = typed.normalize('NFKC')
  if (/^\D*(?:\+|00)/.test(text)) {
    const digits = digitsIn(text.replace('(0)', '')).replace(/^00/, '')
    const code = chosenCode && digits.startsWith(chosenCode) ? chosenCode : countryCode.exec(digits)?.[0]
    const number = digits.slice(code?.length)
    if (code && number.length >= minLength) return { code, number: number.slice(0, maxLength) }
  }
  return { code: chosenCode, number: digitsIn(text).slice(0, maxLength) }
}
