import type { Holiday } from '../catalogue'

/** Contact, number of people and remark of an order. */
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
