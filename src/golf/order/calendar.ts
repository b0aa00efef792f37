import { createCalendarEvent, type Appointment } from '@/phone/calendar'
import { dayOf } from '@/service/days'
import { teeTimesInCalendar } from '@/service/tee-times'
import { minutesOf } from '@/service/time-of-day'
import type { GolfOrder } from './golf-order'
import { teeTimesOf } from './ordered-round'

const minutesPerRound = 270

/** Undefined until the order has a tee time. */
export const appointmentOf = (order: GolfOrder): Appointment | undefined => {
  const { bdate, golf_course_name: title, address: location } = order.reservation
  const [first] = /\d+:\d+/.exec(teeTimesOf(order)[0]?.time ?? '') ?? []
  if (!first) return
  const at = (minutes: number) => {
    const day = dayOf(bdate)
    return new Date(day.getFullYear(), day.getMonth(), day.getDate(), 0, minutes)
  }
  return { title, location, from: at(minutesOf(first)), until: at(minutesOf(first) + minutesPerRound) }
}

export const addToCalendar = (order: GolfOrder) => {
  const appointment = teeTimesInCalendar.get() && appointmentOf(order)
  // The phone may have no calendar, or deny access to it.
  if (appointment) createCalendarEvent(appointment).catch(() => {})
}
