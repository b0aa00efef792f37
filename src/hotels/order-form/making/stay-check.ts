import type { TextKey } from '@/locales'
import type { StayContact } from '../contact'
import type { Guest } from '../guests'

/** What keeps an order from being made, and where in the form it can be mended. */
export type StayFault = { text: TextKey } & (
  { room: number; guest: number; field: keyof Guest } | { contact: keyof StayContact }
)

const nameTexts = {
  first_name: 'pleaseEnterSurnamePinyin',
  last_name: 'pleaseEnterNamePinyin',
} satisfies Record<keyof Guest, TextKey>
const names = Object.keys(nameTexts) as (keyof Guest)[]

const missingNames = (guests: Guest[][]): StayFault[] =>
  guests.flatMap((inRoom, room) =>
    inRoom.flatMap((person, guest) =>
      names.filter(field => !person[field].trim()).map(field => ({ text: nameTexts[field], room, guest, field })),
    ),
  )

/** The first thing that is missing. */
export const faultIn = (guests: Guest[][], { contact_name, phone }: StayContact): StayFault | undefined => {
  const [name] = missingNames(guests)
  if (name) return name
  if (!contact_name.trim()) return { text: 'pleaseEnterContactName', contact: 'contact_name' }
  if (!phone) return { text: 'pleaseEnterContactNumber', contact: 'phone' }
}
