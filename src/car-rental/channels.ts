import { languageCode } from '@/locales/languages'
import type { AnyPage, NoQuery, PageRow } from '@/phone/pages'
import type { Outcome } from '@/service/requests'
import type { CarPage } from './car/car-offer'
import { chinaChannel } from './china/channel'
import { internationalChannel } from './international/channel'
import type { PlaceBook, PlaceEnd, RentalPlace } from './places/rental-place'
import type { FoundCars } from './rented-car'
import type { RentalSearch, WholeSearch } from './search/rental-search'

/** The cars that a list shows, search after search. */
export interface CarFinder {
  /** What the list was opened for. */
  first: RentalSearch
  find: (search: RentalSearch) => Promise<FoundCars>
  /** The names of the first search's places, where only the service knows them. */
  names?: () => Promise<Partial<Record<PlaceEnd, string>>>
}

/** One of the two ways in which cars are rented. The pages are the same; what they ask and where they lead differs. */
export interface Channel {
  places: PlaceBook
  pages: Record<PlaceEnd, PageRow<NoQuery, RentalPlace>>
  /** Gives the way to the cars of a search, or the reason why there is none. */
  begin: (search: WholeSearch) => Promise<{ open: () => void } | { refused: string }>
  finder: (query: Partial<Record<string, string>>) => CarFinder
  /** For the page of one car. */
  useCar: (query: Partial<Record<string, string>>) => CarPage
  /** Its prices are not held for long. */
  goesStale?: true
  /** What it means that a model is promised, or only its group. As markup. */
  explain: (group?: string) => Promise<Outcome & { data?: { title: string; markup: string } }>
}

/** People who read simplified Chinese rent their cars elsewhere than all others. */
export const ownChannel = (): Channel => (languageCode() === '1' ? chinaChannel : internationalChannel)

export const channelAt = (address: AnyPage['address']): Channel =>
  address.startsWith('pagesH/') ? chinaChannel : internationalChannel
