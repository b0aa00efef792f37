import { openPage, page, type NoQuery } from '@/phone/pages'
import { stored } from '@/phone/storage'
import type { DayQuery } from '@/pickers/pages'
import { storedFilter, type HolidayFilter } from './list/holiday-filter'

/** The first day of a plain package, read by its order form. */
export const chosenTravelDay = stored<string>('_sel_travel_date', 'personal', '')
/** The first day of a golf-and-hotel package; cleared when its page opens. */
export const chosenPackageDay = stored<string>('choiceTravelDate', 'personal', '')

/** The customised package. */
interface TravellersQuery {
  title: string
  travel_sn: string
  /** Number of travellers, and the first day. */
  num: string
  time: string
  total_price: string
  tourism_id: string
  /** "1" if the final price is agreed by phone. */
  price_type: string
  picture?: string
}

export interface HolidayListQuery {
  keyword?: string
  region_id?: string
  /** The service's code for the level of the region, such as country or city. */
  region_type?: string
  /** "travelIndex" for the list of a theme. */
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
  /** `personIndex` is the traveller's index in the form. */
  nationality: page<{ personIndex?: string }, string>('pagesB/travel/selectCountry/index', {
    view: () => import('./Nationality.vue'),
  }),
  phoneCode: page<NoQuery, string>('pagesB/travel/selectCountryCode/index', { view: () => import('./PhoneCode.vue') }),
  holidayListOlder: page<HolidayListQuery>('pagesB/travel/search-result/index', holidayList),
  holidayList: page<HolidayListQuery>('pagesB/travel/search-result/new', holidayList),
  themeBanner: page<{ trip_banner_id: string; trip_banner_title?: string; keyword?: string; routeFrom?: string }>(
    'pagesB/travel/search-result/new1',
    { view: () => import('./theme/ThemePage.vue') },
  ),
  holidayFilter: page<{ sort?: string; tag_ids?: string }, HolidayFilter>('pagesB/travel/search-result/filter', {
    stores: storedFilter,
    view: () => import('./list/SortAndFilter.vue'),
  }),
  /** `item` is the theme as JSON. */
  themeOlder: page<{ item?: string }>('pagesB/travel/foundTheTravel/index', themeProducts),
  theme: page<{ item?: string }>('pagesB/travel/foundTheTravel/new', themeProducts),
  golfPackage: page<{ tourism_id: string }>('pagesB/travel/hotelproitem/index', {
    view: () => import('./golf-package/GolfPackage.vue'),
  }),
  /** `date` is the first day, `num` the number of travellers. */
  customise: page<{ tourism_id: string; date: string; num: string }>('pagesB/travel/createHotelOrder/index', {
    view: () => import('./golf-package/Customise.vue'),
  }),
  travellers: page<TravellersQuery>('pagesB/travel/createHotelOrder-person/index', {
    view: () => import('./golf-package/Travellers.vue'),
  }),
  plainPackage: page<{ tourism_id: string }>('pagesB/travel/hotelproitem-1/index', {
    view: () => import('./trip/TripDetail.vue'),
  }),
  plainPackageForm: page<{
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
  plainPackageOrder: page<{ order_id: string; travel_order_type?: string }>('pagesB/travel/orderitem/index', {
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

/** The service's names for a golf-and-hotel package, a plain package and a flash-sale combo. */
export type HolidayKind = 'BALL_AND_HOTEL' | 'TRAVEL' | 'LIMIT_COMBO'

/** Does nothing for an unknown kind. */
export const openHoliday = (kind = '', id: string | number = '') => {
  if (kind === 'BALL_AND_HOTEL') openPage(travelPages.golfPackage, { tourism_id: id })
  if (kind === 'TRAVEL') openPage(travelPages.plainPackage, { tourism_id: id })
  if (kind === 'LIMIT_COMBO') openPage(travelPages.combo, { wxa_id: id })
}
