import { $t } from '@/locales'
import type { CarFacts } from './rented-car'

const icons = { carSeats: 'people', carBags: 'luggage', carDoors: 'door' } as const

/** How many of something a car has: "x 4" stands beside the icon, and screen readers say "4 seats". */
export const countIn = (what: keyof typeof icons, number?: number | string | null): CarFacts['features'] =>
  Number(number) ? [{ icon: icons[what], text: `x ${number}`, name: $t(what, Number(number)) }] : []
