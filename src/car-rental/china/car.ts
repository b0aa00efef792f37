import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import type { AnswerTo } from '@/service/requests'
import { useRecord } from '@/ui/list/record'
import type { CardRules, CarOffer, CarPage, PickUpNeeds } from '../car/car-offer'
import { carRentalPages } from '../pages'
import { billOf } from './bill'
import { scoreIn } from './cars'
import { coversOf } from './covers'
import { momentsOf } from './found-periods'
import { carIn } from './package-car'
import {
  askChina,
  type ChineseCommands,
  type ChineseStore,
  type PackageBase,
  type PackageKey,
  type Valuation,
} from './service'

type BaseNote = AnswerTo<ChineseCommands, 'ZUCHEBASENOTE'>['data']

/** Credit cards stand among what is wanted, or within one of its entries. */
const cardsIn = ({ material }: BaseNote): CardRules[] =>
  material.content
    .flatMap(entry => [entry, ...(entry.data ?? [])])
    .flatMap(({ title, content }) => {
      if (title !== '信用卡' || typeof content !== 'object') return []
      const { depositInfo, titleInfo } = content ?? {}
      return [
        { refused: depositInfo?.str, pictures: depositInfo?.img as string[] | undefined, note: titleInfo?.subtitle },
      ]
    })

/** Until the store is told, the place has its name. */
const stopOf = (
  place: string | undefined,
  when: string,
  { cnName, openTime, lng, lat }: Partial<ChineseStore> = {},
) => ({
  store: cnName || place || '',
  when,
  open: openTime,
  longitude: lng,
  latitude: lat,
})

const priceOf = (price: Valuation) => ({
  days: Number(price.days),
  aDay: { code: 'CNY', amount: price.unitPrice },
  total: { code: price.currency, amount: price.amountPay },
  bill: billOf(price),
})

/** Everything about a car comes by itself; what is refused stays away. */
const useAnswers = (key: PackageKey) => ({
  base: useRecord(() => askChina('ZUCHEPACKAGEBASEINFO', key)),
  stores: useRecord(() => askChina('ZUCHESTOREINFO', key)),
  note: useRecord(() => askChina('ZUCHEBASENOTE', key)),
  ensured: useRecord(() => askChina('ZUCHEPACKAGEENSURE', key)),
  notices: useRecord(() => askChina('ZUCHENOTICERENTAL', key)),
  price: useRecord(() => askChina('ZUCHEVALUATION', key)),
  licences: useRecord(() => askChina('ZUCHEDRIVERLICENSE', key)),
  held: useRecord(() => askChina('ZUCHEDRIVERHELDTIME', key)),
  ages: useRecord(() => askChina('ZUCHEDRIVERAGE', key)),
})
type Answers = ReturnType<typeof useAnswers>

/** No car can be booked without these: the page waits for them, and asks again for what did not come. */
const neededOf = ({ base, price }: Answers): CarPage['page'] => {
  const needed = [base, price]
  const missing = () => needed.filter(({ face }) => face === 'failed')
  return {
    get face() {
      if (missing().length) return 'failed'
      return needed.every(({ face }) => face === 'full') ? 'full' : 'loading'
    },
    get fault() {
      return missing()[0]?.fault
    },
    load: () => Promise.all(missing().map(({ load }) => load())),
  }
}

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

const offerOf = ({ car, dealer, travel }: PackageBase, answers: Answers, clid: string): CarOffer => {
  const { stores, ensured, price, note, notices } = answers
  const { locationInfo, dealerInfo } = stores.record ?? {}
  const covers = ensured.record ? coversOf(ensured.record) : []
  const moments = momentsOf(travel, clid)
  return {
    car: carIn(car),
    supplier: {
      logo: dealer.dealerPicFp,
      name: dealerInfo?.dealerName,
      score: scoreIn(dealer.surveyRate ?? dealerInfo?.surveyRate),
      tags: (dealer.promotionTag?.data ?? []).map(({ name }) => name),
    },
    included: covers.map(({ title, missing }) => ({ title, missing })),
    stops: {
      pickUp: stopOf(travel.pickup?.pickupCn, moments.pickUp, locationInfo?.pickup),
      dropOff: stopOf(travel.dropoff?.dropoffCn, moments.dropOff, locationInfo?.dropoff),
    },
    // Without its answer the insurance can still be chosen, as the package includes it.
    insurance: {
      name: ensured.record?.packageName || $t('CARRENTAL_CARDETAIL_INSURE_PACKAGE_NAME'),
      covers,
      notes: (ensured.record?.illustration.content ?? []).map(text => ({ text })),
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
  const page = neededOf(answers)
  const openStores = () => openPage(carRentalPages.storeInfoChina, key)
  return {
    offered: key,
    page,
    get offer() {
      return page.face === 'full' ? offerOf(answers.base.record!, answers, clid) : undefined
    },
    openTerms: () => openPage(carRentalPages.agreementChina, key),
    openStores,
    openWays: openStores,
    openNote: place => openPage(carRentalPages.termsChina, { ...key, index: place }),
    book: () => openPage(carRentalPages.bookingFormChina, key),
  } satisfies CarPage
}
