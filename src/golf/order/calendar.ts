import { offerAppointment, type Appointment } from '@/phone/calendar'
import { dayOf } from '@/service/days'
import { minutesOf, teeTimesInCalendar } from '@/service/tee-times'
import type { GolfOrder } from './golf-order'
import { teeTimesOf } from './ordered-round'

/** Minutes on the course. */
const round = 270

/** Nothing while the order has no tee time. */
export const appointmentOf = (order: GolfOrder): Appointment | undefined => {
  const { bdate, golf_course_name: title, address: location } = order.reservation
  const [first] = /\d+:\d+/.exec(teeTimesOf(order)[0]?.time ?? '') ?? []
  if (!first) return
  const at = (minutes: number) => {
    const day = dayOf(bdate)
    return new Date(day.getFullYear(), day.getMonth(), day.getDate(), 0, minutes)
  }
  return { title, location, from: at(minutesOf(first)), until: at(minutesOf(first) + round) }
}

export const enterInCalendar = (order: GolfOrder) => {
  const appointment = teeTimesInCalendar.get() && appointmentOf(order)
  // A phone may have no calendar, or refuse it.
  if (appointment) offerAppointment(appointment).catch(() => {})
}
