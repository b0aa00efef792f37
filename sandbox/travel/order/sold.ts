import type { Holiday } from '../catalogue'

/** Who ordered a holiday, for how many, and what else they said. */
export interface Booked {
  people: number
  name: string
  phone: string
  email?: string
  remark?: string
}

export interface Sold extends Booked {
  holiday: Holiday
}
