/*
 * Answers the commands of the Chinese rental channel, from finding a place to the details of one
 * package. ZUCHESEARCHBUILD starts a search and returns its code as `clid`, ZUCHESEARCHLIST lists
 * the offers for that code, and the commands about one package name it by `clid`, `id` and `bid`.
 * These go through withOffer, which refuses unknown and expired offers, so the functions that
 * build their data can rely on having an offer.
 */
import type {
  ChineseCommands,
  ChinesePlace,
  ChineseStore,
  PackageBase,
  PackageKey,
  PackageShop,
  RentalPackage,
} from '@/car-rental/china/service'
import { refuse, type Answers } from '../commands'
import { inVaryingFormat } from '../varying-format'
import { markAddress } from '../marks'
import { pictureAddress } from '../pictures/address'
import { sayIn, type Words } from '../words'
import { costOf, extrasOf } from './cost'
import { models } from './models'
import { includedIn, offerNamed, offersFor, type CarOffer } from './offers'
import { orderOfOffer } from './order/rented'
import { findRentalPlaces } from './place-search'
import type { RentalPlace } from './places'
import { beginSearch, isExpired, searchOf } from './searches'
import type { Store } from './stores'
import { covers, included, notCovered, notes, rentalReasons } from './words'

/** This channel always answers in Chinese, with prices in CNY. */
const say = sayIn('1')

/**
 * Only places in the US get state fields. The state's name is the first entry of `town.within`, so
 * a US town needs at least one.
 */
const placeRecord = ({ code, name, town }: RentalPlace): ChinesePlace => ({
  landmark: code,
  nameCn: say(name),
  cityCn: say(town.name),
  ...(town.country.code === 'US' && { stateCode: String(town.id), stateCn: say(town.within[0]!) }),
  regionCn: say(town.country.name),
})

/**
 * Each limit belongs to the higher grade: 4.5 is 很好, 4.2 is 好 and 4.1 is 不错.
 */
const gradeOf = (score: number) => (score >= 4.5 ? '很好' : score >= 4.2 ? '好' : '不错')

/**
 * The supplier's id picks the license type: 6 has no remainder and gives 0, while 7 gives 1. A
 * score below 4.4 leaves the tags empty.
 */
const shopRecord = ({ supplier, address }: Store): PackageShop => ({
  id: supplier.id,
  logo: supplier.logo,
  score: supplier.score,
  comment: gradeOf(supplier.score),
  dealerType: supplier.international ? '国际连锁' : '当地品牌',
  shopAddress: say(address),
  license: { type: supplier.id % 3 ? 1 : 0, cn: '支持中国大陆驾照' },
  commentTag: supplier.score >= 4.4 ? ['车况新', '取车快'] : [],
})

/**
 * `groupId` and `pickupShopId` refer to entries in `group` and `shopList` of listOf, so they must
 * use the same ids as there.
 */
const packageRecord = (offer: CarOffer): RentalPackage => {
  const { model, supplier } = offer
  return {
    id: String(model.id),
    bid: String(supplier.id),
    groupId: model.id,
    pickupShopId: supplier.id,
    unitPrice: String(costOf(offer).dailyPrice),
    productInfo: {
      isFix: model.fixed ? 1 : 0,
      seat: model.seats,
      trunkNum: model.bags,
      door: model.doors,
      airConditioner: model.airConditioned ? 1 : 0,
    },
    feature: { isHybrid: model.fuel === 'hybrid', isElectric: model.fuel === 'electric' },
    tag: { policy: includedIn(offer) },
  }
}

/**
 * Packages go from the lowest daily price up, while groups keep the order of `models` and appear
 * only if an offer uses them. The Map keeps one shop per supplier: if a supplier has offers from
 * several stores, the last store replaces the earlier ones.
 */
