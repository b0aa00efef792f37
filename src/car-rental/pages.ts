import type { TextKey } from '@/locales'
import { page, type NoQuery } from '@/phone/pages'
import { membersOnly } from '@/service/sign-in'
import type { PackageKey } from './china/service'
import { chosenPeriod, type RentalPeriod } from './period/chosen-period'
import type { RentalPlace } from './places/rental-place'

/** Identifies a supplier's quote in the international channel. */
export interface QuoteKey {
  book_reference: string
}
/** The store that is shown first. */
interface StoreEnd {
  type?: 'pickup' | 'dropoff'
}

const place = (address: string) =>
  page<NoQuery, RentalPlace>(address, { view: () => import('./places/RentalPlaces.vue') })
/** Returns a country code. */
const nationality = (address: string) =>
  page<NoQuery, string>(address, {
    bar: 'standard',
    title: 'CARRENTAL_NATIONALITY',
    view: () => import('./places/Nationality.vue'),
  })
/** `carDate` is the period as JSON. */
const dates = {
  bar: 'standard',
  title: 'selectDate',
  stores: chosenPeriod,
  view: () => import('./period/PeriodChooser.vue'),
} as const
interface DatesQuery {
  carDate?: string
}

const reviews = { bar: 'standard', title: 'rentalReviews', view: () => import('./samples/ReviewsSample.vue') } as const
const cars = { view: () => import('./list/CarList.vue') }

/** `item` is the driver as JSON, `index` their position in the list of drivers. */
export interface DriverQuery {
  item?: string
  index?: string
}
const standard = <Title extends TextKey>(title: Title) => ({ bar: 'standard', title }) as const
const driverForm = {
  ...standard('CARRENTAL_EDITDRIVER_TEXT16'),
  view: () => import('./driver/DriverForm.vue'),
}
const bookingForm = { ...standard('submitOrder'), view: () => import('./order-form/BookingForm.vue') }
const orderDetail = { view: () => import('./order/OrderDetail.vue') }
const cancelReason = { ...standard('CARRENTAL_TITLE7'), view: () => import('./order/CancelReason.vue') }
const car = { ...standard('CARRENTAL_TITLE2'), view: () => import('./car/CarDetail.vue') }
const store = { ...standard('CARRENTAL_TITLE3'), view: () => import('./store/StoreInfo.vue') }
const coverage = { ...standard('coverageDetails'), view: () => import('./samples/CoverageSample.vue') }
const terms = { view: () => import('./rules/RentalTerms.vue') }

/** Embedded in the car home page. */
export const rentalSearch = () => import('./search/RentalSearch.vue')

export const carRentalPages = {
  pickUpPlace: place('pagesE/carRental/pickUpLocation/index'),
  dropOffPlace: place('pagesE/carRental/dropoffLocation/index'),
  nationality: nationality('pagesE/carRental/residency/index'),
  dates: page<DatesQuery, RentalPeriod>('pagesE/carRental/selectDate/index', dates),
  /** `item1` is the search as JSON. */
  carList: page<{ item1: string }>('pagesE/carRental/selectCar/index', cars),
  carDetail: page<QuoteKey & { daily_price: string }>('pagesE/carRental/carDetail/index', car),
  terms: page<QuoteKey>('pagesE/carRental/noticeNote/index', { ...standard('CARRENTAL_TITLE4'), ...terms }),
  coverageSample: page('pagesE/carRental/coverageDetail/index', coverage),
  reviewsSample: page('pagesE/carRental/commentList/index', reviews),
  /** `location_info` is both stores as JSON. */
  storeInfo: page<{ location_info: string } & StoreEnd>('pagesE/carRental/locationMap/index', store),
  driverForm: page<DriverQuery>('pagesE/carRental/editDriver/index', driverForm),
  bookingForm: page<QuoteKey>('pagesE/carRental/submitOrder/index', bookingForm),
  orderDetail: page<{ order_sn: string }>('pagesE/carRental/orderDetail/index', {
    ...standard('orderDetail'),
    ...orderDetail,
  }),
  cancelReason: page<{ order_sn: string }>('pagesE/carRental/cancelReason/index', cancelReason),
  pickUpPlaceChina: place('pagesH/carRental/pickUpLocation/index'),
  dropOffPlaceChina: place('pagesH/carRental/dropoffLocation/index'),
  nationalityChina: nationality('pagesH/carRental/residency/index'),
  datesChina: page<DatesQuery, RentalPeriod>('pagesH/carRental/selectDate/index', dates),
  carListChina: page<{ clid: string }>('pagesH/carRental/selectCar/index', cars),
  carDetailChina: page<PackageKey>('pagesH/carRental/carDetail/index', car),
  /** `index` is the position of the note to scroll to. */
  termsChina: page<PackageKey & { index?: string }>('pagesH/carRental/noticeNote/index', {
    ...standard('CARRENTAL_TITLE4'),
    view: () => import('./rules/RentalNotice.vue'),
  }),
  agreementChina: page<PackageKey>('pagesH/carRental/agreement/index', { ...standard('rentalTerms'), ...terms }),
  coverageSampleChina: page('pagesH/carRental/coverageDetail/index', coverage),
  reviewsSampleChina: page('pagesH/carRental/commentList/index', reviews),
  storeInfoChina: page<PackageKey & StoreEnd>('pagesH/carRental/locationMap/index', store),
  driverFormChina: page<DriverQuery & Partial<PackageKey>>('pagesH/carRental/editDriver/index', driverForm),
  bookingFormChina: page<PackageKey>('pagesH/carRental/submitOrder/index', bookingForm),
  orderDetailChina: page<{ order_sn: string }>('pagesH/carRental/orderDetail/index', orderDetail),
  cancelReasonChina: page<{ order_sn: string }>('pagesH/carRental/cancelReason/index', cancelReason),
}

/** Searching for cars requires signing in. */
export const asMember = membersOnly('carNeedLoginTips')
