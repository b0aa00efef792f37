import { is } from '@/service/flags'
import type { Covered } from '../car/car-offer'
import type { QuoteDetails } from './service'

/** What a price includes. That it can be cancelled is said as everywhere else, in green. */
export const termsOf = ({ package_info }: QuoteDetails, untilWhen = ''): Covered[] =>
  package_info.map(({ id, name }) => (is(id, 99) ? { title: name + untilWhen, tone: 'good' } : { title: name }))