const listOf = (offers: CarOffer[]) => ({
  packages: offers.toSorted((one, other) => costOf(one).dailyPrice - costOf(other).dailyPrice).map(packageRecord),
  group: models
    .filter(({ id }) => offers.some(({ model }) => model.id === id))
    .map(model => ({
      groupId: model.id,
      carName: model.name,
      featureCarModel: say(model.class),
      carImage: pictureAddress(model.picture),
      transmission: model.automatic ? '1' : '2',
    })),
  shopList: [...new Map(offers.map(({ from }) => [from.supplier.id, from])).values()].map(shopRecord),
  tagList: { policy: Object.entries(included).map(([key, text]) => ({ key, text: say(text) })) },
})

/**
 * Opening from 0 to 24 gives an empty time, while 8 to 20 gives 8:00–20:00. A place that isn't an
 * airport, even a station, counts as 市区.
 */
const storeRecord = ({ name, address, place, openingHours: [from, to], phones, directions }: Store): ChineseStore => ({
  cnName: say(name),
  address: say(address),
  openTime: to - from === 24 ? '' : `${from}:00–${to}:00`,
  phone: phones,
  position: place.kind === 'airport' ? '机场内' : '市区',
  guideSupplier: directions ? [{ title: '取车指引', content: say(directions) }] : [],
  lat: place.latitude,
  lng: place.longitude,
})

/**
 * The promotion goes to suppliers whose id is divisible by 4: for 8 the remainder is 0, which
 * picks the filled list.
 */
export const baseOf = ({ search, model, supplier, from, to }: CarOffer) => ({
  car: {
    carImages: pictureAddress(model.picture),
    carName: model.name,
    groupType: model.fixed ? 'fixed' : 'similar',
    groupTypeCn: model.fixed ? '保证车型' : '同级车型',
    attributes: [
      `${model.seats}座`,
      `${model.bags}件行李`,
      `${model.doors}门`,
      model.automatic ? '自动挡' : '手动挡',
    ].map(value => ({ value })),
  },
  dealer: {
    dealerPicFp: supplier.logo,
    surveyRate: supplier.score,
    promotionTag: { data: supplier.id % 4 ? [] : [{ name: '早订优惠', class: 'sale' }] },
  },
  travel: {
    pickup: { dateTime: `${search.begin.date} ${search.begin.time}`, pickupCn: say(from.place.name) },
    dropoff: { dateTime: `${search.end.date} ${search.end.time}`, dropoffCn: say(to.place.name) },
  },
})

/** Before booking, only some packages include their period. */
const foundBaseOf = (offer: CarOffer): PackageBase => {
  // `travel` is taken out first so that a package with an even model id can get just its place
  // names, without `dateTime`.
  const { travel, ...base } = baseOf(offer)
  if (offer.model.id % 2) return { ...base, travel }
  const { pickupCn } = travel.pickup
  return { ...base, travel: { pickup: { pickupCn }, dropoff: { dropoffCn: travel.dropoff.dropoffCn } } }
}

const creditCard = {
  title: '信用卡',
  content: {
    depositInfo: { str: '信用卡不能带有银联标识', img: ['VISA', 'MASTERCARD', 'JCB'].map(markAddress) },
    titleInfo: { subtitle: '押金约¥3,000，还车后约30天解冻' },
  },
}

/**
 * The credit card details come in two shapes. With an odd supplier id they are nested in `data` of
 * the second entry; with an even id they are spread into a third entry, next to its subtitle.
 */
const materialOf = ({ supplier: { ages, id } }: CarOffer) => ({
  title: '取车要求和证件',
  content: [
    { subtitle: `驾驶人年龄须为${ages[0]}-${ages[1]}岁，且持有驾照至少1年` },
    { subtitle: '取车时需出示驾照、护照和主驾驶人的国际信用卡', ...(id % 2 ? { data: [creditCard] } : {}) },
    ...(id % 2 ? [] : [{ subtitle: '信用卡须为实体卡', ...creditCard }]),
  ],
})

