import type { Town } from '../places'
import type { Course } from './courses'

/** The regular price of a round on a weekday, and the step that prices are rounded to. */
const greenFees: Record<string, [fee: number, step: number]> = {
  CNY: [780, 10],
  JPY: [11000, 500],
  KRW: [170000, 5000],
  THB: [2700, 100],
  VND: [2300000, 50000],
  MYR: [330, 10],
  IDR: [1500000, 50000],
  PHP: [4800, 100],
  EUR: [88, 1],
  GBP: [96, 1],
  TRY: [4200, 100],
  USD: [118, 1],
  CAD: [135, 5],
  AUD: [98, 1],
  NZD: [110, 5],
  AED: [460, 5],
  MAD: [780, 10],
  ZAR: [980, 10],
  MUR: [4400, 50],
}

/** Price factors by month. */
const temperate = [0.7, 0.72, 0.9, 1.1, 1.2, 1.12, 1.02, 1, 1.15, 1.18, 0.95, 0.75]
const winterSun = [1.3, 1.28, 1.15, 0.95, 0.82, 0.75, 0.75, 0.76, 0.8, 0.95, 1.15, 1.3]
const southern = [...temperate.slice(6), ...temperate.slice(0, 6)]

export const seasonsOf = ({ latitude, land }: Town) => {
  if (Math.abs(latitude) < 24 || land === 'desert') return winterSun
  return latitude > 0 ? temperate : southern
}

/** Price factors by weekday, from Sunday. */
const weekdays = [1.35, 0.95, 1, 1, 1, 1.1, 1.4]

/** Returns a function that gives the price for a share of a round, in the currency of the course's country. */
export const priceOn = ({ country, town, standing }: Course, day: Date) => {
  const [fee, step] = greenFees[country.currency]!
  const round = fee * (0.55 + standing ** 2 * 1.5) * seasonsOf(town)[day.getMonth()]! * weekdays[day.getDay()]!
  return (share: number) => Math.max(step, Math.round((round * share) / step) * step)
}
