import { $t } from '@/locales'
import type { CarFacts } from './found-cars'

const icons = { carSeats: 'people', carBags: 'luggage', carDoors: 'door' } as const

/** "x 4" beside the icon; screen readers say "4 seats". */
export const capacity = (kind: keyof typeof icons, number?: number | string | null): CarFacts['features'] =>
  Number(number) ? [{ icon: icons[kind], text: `x ${number}`, name: $t(kind, Number(number)) }] : []
