import { device } from './device'
import { isNative } from './native'

export interface Appointment {
  title: string
  location: string
  from: Date
  until: Date
}

const needsPermission = () => device.os === 'iOS' && parseInt(device.osVersion) < 17

/** Opens the phone's form for a new event, which the user can save. Browsers download a file instead. */
export const createCalendarEvent = async ({ title, location, from, until }: Appointment) => {
  const { CapacitorCalendar, downloadIcsFile } = await import('@ebarooni/capacitor-calendar')
  const entry = { title, location, startDate: from.getTime(), endDate: until.getTime() }
  if (!isNative) {
    const { ics } = await CapacitorCalendar.createEvent(entry)
    return ics && downloadIcsFile(ics)
  }
  if (needsPermission() && (await CapacitorCalendar.requestWriteOnlyCalendarAccess()).result !== 'granted') return
  await CapacitorCalendar.createEventWithPrompt(entry)
}
