/** No phone number is longer. Typed and suggested numbers may contain spaces. */
const maxLength = 15

export const phoneDigits = (typed: string) => typed.replace(/\D/g, '').slice(0, maxLength)
