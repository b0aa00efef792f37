/** Also accepts apostrophes and the like, as in "o'brien@example.com". */
export const isEmail = (text: string) => /^[\w.!#$%&'*+/=?^`{|}~-]+@[A-Za-z\d.-]+\.[A-Za-z]{2,}$/.test(text)
