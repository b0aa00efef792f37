import { addDays, secondsOf, today } from '@/service/days'
import type { Holiday } from '../catalogue'

/** What is due for each guest when a package is booked: a fifth, and nothing for some. */
export const depositOf = ({ id, price }: Holiday) => (id % 7 === 4 ? 0 : Math.round(price / 50) * 10)

/** Some are sold until a day of this month only, and of some not many are left. */
export const soldUntil = ({ id }: Holiday) => (id % 3 === 1 ? secondsOf(addDays(today(), (id % 20) + 1)) : 0)
export const placesLeft = ({ id }: Holiday) => (id % 4 === 1 ? (id % 9) + 2 : 0)
