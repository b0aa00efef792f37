import { device } from './device'
import { isNative } from './native'

/** What is entered in a calendar. */
export interface Appointment {
  title: string
  location: string
  from: Date
  until: Date
}

const asksFirst = () => device.os === 'iOS' && parseInt(device.osVersion) < 17

/** Opens the phone's own form for a new entry, filled in; it is up to the person to save it. A browser gives a file. */
export const createCalendarEvent = async ({ title, location, from, until }: Appointment) => {
  const { CapacitorCalendar, downloadIcsFile } = await import('@ebarooni/capacitor-calendar')
  const entry = { title, location, startDate: from.getTime(), endDate: until.getTime() }
  if (!isNative) {
    const { ics } = await CapacitorCalendar.createEvent(entry)
    return ics && downloadIcsFile(ics)
  }
  if (asksFirst() && (await CapacitorCalendar.requestWriteOnlyCalendarAccess()).result !== 'granted') return
  await CapacitorCalendar.createEventWithPrompt(entry)
}
