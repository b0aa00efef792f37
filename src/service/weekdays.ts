import { $t, type TextKey } from '@/locales'

const longWeekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'] satisfies TextKey[]
const shortWeekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] satisfies TextKey[]

export const shortWeekday = (day: Date) => $t(shortWeekdays[day.getDay()]!)
export const longWeekday = (day: Date) => $t(longWeekdays[day.getDay()]!)
