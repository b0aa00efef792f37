import { twoDigits } from './time-text'

/** Finds a time of day in a text and pads it: "7:30" becomes "07:30". */
export const timeOfDayIn = (text: string) => /\d?\d:\d\d/.exec(text)?.[0].padStart(5, '0')

/** Minutes since midnight: "7:30" becomes 450. */
export const minutesOf = (time: string) => {
  const [hour = 0, minute = 0] = time.split(':').map(Number)
  return hour * 60 + minute
}
export const timeAt = (minutes: number) => `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`
