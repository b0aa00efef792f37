import { page } from '@/phone/pages'

/** Stands in a card of the car home. */
export const rentalSearch = () => import('./search/RentalSearch.vue')

export const carRentalPages = {
  pickUpPlace: page('pagesE/carRental/pickUpLocation/index', { bar: 'standard', title: 'CARRENTAL_TITLE1' }),
  dropOffPlace: page('pagesE/carRental/dropoffLocation/index', { bar: 'standard', title: 'CARRENTAL_TITLE5' }),
  nationality: page('pagesE/carRental/residency/index', { bar: 'standard', title: 'CARRENTAL_NATIONALITY' }),
  dates: page('pagesE/carRental/selectDate/index', { bar: 'standard', title: 'selectDate' }),
  carList: page('pagesE/carRental/selectCar/index'),
  carDetail: page('pagesE/carRental/carDetail/index', { bar: 'standard', title: 'CARRENTAL_TITLE2' }),
  terms: page('pagesE/carRental/noticeNote/index', { bar: 'standard', title: 'CARRENTAL_TITLE4' }),
  coverageSample: page('pagesE/carRental/coverageDetail/index', { bar: 'standard', title: 'coverageDetails' }),
  reviewsSample: page('pagesE/carRental/commentList/index', { bar: 'standard', title: 'rentalReviews' }),
  storeInfo: page('pagesE/carRental/locationMap/index', { bar: 'standard', title: 'CARRENTAL_TITLE3' }),
  driverForm: page('pagesE/carRental/editDriver/index', { bar: 'standard', title: 'CARRENTAL_EDITDRIVER_TEXT16' }),
  bookingForm: page('pagesE/carRental/submitOrder/index', { bar: 'standard', title: 'submitOrder' }),
  orderDetail: page<{ order_sn: string }>('pagesE/carRental/orderDetail/index', {
    bar: 'standard',
    title: 'orderDetail',
  }),
  cancelReason: page<{ order_sn: string }>('pagesE/carRental/cancelReason/index', {
    bar: 'standard',
    title: 'CARRENTAL_TITLE7',
  }),
  pickUpPlaceChina: page('pagesH/carRental/pickUpLocation/index', { bar: 'standard', title: 'CARRENTAL_TITLE1' }),
  dropOffPlaceChina: page('pagesH/carRental/dropoffLocation/index', { bar: 'standard', title: 'CARRENTAL_TITLE5' }),
  nationalityChina: page('pagesH/carRental/residency/index', { bar: 'standard', title: 'CARRENTAL_NATIONALITY' }),
  datesChina: page('pagesH/carRental/selectDate/index', { bar: 'standard', title: 'selectDate' }),
  carListChina: page('pagesH/carRental/selectCar/index'),
  carDetailChina: page('pagesH/carRental/carDetail/index', { bar: 'standard', title: 'CARRENTAL_TITLE2' }),
  termsChina: page('pagesH/carRental/noticeNote/index', { bar: 'standard', title: 'CARRENTAL_TITLE4' }),
  agreementChina: page('pagesH/carRental/agreement/index', { bar: 'standard', title: 'rentalTerms' }),
  coverageSampleChina: page('pagesH/carRental/coverageDetail/index', { bar: 'standard', title: 'coverageDetails' }),
  reviewsSampleChina: page('pagesH/carRental/commentList/index', { bar: 'standard', title: 'rentalReviews' }),
  storeInfoChina: page('pagesH/carRental/locationMap/index', { bar: 'standard', title: 'CARRENTAL_TITLE3' }),
  driverFormChina: page('pagesH/carRental/editDriver/index', { bar: 'standard', title: 'CARRENTAL_EDITDRIVER_TEXT16' }),
  bookingFormChina: page('pagesH/carRental/submitOrder/index', { bar: 'standard', title: 'submitOrder' }),
  orderDetailChina: page<{ order_sn: string }>('pagesH/carRental/orderDetail/index'),
  cancelReasonChina: page('pagesH/carRental/cancelReason/index', { bar: 'standard', title: 'CARRENTAL_TITLE7' }),
}
