import { addDays, dayText, today } from '@/service/days'
import { offersFor, type CarOffer } from './offers'
import { beginSearch, searchOf, type Wanted } from './searches'

const rentedFrom = addDays(today(), 20)

/** Three days from an airport by default. */
export const findCars = (wanted: Partial<Wanted> = {}) => {
  const built = beginSearch({
    from: 'AGP',
    to: 'AGP',
    begin: { date: dayText(rentedFrom), time: '10:00' },
    end: { date: dayText(addDays(rentedFrom, 3)), time: '10:00' },
    currency: 'USD',
    ...wanted,
  })
  if ('refused' in built) return { refused: built.refused[0], offers: [] }
  return { code: built.code, offers: offersFor(searchOf(built.code)!) }
}

/** The identifiers of an offer in both channels. */
export const keysOf = ({ reference }: CarOffer) => {
  const [clid = '', id = '', bid = ''] = reference.split('_')
  return { quote: { book_reference: reference }, package: { clid, id, bid } }
}
