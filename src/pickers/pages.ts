import { page, type NoQuery } from '@/phone/pages'
import type { Country } from './service'

/** The day that is chosen so far. */
interface DayQuery {
  seldate?: string
}
interface PriceQuery extends DayQuery {
  /** Of the course, resort or route, and its name. */
  id?: string
  name?: string
}

const dayCalendar = { view: () => import('./DayCalendar.vue') }
const areaChooser = { bar: 'standard', title: 'searchByregion', view: () => import('./AreaChooser.vue') } as const
const priceCalendar = { view: () => import('./PriceCalendar.vue') }

export const pickersPages = {
  countryCode: page<NoQuery, Pick<Country, 'country_name' | 'phone_code'>>('pages/common/selectCountry/index', {
    view: () => import('./CountryCode.vue'),
  }),
  golfDay: page<DayQuery>('pagesB/golf/date-picker/new-date-picker', dayCalendar),
  golfDaySecond: page<DayQuery>('pagesB/golf/date-picker/new-date-picker2', dayCalendar),
  golfPriceDay: page<PriceQuery>('pagesB/golf/date-picker/price-date-picker', priceCalendar),
  golfArea: page('pagesB/golf/shuru_address/index', areaChooser),
  courseListArea: page('pagesB/golf/shuru_address/index1', areaChooser),
  travelSearchSample: page('pagesB/travel/shuru_address/index'),
  travelDay: page<DayQuery>('pagesB/travel/date-picker/new-date-picker', dayCalendar),
  /** `data_list` holds the package's dates with their prices, as JSON. */
  travelPriceDay: page<DayQuery & { data_list?: string }>('pagesB/travel/date-picker/price-date-picker', priceCalendar),
  travellerCountry: page('pagesB/travel/selectCountry/index'),
  travellerCountryCode: page('pagesB/travel/selectCountryCode/index'),
  hotelDestination: page('pagesC/hotel/shuru_address/index'),
  hotelDestinationSample: page('pagesC/hotel/shuru_address/index1', { bar: 'standard', title: 'searchByregion' }),
  hotelDestinationAll: page('pagesC/hotel/shuru_address/index2'),
  stayDates: page('pagesC/hotel/date-picker/new-date-picker'),
  stayDatesOfHotel: page('pagesC/hotel/date-picker/new-date-picker1'),
  carDestinationOlder: page('pagesE/car/shuru_address1/index'),
  carDestination: page('pagesE/car/shuru_address1/index1'),
  carPriceDay: page<PriceQuery>('pagesE/car/date-picker/price-date-picker', priceCalendar),
  carDatesSample: page('pagesE/car/date-picker/date-picker'),
  carDates: page('pagesE/car/date-picker/new-date-picker'),
  skiDestination: page('pagesD/skiing/shuru_address/index'),
  skiDay: page<DayQuery>('pagesD/skiing/date-picker/new-date-picker', dayCalendar),
  skiPriceDay: page<PriceQuery>('pagesD/skiing/date-picker/price-date-picker', priceCalendar),
  groupArea: page('pagesG/community/shuru_address/index', areaChooser),
}
