import { openPage, page, type NoQuery } from '@/phone/pages'
import { stored } from '@/phone/storage'
import type { DayQuery } from '@/pickers/pages'
import { storedFilter, type HolidayFilter } from './list/holiday-filter'

/** The day of a plain package, as its order form reads it. */
export const chosenTravelDay = stored<string>('_sel_travel_date', 'personal', '')
/** The day of a golf-and-hotel package; its detail page empties it. */
export const chosenPackageDay = stored<string>('choiceTravelDate', 'personal', '')

/** A package as it was made one's own. */
interface TravellersQuery {
  title: string
  travel_sn: string
  /** How many travel, and from which day on. */
  num: string
  time: string
  total_price: string
  tourism_id: string
  /** "1" where the final price is told by phone. */
  price_type: string
}

export interface HolidayListQuery {
  keyword?: string
  region_id?: string
  /** How large the region is, as the service counts. */
  region_type?: string
  /** "travelIndex" where the list is that of a theme. */
  routeFrom?: string
  trip_banner_id?: string
  trip_banner_title?: string
}

const search = { view: () => import('./search/TravelSearch.vue') }
const themeProducts = { view: () => import('./theme/ThemeProducts.vue') }
const sampleText = { bar: 'standard', view: () => import('./samples/SampleText.vue') } as const
const holidayList = { view: () => import('./list/HolidayList.vue') }

export const travelPages = {
  travelHome: page('pagesB/travel/index-2/index', { view: () => import('./search/TravelHome.vue') }),
  search: page('pagesB/travel/search/index', search),
  searchSample: page('pagesB/travel/shuru_address/index', search),
  day: page<DayQuery, string>('pagesB/travel/date-picker/new-date-picker', {
    stores: chosenTravelDay,
    view: () => import('./TravelDay.vue'),
  }),
  /** `data_list` holds the package's dates with their prices, as JSON. */
  priceDay: page<DayQuery & { data_list?: string }, string>('pagesB/travel/date-picker/price-date-picker', {
    stores: chosenPackageDay,
    view: () => import('./PriceDay.vue'),
  }),
  /** `personIndex` is the traveller's place in the form. */
  nationality: page<{ personIndex?: string }, string>('pagesB/travel/selectCountry/index', {
    view: () => import('./Nationality.vue'),
  }),
  phoneCode: page<NoQuery, string>('pagesB/travel/selectCountryCode/index', { view: () => import('./PhoneCode.vue') }),
  packageListOlder: page<HolidayListQuery>('pagesB/travel/search-result/index', holidayList),
  packageList: page<HolidayListQuery>('pagesB/travel/search-result/new', holidayList),
  themeBanner: page<{ trip_banner_id: string; trip_banner_title?: string; keyword?: string; routeFrom?: string }>(
    'pagesB/travel/search-result/new1',
    { view: () => import('./theme/ThemePage.vue') },
  ),
  packageFilter: page<{ sort?: string; tag_ids?: string }, HolidayFilter>('pagesB/travel/search-result/filter', {
    stores: storedFilter,
    view: () => import('./list/SortAndFilter.vue'),
  }),
  /** `item` is the theme as JSON. */
  themeOlder: page<{ item?: string }>('pagesB/travel/foundTheTravel/index', themeProducts),
  theme: page<{ item?: string }>('pagesB/travel/foundTheTravel/new', themeProducts),
  golfPackage: page<{ tourism_id: string }>('pagesB/travel/hotelproitem/index', {
    view: () => import('./golf-package/GolfPackage.vue'),
  }),
  /** `date` is the first day, `num` how many travel. */
  customise: page<{ tourism_id: string; date: string; num: string }>('pagesB/travel/createHotelOrder/index', {
    view: () => import('./golf-package/Customise.vue'),
  }),
  travellers: page<TravellersQuery>('pagesB/travel/createHotelOrder-person/index', {
    view: () => import('./golf-package/Travellers.vue'),
  }),
  plainPackage: page<{ tourism_id: string }>('pagesB/travel/hotelproitem-1/index', {
    view: () => import('./trip/TripDetail.vue'),
  }),
  packageOrderForm: page<{
    title: string
    book_amount: string
    play_ball_price: string
    tourism_id: string
    picture?: string
  }>('pagesB/travel/createTravelOrder/index', {
    bar: 'standard',
    title: 'submitOrder',
    view: () => import('./trip/TripForm.vue'),
  }),
  combo: page<{ wxa_id?: string; combo_id?: string }>('pagesB/travel/proitem/index', {
    view: () => import('./combo/ComboDetail.vue'),
  }),
  comboOrderForm: page<{
    combo_name: string
    start_time: string
    special_price: string
    combo_id: string
    start_vaild_time: string
    end_vaild_time: string
    min_quantity: string
    picture?: string
  }>('pagesB/golf/place-order-qlm/index', {
    bar: 'standard',
    title: 'submitOrder',
    view: () => import('./combo/ComboForm.vue'),
  }),
  comboOrdersSample: page('pagesB/travel/combo/index', {
    bar: 'standard',
    title: 'flashSales',
    view: () => import('./samples/SampleOrders.vue'),
  }),
  packageOrder: page<{ order_id: string; travel_order_type?: string }>('pagesB/travel/orderitem/index', {
    bar: 'standard',
    title: 'theOrderDetails',
    view: () => import('./order/TripOrder.vue'),
  }),
  golfPackageOrder: page<{ order_id: string; travel_order_type?: string }>('pagesB/travel/orderitem-1/index', {
    bar: 'standard',
    title: 'theOrderDetails',
    view: () => import('./order/GolfPackageOrder.vue'),
  }),
  comboOrder: page<{ order_id: string; travel_order_type?: string }>('pagesD/order/orderitem/index', {
    view: () => import('./order/ComboOrder.vue'),
  }),
  scheduleSample: page('pagesB/travel/schedule/index', { ...sampleText, title: 'TourItinerary' }),
  cancelSample: page('pagesB/travel/cancel/index', { ...sampleText, title: 'CancelRegulations' }),
  orderFormSample: page('pagesB/travel/order-vote/index', {
    bar: 'standard',
    title: 'submitOrder',
    view: () => import('./samples/SampleForm.vue'),
  }),
}

/** With golf and hotel, a plain package, or a combo that is cheaper for a short time: as the service names them. */
export type HolidayKind = 'BALL_AND_HOTEL' | 'TRAVEL' | 'LIMIT_COMBO'

/** Opens a holiday by its kind; nothing for a kind that has no page. */
export const openHoliday = (kind = '', id: string | number = '') => {
  if (kind === 'BALL_AND_HOTEL') openPage(travelPages.golfPackage, { tourism_id: id })
  if (kind === 'TRAVEL') openPage(travelPages.plainPackage, { tourism_id: id })
  if (kind === 'LIMIT_COMBO') openPage(travelPages.combo, { wxa_id: id })
}
