/** No number is longer, wherever it comes from. People and phones write them with blanks. */
const longest = 15

export const phoneDigits = (typed: string) => typed.replace(/\D/g, '').slice(0, longest)
