import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import type { AnswerTo } from '@/service/requests'
import { useRecord } from '@/ui/list/record'
import type { CardRules, CarOffer, CarPage, PickUpNeeds } from '../car/car-offer'
import { carRentalPages } from '../pages'
import { billOf } from './bill'
import { coversOf } from './covers'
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

const stopOf = (store: ChineseStore | undefined, when = '') =>
  store && { store: store.cnName, when, open: store.openTime, longitude: store.lng, latitude: store.lat }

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

const offerOf = ({ car, dealer, travel }: PackageBase, answers: Answers): CarOffer => {
  const { stores, ensured, price, note, notices } = answers
  const { locationInfo, dealerInfo } = stores.record ?? {}
  const covers = ensured.record ? coversOf(ensured.record) : []
  return {
    car: carIn(car),
    supplier: {
      logo: dealer.dealerPicFp,
      name: dealerInfo?.dealerName,
      score: dealer.surveyRate ?? dealerInfo?.surveyRate,
      tags: (dealer.promotionTag?.data ?? []).map(({ name }) => name),
    },
    included: covers.map(({ title, missing }) => ({ title, missing })),
    stops: {
      pickUp: stopOf(locationInfo?.pickup, travel.pickup?.dateTime),
      dropOff: stopOf(locationInfo?.dropoff, travel.dropoff?.dateTime),
    },
    insurance: ensured.record && {
      name: ensured.record.packageName,
      covers,
      notes: ensured.record.illustration.content.map(text => ({ text })),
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
  const openStores = () => openPage(carRentalPages.storeInfoChina, key)
  return {
    page: answers.base,
    get offer() {
      return answers.base.record && offerOf(answers.base.record, answers)
    },
    openTerms: () => openPage(carRentalPages.agreementChina, key),
    openStores,
    openWays: openStores,
    openNote: place => openPage(carRentalPages.termsChina, { ...key, index: place }),
    book: () => openPage(carRentalPages.bookingFormChina, key),
  } satisfies CarPage
}
