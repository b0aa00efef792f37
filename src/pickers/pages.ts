import { page, type NoQuery, type RowOptions } from '@/phone/pages'
import type { Place } from './places/area-tree'
import type { Country } from './service'

export const pickersPages = {
  countryCode: page<NoQuery, Pick<Country, 'country_name' | 'phone_code'>>('pages/common/selectCountry/index', {
    view: () => import('./countries/CountryCode.vue'),
  }),
}

/** The day that is chosen so far. */
export interface DayQuery {
  seldate?: string
}

/** For the rows of pages on which any day can be chosen from today on. It comes back as text: 2027-3-7. */
export const dayCalendar: RowOptions<string> = { view: () => import('./calendar/DayCalendar.vue') }

/** For the rows of pages on which a region is chosen from all that the service knows. */
export const areaChooser: RowOptions<Place> = {
  bar: 'standard',
  title: 'searchByregion',
  view: () => import('./places/AreaChooser.vue'),
}
