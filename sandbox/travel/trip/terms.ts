import { addDays, today } from '@/service/days'
import type { Holiday } from '../catalogue'

/** The deposit per guest: a fifth of the price, or nothing for some packages. */
export const depositOf = ({ id, price }: Holiday) => (id % 7 === 4 ? 0 : Math.round(price / 50) * 10)

/** Some packages are only on sale for some days, and some have few places left. 0 means no limit. */
export const soldUntil = ({ id }: Holiday) => (id % 3 === 1 ? addDays(today(), (id % 20) + 1).getTime() / 1000 : 0)
export const placesLeft = ({ id }: Holiday) => (id % 4 === 1 ? (id % 9) + 2 : 0)
