/** Names in Latin letters. */
export interface Guest {
  /** The surname, despite the field's name; `last_name` is the given name. */
  first_name: string
  last_name: string
}

export const maxRooms = 5

export const newGuests = (rooms: number, adults: number): Guest[][] =>
  Array.from({ length: rooms }, () => Array.from({ length: adults }, () => ({ first_name: '', last_name: '' })))
