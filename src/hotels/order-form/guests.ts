/** Whoever sleeps in a room, in Latin letters. */
export interface Guest {
  /** The surname; the given name stands in the other one. */
  first_name: string
  last_name: string
}

export const mostRooms = 5

/** Room for every adult of every room that could be chosen, so that names stay when the number of rooms changes. */
export const guestsFor = (rooms: number, adults: number): Guest[][] =>
  Array.from({ length: Math.max(rooms, mostRooms) }, () =>
    Array.from({ length: adults }, () => ({ first_name: '', last_name: '' })),
  )
