import { page, type NoQuery, type RowOptions } from '@/phone/pages'
import type { Place } from './places/area-tree'
import type { Country } from './service'

export const pickersPages = {
  countryCode: page<NoQuery, Pick<Country, 'country_name' | 'phone_code'>>('pages/common/selectCountry/index', {
    view: () => import('./countries/CountryCode.vue'),
  }),
}

/** `seldate` is the chosen day. */
export interface DayQuery {
  seldate?: string
}

/** Page options to choose a day from today on. Hands back text such as 2027-3-7. */
export const dayCalendar: RowOptions<string> = { view: () => import('./calendar/DayCalendar.vue') }

/** Page options to choose a region from all that the service has. */
export const areaChooser: RowOptions<Place> = {
  bar: 'standard',
  title: 'searchByregion',
  view: () => import('./places/AreaChooser.vue'),
}
