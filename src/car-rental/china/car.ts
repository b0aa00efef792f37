/*
 * Loads each part of a car's page with its own request and merges the parts into one `CarOffer`.
 * `useChineseCar` makes a single key from `clid`, `id` and `bid`, which identifies the package in
 * the requests and in the pages opened from here. `pageState` watches only the base and price
 * records; once both are full, the `offer` getter lets `offerOf` build the offer from whatever the
 * records hold at that moment. The other parts show empty lists, default texts or nothing while
 * their record is missing.
 */
import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import type { AnswerTo } from '@/service/requests'
import { useRecord } from '@/ui/list/record'
import type { CardRules, CarOffer, CarPage, PickUpNeeds } from '../car/car-offer'
import { carRentalPages } from '../pages'
import { billOf } from './bill'
import { dailyPrice, readScore } from './cars'
import { coversOf } from './covers'
import { momentTexts } from './search-periods'
import { packageCar } from './package-car'
import {
  askChina,
  type ChineseCommands,
  type ChineseStore,
  type PackageBase,
  type PackageKey,
  type Valuation,
} from './service'

type BaseNote = AnswerTo<ChineseCommands, 'ZUCHEBASENOTE'>['data']

/** The credit card is an entry of the list, or nested in another entry. */
const cardsIn = ({ material }: BaseNote): CardRules[] =>
  material.content
    .flatMap(entry => [entry, ...(entry.data ?? [])])
    .flatMap(({ title, content }) => {
      // The entry is recognised by its exact title. A plain text as content has no card details,
      // so it adds nothing to the list.
      if (title !== '信用卡' || typeof content !== 'object') return []
      // `typeof null` is also 'object', so null content passes the check above. Without the `{}`
      // the destructuring would throw.
      const { depositInfo, titleInfo } = content ?? {}
      return [
        { refused: depositInfo?.str, pictures: depositInfo?.img as string[] | undefined, note: titleInfo?.subtitle },
      ]
    })

/** Shows the name of the place until the store has loaded. */
const stopOf = (
  place: string | undefined,
  when: string,
  { cnName, openTime, lng, lat }: Partial<ChineseStore> = {},
) => ({
  store: cnName || place || '',
  when,
  openingHours: openTime,
  longitude: lng,
  latitude: lat,
})

/**
 * `Number` turns a day count sent as text into a number: "3" becomes 3. The daily price gets its
 * currency from its own text, the total and the bill from `currency`.
 */
const priceOf = (price: Valuation) => ({
  days: Number(price.days),
  dailyPrice: dailyPrice(price.unitPrice),
  total: { code: price.currency, amount: price.amountPay },
  bill: billOf(price),
})

/** Each part of the page has its own request. Refused parts are left out. */
const useAnswers = (key: PackageKey) => ({
  base: useRecord(() => askChina('ZUCHEPACKAGEBASEINFO', key)),
  stores: useRecord(() => askChina('ZUCHESTOREINFO', key)),
  note: useRecord(() => askChina('ZUCHEBASENOTE', key)),
  insurance: useRecord(() => askChina('ZUCHEPACKAGEENSURE', key)),
  notices: useRecord(() => askChina('ZUCHENOTICERENTAL', key)),
  price: useRecord(() => askChina('ZUCHEVALUATION', key)),
  licences: useRecord(() => askChina('ZUCHEDRIVERLICENSE', key)),
  held: useRecord(() => askChina('ZUCHEDRIVERHELDTIME', key)),
  ages: useRecord(() => askChina('ZUCHEDRIVERAGE', key)),
})
type Answers = ReturnType<typeof useAnswers>

/** Booking needs both records: the page waits for them, and a retry reloads those that failed. */
const pageState = ({ base, price }: Answers): CarPage['page'] => {
  // The order decides which fault is shown: if both records failed, it is that of `base`.
  const needed = [base, price]
  // A function, so that each call filters by the current status. A list made once would miss later
  // failures and finished retries.
  const missing = () => needed.filter(({ status }) => status === 'failed')
  return {
    // A getter, because a plain property would keep the status from the moment of creation.
    // Failure is checked first: with one record failed and the other still loading, the page reads
    // 'failed'.
    get status() {
      if (missing().length) return 'failed'
      return needed.every(({ status }) => status === 'full') ? 'full' : 'loading'
    },
    get fault() {
      return missing()[0]?.fault
    },
    // If only the price failed, only the price is requested again. If nothing failed, no request
    // is sent and the promise resolves with an empty list.
    load: () => Promise.all(missing().map(({ load }) => load())),
  }
}

