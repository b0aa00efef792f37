import { $t } from '@/locales'
import { labelled, phrase } from '@/locales/phrase'
import { openPage } from '@/phone/pages'
import { succeeded } from '@/service/requests'
import { useRecord } from '@/ui/list/record'
import type { CarOffer, CarPage, PickUpNeeds } from '../car/car-offer'
import { isSet } from '../is-set'
import { carRentalPages } from '../pages'
import { momentText } from '../rental'
import { carOf } from './cars'
import { getLangAndCurrency } from './money'
import { quotePeriod } from './quote-period'
import { askInternational, type InternationalStore, type QuoteDetails } from './service'
import { termsOf } from './terms'

/** Empty if the supplier sends no age limits. */
const agesOf = ({ driver_age }: QuoteDetails) => {
  const { min, max } = driver_age?.can_drive_age ?? {}
  return min && max ? phrase(`${min}-${max}`, $t('CARRENTAL_CARDETAIL_BOOKING_TEXT4')) : ''
}

const ageRule = (ages: string) => ({
  title: $t('CARRENTAL_CARDETAIL_POPUP_TEXT2'),
  text: labelled($t('CARRENTAL_CARDETAIL_POPUP_TEXT3'), `${ages}\n${$t('CARRENTAL_CARDETAIL_POPUP_TEXT4')}`),
})

const needsOf = (quote: QuoteDetails): PickUpNeeds => {
  const ages = agesOf(quote)
  return {
    title: $t('CARRENTAL_CARDETAIL_BOOKING_TEXT1'),
    points: [
      ...(ages ? [phrase($t('CARRENTAL_CARDETAIL_BOOKING_TEXT3'), ages)] : []),
      $t('CARRENTAL_CARDETAIL_POPUP_TEXT8'),
    ],
    rules: [
      ...(ages ? [ageRule(ages)] : []),
      { title: $t('CARRENTAL_CARDETAIL_POPUP_TEXT5'), text: $t('CARRENTAL_CARDETAIL_POPUP_TEXT6') },
      { title: $t('CARRENTAL_CARDETAIL_POPUP_TEXT7'), text: $t('CARRENTAL_CARDETAIL_POPUP_TEXT8') },
    ],
    licences: [
      {
        text: $t('CARRENTAL_CARDETAIL_POPUP_TEXT11'),
        mainland: true,
        heading: $t('CARRENTAL_CARDETAIL_POPUP_TEXT13'),
        options: [
          {
            name: $t('CARRENTAL_CARDETAIL_POPUP_TEXT14'),
            text: $t('CARRENTAL_CARDETAIL_POPUP_TEXT15'),
            best: true,
          },
          { name: $t('CARRENTAL_CARDETAIL_POPUP_TEXT17'), text: $t('CARRENTAL_CARDETAIL_POPUP_TEXT18') },
        ],
      },
      {
        text: $t('CARRENTAL_CARDETAIL_POPUP_TEXT12'),
        heading: $t('CARRENTAL_CARDETAIL_POPUP_TEXT13'),
        options: [{ name: $t('CARRENTAL_CARDETAIL_POPUP_TEXT19'), text: $t('CARRENTAL_CARDETAIL_POPUP_TEXT20') }],
      },
    ],
    cards: [{ refused: $t('CARRENTAL_CARDETAIL_BOOKING_TEXT10') }],
    voucher: $t('CARRENTAL_CARDETAIL_BOOKING_TEXT15'),
  }
}

const stopOf = (store: InternationalStore | undefined, when: string) =>
  store && { store: store.name, when, openingHours: store.open_time, longitude: store.lng, latitude: store.lat }

/** Adds the time of the pick-up, until which cancelling is free. */
const includedIn = (quote: QuoteDetails, pickUp: string) =>
  termsOf(quote, pickUp && ` ${$t('untilPickUp')} (${pickUp.replaceAll('-', '\u2011').replace(' ', '\u00a0')})`)

const notesOf = ({ tips, other_info: { phone_reqs, flight_num_reqs, notice } }: QuoteDetails) => ({
  title: $t('CARRENTAL_CARDETAIL_NOTICE_TEXT1'),
  text: $t('CARRENTAL_CARDETAIL_NOTICE_TEXT2'),
  rows: [
    $t('CARRENTAL_CARDETAIL_NOTICE_TEXT3'),
    $t('CARRENTAL_CARDETAIL_NOTICE_TEXT4'),
    $t('CARRENTAL_CARDETAIL_NOTICE_TEXT5'),
  ],
  lines: [
    ...tips,
    ...(isSet(phone_reqs) ? [$t('phoneNeeded')] : []),
    ...(isSet(flight_num_reqs) ? [$t('flightNeeded')] : []),
  ],
  markup: notice,
})

const offerOf = (quote: QuoteDetails, daily_price: string): CarOffer => {
  const { insurance_info, location_info, price_info } = quote
  const { from, to, days } = quotePeriod(quote)
  const covers = insurance_info.map(({ name }) => ({ title: name }))
  const code = price_info.total_currency
  return {
    car: carOf(quote.vehicle_info, quote.quote_info.group_type),
    supplier: { logo: quote.quote_info.vendor_image, tags: [] },
    included: [...includedIn(quote, momentText(from)), ...covers],
    stops: {
      pickUp: stopOf(location_info.pickup, momentText(from)),
      dropOff: stopOf(location_info.dropoff, momentText(to)),
    },
    insurance: {
      name: $t('CARRENTAL_CARDETAIL_INSURE_PACKAGE_NAME'),
      about: $t('CARRENTAL_CARDETAIL_INSURE_PACKAGE_TEXT1'),
      covers,
      notes: [
        {
          title: $t('CARRENTAL_CARDETAIL_INSURE_PACKAGE_TEXT5'),
          text: $t('CARRENTAL_CARDETAIL_INSURE_PACKAGE_TEXT6'),
        },
      ],
    },
    days,
    dailyPrice: { code, amount: daily_price },
    total: { code, amount: price_info.total_price },
    needs: needsOf(quote),
    notes: notesOf(quote),
  }
}

/** Directions are left out of the store page's query: they are long, and part of the terms. */
const withoutDirections = (store?: InternationalStore) => store && { ...store, guide: undefined }

export const useInternationalCar = ({ book_reference = '', daily_price = '' }: Partial<Record<string, string>>) => {
  const quote = useRecord(async () => {
    const { data, ...answer } = await askInternational('QUOTEDETAIL', {
      book_reference,
      currency: getLangAndCurrency().return_currency,
    })
    return succeeded(answer) ? { ...answer, data: data.details } : answer
  })
  const openTerms = () => openPage(carRentalPages.terms, { book_reference })
  return {
    formQuery: { book_reference },
    page: quote,
    get offer() {
      return quote.record && offerOf(quote.record, daily_price)
    },
    openTerms,
    openDirections: openTerms,
    openNote: openTerms,
    openStores: () => {
      const { pickup, dropoff } = quote.record!.location_info
      const stores = { pickup: withoutDirections(pickup), dropoff: withoutDirections(dropoff) }
      openPage(carRentalPages.storeInfo, { location_info: JSON.stringify(stores) })
    },
    book: () => openPage(carRentalPages.bookingForm, { book_reference }),
  } satisfies CarPage
}
