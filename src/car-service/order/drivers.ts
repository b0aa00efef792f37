/** The fields of a driver's record are undocumented, so all readable texts are shown. */

const isPhone = (text: string) => /^\+?[\d\s()-]{7,}$/.test(text)
const isInternal = (name: string, text: string) => /id$/i.test(name) || /^(https?:|\/|\d{1,6}$)/.test(text)

interface DriverText {
  text: string
  isPhone: boolean
}

export const driverTexts = (driver: Record<string, unknown>): DriverText[] =>
  Object.entries(driver).flatMap(([name, value]) => {
    const text = typeof value === 'string' ? value.trim() : ''
    return text && !isInternal(name, text) ? [{ text, isPhone: isPhone(text) }] : []
  })
