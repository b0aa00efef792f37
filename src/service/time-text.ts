import { settings } from './settings'

/** Two digits at least: 5 is 05. */
export const twoDigits = (value: number | string) => {
  const text = String(value)
  return text.length > 1 ? text : '0' + text
}

const parts: Record<string, (time: Date) => number> = {
  YYYY: time => time.getFullYear(),
  MM: time => time.getMonth() + 1,
  DD: time => time.getDate(),
  HH: time => time.getHours(),
  mm: time => time.getMinutes(),
  ss: time => time.getSeconds(),
}

/** Local time in the form that is asked for, such as "YYYY-MM-DD HH:mm". */
export const timeText = (time: Date, form: string) =>
  form.replace(/YYYY|MM|DD|HH|mm|ss/g, part => twoDigits(parts[part]!(time)))

/** For the sign-in proof, which the service works out in the same way. */
export const formatTime = (time: Date) => timeText(time, settings.proofTime)

/** The time of day in a text that may hold more, as 07:30. */
export const timeOfDayIn = (text: string) => /\d?\d:\d\d/.exec(text)?.[0].padStart(5, '0')
