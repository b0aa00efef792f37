import { settings } from './settings'

/** Pads to at least two digits: 5 becomes "05". */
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

/** Formats local time: "YYYY-MM-DD HH:mm". */
export const timeText = (time: Date, form: string) =>
  form.replace(/YYYY|MM|DD|HH|mm|ss/g, part => twoDigits(parts[part]!(time)))

/** In the format of the sign-in proof. */
export const formatTime = (time: Date) => timeText(time, settings.proofTime)