/**
 * Each list falls back to an empty one, so a refused or pending part looks the same as a part
 * without entries. Points without a subtitle are dropped, since `flatMap` flattens the `[]` away.
 * Age rules come before those of the holding time, and are passed as markup because the service
 * sends them so, while the latter are plain text.
 */
const needsOf = ({ note, licences, held, ages }: Answers): PickUpNeeds => ({
  title: note.record?.material.title || $t('CARRENTAL_CARDETAIL_BOOKING_TEXT1'),
  points: (note.record?.material.content ?? []).flatMap(({ subtitle }) => subtitle || []),
  rules: [
    ...(ages.record ?? []).map(({ subtitle, content }) => ({ title: subtitle, markup: content })),
    ...(held.record ?? []).map(({ subtitle, content }) => ({ title: subtitle, text: content })),
  ],
  licences: (licences.record?.selections ?? []).map(({ code, selectText, topDesc, options }) => ({
    text: selectText,
    mainland: code === 'cn',
    heading: topDesc,
    options: options.map(({ name, desc }) => ({ name, text: desc })),
  })),
  cards: note.record ? cardsIn(note.record) : [],
  voucher: $t('confirmationNumber'),
})

/**
 * The base must have loaded, while the records in `answers` may still be empty. It only reads from
 * them, so it can run again on each access to `offer`.
 */
const offerOf = ({ car, dealer, travel }: PackageBase, answers: Answers, clid: string): CarOffer => {
  const { stores, insurance, price, note, notices } = answers
  // Without a store answer both are undefined: the supplier then has no name, and `stopOf` shows
  // the place names from `travel`.
  const { locationInfo, dealerInfo } = stores.record ?? {}
  // Used twice below: `included` takes only the titles and the excluded flag, `insurance` also the
  // markup.
  const covers = insurance.record ? coversOf(insurance.record) : []
  // A time sent with the package wins. Otherwise `clid` leads to the period that was noted when
  // the search was built.
  const moments = momentTexts(travel, clid)
  return {
    car: packageCar(car),
    supplier: {
      logo: dealer.dealerPicFp,
      name: dealerInfo?.dealerName,
      score: readScore(dealer.surveyRate ?? dealerInfo?.surveyRate),
      tags: (dealer.promotionTag?.data ?? []).map(({ name }) => name),
    },
    included: covers.map(({ title, excluded }) => ({ title, excluded })),
    stops: {
      pickUp: stopOf(travel.pickup?.pickupCn, moments.pickUp, locationInfo?.pickup),
      dropOff: stopOf(travel.dropoff?.dropoffCn, moments.dropOff, locationInfo?.dropoff),
    },
    // Every package includes insurance: it can be selected even if its details failed to load.
    insurance: {
      name: insurance.record?.packageName || $t('CARRENTAL_CARDETAIL_INSURE_PACKAGE_NAME'),
      covers,
      notes: (insurance.record?.illustration.content ?? []).map(text => ({ text })),
    },
    ...(price.record && priceOf(price.record)),
    needs: needsOf(answers),
    notes: {
      title: note.record?.notice.title,
      text: note.record?.notice.content,
      rows: (notices.record?.list ?? []).map(({ name }) => name),
      lines: [],
      markup: [],
    },
  }
}

export const useChineseCar = ({ clid = '', id = '', bid = '' }: Partial<Record<string, string>>) => {
  const key = { bid, id, clid }
  const answers = useAnswers(key)
  const page = pageState(answers)
  // Shared by `openStores` and `openDirections`, which lead to the same page.
  const openStores = () => openPage(carRentalPages.storeInfoChina, key)
  return {
    formQuery: key,
    page,
    // Read anew on each access, so parts that arrive after the page is full still appear. The `!`
    // relies on the status: it is 'full' only if the base record is full as well.
    get offer() {
      return page.status === 'full' ? offerOf(answers.base.record!, answers, clid) : undefined
    },
    openTerms: () => openPage(carRentalPages.agreementChina, key),
    openStores,
    openDirections: openStores,
    openNote: index => openPage(carRentalPages.termsChina, { ...key, index }),
    book: () => openPage(carRentalPages.bookingFormChina, key),
  } satisfies CarPage
}
