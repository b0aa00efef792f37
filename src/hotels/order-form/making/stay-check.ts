/*
 * Finds the gaps in the booking form and returns a message for each, keyed by place so that the
 * form can show it there. An empty result means nothing is missing.
 */
import { $t } from '@/locales'
import type { StayContact } from '../contact'
import type { Guest } from '../guests'

/**
 * Room and guest count from 0: "0 1 last_name" is the given name of the first room's second guest.
 */
type NamePlace = `${number} ${number} ${keyof Guest}`
export type StayFaults = { [Place in NamePlace | 'contact_name' | 'phone']?: string }

/** The place of a guest's name in the form. */
export const namePlace = (room: number, guest: number, field: keyof Guest): NamePlace => `${room} ${guest} ${field}`

/** What is missing, by its place in the form. */
export const faultsIn = (guests: Guest[][], { contact_name, phone }: StayContact): StayFaults => {
  const faults: StayFaults = {}
  guests.forEach((inRoom, room) =>
    inRoom.forEach(({ first_name, last_name }, guest) => {
      // Names of blanks only count as missing.
      if (!first_name.trim()) faults[namePlace(room, guest, 'first_name')] = $t('pleaseEnterSurnamePinyin')
      if (!last_name.trim()) faults[namePlace(room, guest, 'last_name')] = $t('pleaseEnterNamePinyin')
    }),
  )
  if (!contact_name.trim()) faults.contact_name = $t('pleaseEnterContactName')
  if (!phone) faults.phone = $t('pleaseEnterContactNumber')
  return faults
}
