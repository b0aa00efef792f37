import { dayText } from '@/service/days'
import type { Say, Words } from '../words'

const weekdays: Words[] = [
  ['Sun', '周日', 'So', '日', '일'],
  ['Mon', '周一', 'Mo', '月', '월'],
  ['Tue', '周二', 'Di', '火', '화'],
  ['Wed', '周三', 'Mi', '水', '수'],
  ['Thu', '周四', 'Do', '木', '목'],
  ['Fri', '周五', 'Fr', '金', '금'],
  ['Sat', '周六', 'Sa', '土', '토'],
]

/** As people read it: 2027-02-01 (Mon). */
export const writtenDay = (day: Date, say: Say) => `${dayText(day)} (${say(weekdays[day.getDay()]!)})`
