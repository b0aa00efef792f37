/*
 * Finds the fields left empty in the guests' names and the contact, and returns a message for each
 * under a key that tells where it belongs. An empty result means that nothing is missing.
 */
import { $t } from '@/locales'
import type { StayContact } from '../contact'
import type { Guest } from '../guests'

/**
 * Room and guest are indexes from 0: the second guest of the first room has '0 1 first_name' and
 * '0 1 last_name'.
 */
type NameKey = `${number} ${number} ${keyof Guest}`
export type StayFaults = { [Key in NameKey | 'contact_name' | 'phone']?: string }

export const nameKey = (room: number, guest: number, field: keyof Guest): NameKey => `${room} ${guest} ${field}`

/** Error messages for missing fields. */
export const faultsIn = (guests: Guest[][], { contact_name, phone }: StayContact): StayFaults => {
  const faults: StayFaults = {}
  guests.forEach((inRoom, room) =>
    inRoom.forEach(({ first_name, last_name }, guest) => {
      // Names of nothing but spaces count as missing.
      if (!first_name.trim()) faults[nameKey(room, guest, 'first_name')] = $t('pleaseEnterSurnamePinyin')
      if (!last_name.trim()) faults[nameKey(room, guest, 'last_name')] = $t('pleaseEnterNamePinyin')
    }),
  )
  if (!contact_name.trim()) faults.contact_name = $t('pleaseEnterContactName')
  if (!phone) faults.phone = $t('pleaseEnterContactNumber')
  return faults
}