/**
 * Covers without an excess get an empty description. The coverage text takes its name from the
 * first cover, so `covers` must not be empty.
 */
const insuranceOf = () => ({
  packageName: '基础保险',
  include: [
    ...covers.map(({ name, excess }) => ({
      title: say(name),
      desc: excess ? `起赔额¥${excess}` : '',
      include: true,
    })),
    { title: say(notCovered), desc: '', include: false },
  ],
  coverage: [{ name: say(covers[0]!.name), coverage: '<p>因碰撞造成的车辆损失，由保险承担起赔额以上部分。</p>' }],
  illustration: { content: ['如需理赔，请在事故发生后24小时内联系门店。'] },
})

/**
 * An ordered offer uses the cost of its order, as costOf can return a higher price 15 minutes
 * after the search. In a cost from costOf, `online` leaves out the one-way fee: a total of 1440
 * with 240 due at the desk gives 1200.
 */
const valuationOf = (offer: CarOffer) => {
  const { currency, dailyPrice, days, total, online, lines } = orderOfOffer(offer.reference)?.cost ?? costOf(offer)
  return {
    currency,
    unitPrice: dailyPrice,
    days,
    amountPay: total,
    onlinePay: online,
    arrayPayCurrency: offer.from.place.town.country.currency,
    priceInclude: ['税费', '基础保险'],
    detail: {
      list: lines.map(({ name, sum }) => ({ name: say(name), sum })),
      tips: ['燃油、过路费和附加服务需到店支付。'],
    },
  }
}

const licences = {
  selections: [
    {
      code: 'cn',
      selectText: '中国大陆驾照',
      topDesc: '可接受的证件组合',
      options: [
        { name: '中国大陆驾照 + 国际驾照翻译认证件', desc: '请携带两证原件，证件须在有效期内。' },
        { name: '中国大陆驾照 + 当地语言翻译件', desc: '请提前向门店确认是否接受。' },
      ],
    },
    {
      code: 'other',
      selectText: '其他驾照',
      topDesc: '可接受的证件组合',
      options: [{ name: '驾照 + 国际驾照（IDP）', desc: '两证须由同一国家/地区签发。' }],
    },
  ],
}

/**
 * Looks for the same 'cancel' entry as canBeCancelled in the cost module, so the text and that
 * rule agree.
 */
const cancelPolicy = (offer: CarOffer) =>
  includedIn(offer).includes('cancel')
    ? `<p>${offer.search.begin.date} ${offer.search.begin.time}前可免费取消。</p>`
    : '<p>订单确认后不可取消，已付金额不予退还。</p>'

const refusal = (why: Words) => refuse(say(why))

/** Answers with an offer until its price expires. Ordered offers stay available. */
const withOffer =
  <Data>(tell: (offer: CarOffer) => Data) =>
  ({ clid, id, bid }: PackageKey) => {
    // The parts must be joined in this order to give the reference by which offers and orders are
    // looked up.
    const reference = [clid, id, bid].join('_')
    const offer = offerNamed(reference)
    // An unknown reference and an expired search without an order get the same refusal.
    return offer && (!isExpired(offer.search) || orderOfOffer(reference))
      ? { succeed: 1, data: tell(offer) }
      : refusal(rentalReasons.expired)
  }

