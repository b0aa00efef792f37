import { is } from '@/service/flags'
import type { RentalTerm } from '../rental-terms'
import type { QuoteDetails } from './service'

/** What a price includes. Free cancellation is green, as everywhere. */
export const termsOf = ({ package_info }: QuoteDetails, untilWhen = ''): RentalTerm[] =>
  package_info.map(({ id, name }) => (is(id, 99) ? { title: name + untilWhen, tone: 'good' } : { title: name }))
