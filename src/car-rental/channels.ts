import { languageCode } from '@/locales/languages'
import type { AnyPage, NoQuery, PageRow } from '@/phone/pages'
import type { Outcome } from '@/service/requests'
import type { CarPage } from './car/car-offer'
import { chinaChannel } from './china/channel'
import { internationalChannel } from './international/channel'
import type { ChannelPlaces, PlaceEnd, RentalPlace } from './places/rental-place'
import type { FoundCars } from './found-cars'
import type { RentalSearch, CompleteSearch } from './search/rental-search'

/** Runs the searches of the car list. */
export interface CarFinder {
  /** The search that the list was opened with. */
  first: RentalSearch
  find: (search: RentalSearch) => Promise<FoundCars>
  /** Place names of the first search, if they have to be requested. */
  names?: () => Promise<Partial<Record<PlaceEnd, string>>>
}

/** One of the two services that rent out cars. They share all views, but have their own page addresses and commands. */
export interface Channel {
  places: ChannelPlaces
  pages: Record<PlaceEnd, PageRow<NoQuery, RentalPlace>>
  /** Returns how to open the results, or why the search was refused. */
  startSearch: (search: CompleteSearch) => Promise<{ open: () => void } | { refused: string }>
  finder: (query: Partial<Record<string, string>>) => CarFinder
  useCar: (query: Partial<Record<string, string>>) => CarPage
  /** Prices expire, so the user is asked to search again after a while. */
  pricesExpire?: true
  /** Explains a guaranteed model or "or similar", as markup. */
  explain: (group?: string) => Promise<Outcome & { data?: { title: string; markup: string } }>
}

/** Simplified Chinese has a rental service of its own. */
export const channelForLanguage = (): Channel => (languageCode() === '1' ? chinaChannel : internationalChannel)

export const channelAt = (address: AnyPage['address']): Channel =>
  address.startsWith('pagesH/') ? chinaChannel : internationalChannel