export const chineseRental: Answers<ChineseCommands> = {
  ZUCHESEARCHCITY: ({ keyword }) => {
    const found = findRentalPlaces(keyword)
    const of = (wanted: RentalPlace['kind']) => found.filter(({ kind }) => kind === wanted).map(placeRecord)
    return {
      succeed: 1,
      data: {
        info: { airport: of('airport'), landmark: of('landmark'), city: of('city'), trainStation: of('station') },
      },
    }
  },
  ZUCHESEARCHBUILD: ({ pickupLandmark, dropoffLandmark, fromDate0, fromDate1, toDate0, toDate1 }) => {
    // costOf uses the currency of the search by default, so setting CNY here decides the currency
    // of the prices in this channel.
    const built = beginSearch({
      from: pickupLandmark,
      to: dropoffLandmark,
      begin: { date: fromDate0, time: fromDate1 },
      end: { date: toDate0, time: toDate1 },
      currency: 'CNY',
    })
    return 'refused' in built ? refusal(built.refused) : { succeed: 1, data: { clid: built.code } }
  },
  // Has no expiry check, so the place names can be read as long as searchOf finds the search.
  ZUCHESEARCHINFO: ({ clid }) => {
    const search = searchOf(clid)
    return search
      ? { succeed: 1, data: { pickupLandmarkCn: say(search.from.name), dropoffLandmarkCn: say(search.to.name) } }
      : refusal(rentalReasons.expired)
  },
  ZUCHESEARCHLIST: ({ id }) => {
    const search = searchOf(id)
    return search && !isExpired(search)
      ? { succeed: 1, data: inVaryingFormat(search.days, listOf(offersFor(search))) }
      : refusal(rentalReasons.expired)
  },
  // Needs no offer, as the texts are the same for each package.
  ZUCHEMATERIAL: () => ({
    succeed: 1,
    data: {
      carGroupFixed: { title: '保证车型', content: '<p>保证提供指定车型，但不保证颜色和生产年份。</p>' },
      carGroupSimilar: {
        title: '同级车型',
        content: '<p>不保证品牌、型号和颜色，您可能会取到同车型组的其他车辆。</p>',
      },
    },
  }),
  ZUCHEPACKAGEBASEINFO: withOffer(foundBaseOf),
  ZUCHESTOREINFO: withOffer(({ from, to, supplier }) => ({
    locationInfo: { pickup: storeRecord(from), dropoff: storeRecord(to) },
    dealerInfo: { dealerPic: supplier.logo, surveyRate: supplier.score, dealerName: supplier.name },
  })),
  ZUCHEBASENOTE: withOffer(offer => ({
    material: materialOf(offer),
    notice: { title: '租车注意事项', content: '请仔细阅读，避免产生额外费用。' },
  })),
  ZUCHEPACKAGEENSURE: withOffer(insuranceOf),
  ZUCHENOTICERENTAL: withOffer(() => ({
    list: notes.map(({ name, text }, index) => ({
      name: say(name),
      desc: index % 2 ? say(text) : [{ title: '说明', content: say(text) }],
    })),
  })),
  ZUCHEVALUATION: withOffer(valuationOf),
  ZUCHEDRIVERLICENSE: withOffer(() => licences),
  ZUCHEDRIVERAGE: withOffer(({ supplier: { ages } }) => [
    { subtitle: '年龄要求', content: `<p>驾驶人年龄须为<b>${ages[0]}-${ages[1]}</b>岁。</p>` },
  ]),
  ZUCHEDRIVERHELDTIME: withOffer(() => [{ subtitle: '驾龄要求', content: '须持有驾照至少1年。' }]),
  ZUCHEAGREEMENT: withOffer(({ supplier }) => ({
    content: `<h2>${supplier.name.replace('&', '&amp;')}租车条款</h2>${notes.map(({ name, text }) => `<h3>${say(name)}</h3><p>${say(text)}</p>`).join('')}`,
  })),
  ZUCHEPACKAGEADDITIONAL: withOffer(offer => ({
    title: '附加服务',
    subTitle: '附加服务需在取车时支付。',
    topTips: '数量有限，以门店实际情况为准。',
    list: extrasOf(offer).map(({ id, name, currency, dailyPrice, maxCount }) => ({
      id,
      name: say(name),
      currency,
      priceUnit: dailyPrice,
      maxCount,
    })),
  })),
  ZUCHEPOLICY: withOffer(offer => ({ policy: [{ title: '取消政策', content: cancelPolicy(offer) }] })),
}
