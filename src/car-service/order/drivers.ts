/** Nobody says what the fields of a driver's record are called: all texts count that people can read. */

const isNumber = (text: string) => /^\+?[\d\s()-]{7,}$/.test(text)
const isOwn = (name: string, text: string) => /id$/i.test(name) || /^(https?:|\/|\d{1,6}$)/.test(text)

export interface DriverText {
  text: string
  /** It can be called. */
  phone: boolean
}

export const driverTexts = (driver: Record<string, unknown>): DriverText[] =>
  Object.entries(driver).flatMap(([name, value]) => {
    const text = typeof value === 'string' ? value.trim() : ''
    return text && !isOwn(name, text) ? [{ text, phone: isNumber(text) }] : []
  })
