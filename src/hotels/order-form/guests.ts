/** Names in Latin letters. */
export interface Guest {
  /** The surname, despite the field's name; `last_name` is the given name. */
  first_name: string
  last_name: string
}

export const maxRooms = 5

/** Entries for the maximum number of rooms, so that names survive a change of the number. */
export const guestsFor = (rooms: number, adults: number): Guest[][] =>
  Array.from({ length: Math.max(rooms, maxRooms) }, () =>
    Array.from({ length: adults }, () => ({ first_name: '', last_name: '' })),
  )
