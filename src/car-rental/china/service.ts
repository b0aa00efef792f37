import type { Id } from '@/service/id'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { createAsk, type Answer } from '@/service/requests'

/** The rental service for simplified Chinese. */

/** A chosen place is stored as sent, with the group it was found in. */
export interface ChinesePlace {
  /** Identifies the place in a search. */
  landmark: number | string
  nameCn: string
  cityCn?: string
  stateCode?: string
  stateCn?: string
  regionCn?: string
  location_in?: PlaceGroup
}
export type PlaceGroup = 'Airport' | 'Landmark' | 'City' | 'TrainStation'

/** Identifies a search result: the search, the car and the supplier. */
export interface PackageKey {
  clid: string
  id: string
  bid: string
}

export interface RentalPackage {
  id: string
  bid: string
  groupId: number | string
  pickupShopId: number | string
  /** Per day, in CNY. */
  unitPrice: Amount
  productInfo: { isFix?: Flag | boolean; seat?: Amount; trunkNum?: Amount; door?: Amount; airConditioner?: Flag }
  feature: { isHybrid?: Flag | boolean; isElectric?: Flag | boolean }
  /** Keys in `tagList`. */
  tag: { policy: string[] }
}
export interface PackageGroup {
  groupId: number | string
  carName: string
  featureCarModel?: string
  carImage?: string
  /** 1 automatic, 2 manual. */
  transmission?: Flag
}
export interface PackageShop {
  id: Id
  logo?: string
  score?: Amount
  /** The score in a word. */
  comment?: string
  dealerType?: string
  shopAddress?: string
  license?: { type?: Flag; cn?: string }
  commentTag: string[]
}
export interface FoundPackages {
  packages: RentalPackage[]
  group: PackageGroup[]
  shopList: PackageShop[]
  tagList: { policy: { key: string; text: string }[] }
}

/** A title and markup. */
interface Explained {
  title: string
  content: string
}
/** Explains a guaranteed model and "or similar". */
interface GroupTexts {
  carGroupFixed: Explained
  carGroupSimilar: Explained
}

/** Orders send it back unchanged. */
export interface PackageBase {
  car: {
    carImages?: string
    carName: string
    /** "similar" or "fixed". */
    groupType?: string
    groupTypeCn?: string
    attributes: { value: string }[]
  }
  dealer: {
    dealerPicFp?: string
    surveyRate?: Amount
    promotionTag?: { data: { name: string; class?: string }[] }
  }
  travel: {
    /** Orders have a time; search results may leave it out. */
    pickup?: { dateTime?: string; pickupCn: string }
    dropoff?: { dateTime?: string; dropoffCn: string }
  }
}

export interface ChineseStore {
  cnName: string
  address?: string
  openTime?: string
  phone: string[]
  position?: string
  guideSupplier: { title: string; content: string }[]
  lat?: Amount
  lng?: Amount
}

export interface Valuation {
  currency: string
  unitPrice: Amount
  days: Amount
  /** The total, and the part that is paid online. */
  amountPay: Amount
  onlinePay: Amount
  /** Currency of the extras, which are paid at the store. */
  arrayPayCurrency: string
  priceInclude: string[]
  detail: { list: { name: string; sum: Amount }[]; tips: string[] }
}

/** A requirement at pick-up. The credit card is an entry of the list, or of the `data` of another entry. */
interface Material {
  title?: string
  subtitle?: string
  content?: CreditCards | string
}
export interface CreditCards {
  depositInfo?: { str?: string; img: string[] }
  titleInfo?: { subtitle?: string }
}

export interface Extra {
  id: string
  name: string
  currency: string
  /** Per day, paid at the store. */
  priceUnit: Amount
  maxCount: Amount
}

interface OfPackage<Data> {
  sends: PackageKey
  answers: Answer<Data>
}

export interface ChineseCommands {
  ZUCHESEARCHCITY: {
    sends: { keyword: string }
    answers: Answer<{
      info: { airport: ChinesePlace[]; landmark: ChinesePlace[]; city: ChinesePlace[]; trainStation: ChinesePlace[] }
    }>
  }
  /** `…0` is the date, `…1` the time. */
  ZUCHESEARCHBUILD: {
    sends: {
      pickupLandmark: string
      dropoffLandmark: string
      fromDate0: string
      fromDate1: string
      toDate0: string
      toDate1: string
    }
    answers: Answer<{ clid: string }>
  }
  ZUCHESEARCHINFO: {
    sends: { clid: string }
    answers: Answer<{ pickupLandmarkCn: string; dropoffLandmarkCn: string }>
  }
  /** `id` is the search's identifier. */
  ZUCHESEARCHLIST: { sends: { id: string }; answers: Answer<FoundPackages> }
  ZUCHEMATERIAL: { sends: object; answers: Answer<GroupTexts> }
  ZUCHEPACKAGEBASEINFO: OfPackage<PackageBase>
  ZUCHESTOREINFO: OfPackage<{
    locationInfo: { pickup?: ChineseStore; dropoff?: ChineseStore }
    dealerInfo: { dealerPic?: string; surveyRate?: Amount; dealerName?: string }
  }>
  ZUCHEBASENOTE: OfPackage<{
    material: { title?: string; content: (Material & { data?: Material[] })[] }
    notice: { title?: string; content?: string }
  }>
  ZUCHEPACKAGEENSURE: OfPackage<{
    packageName: string
    include: { title: string; desc?: string; include?: Flag | boolean }[]
    /** Markup for the entry of `include` whose title is `name`. */
    coverage: { name: string; coverage: string }[]
    illustration: { content: string[] }
  }>
  ZUCHENOTICERENTAL: OfPackage<{ list: { name: string; desc?: string | { title: string; content: string }[] }[] }>
  ZUCHEVALUATION: OfPackage<Valuation>
  ZUCHEDRIVERLICENSE: OfPackage<{
    selections: { code: string; selectText: string; topDesc?: string; options: { name: string; desc: string }[] }[]
  }>
  /** `content` is markup. */
  ZUCHEDRIVERAGE: OfPackage<{ subtitle: string; content: string }[]>
  /** `content` is plain text. */
  ZUCHEDRIVERHELDTIME: OfPackage<{ subtitle: string; content: string }[]>
  ZUCHEAGREEMENT: OfPackage<{ content: string }>
  ZUCHEPACKAGEADDITIONAL: OfPackage<{ title?: string; subTitle?: string; topTips?: string; list: Extra[] }>
  /** The cancellation policy, as markup. */
  ZUCHEPOLICY: OfPackage<{ policy: Explained[] }>
}

export const askChina = createAsk<ChineseCommands>({
  ZUCHESEARCHCITY: { data: { info: { airport: [{}], landmark: [{}], city: [{}], trainStation: [{}] } } },
  ZUCHESEARCHBUILD: { data: {} },
  ZUCHESEARCHINFO: { data: {} },
  ZUCHESEARCHLIST: {
    data: {
      packages: [{ productInfo: {}, feature: {}, tag: { policy: [] } }],
      group: [{}],
      shopList: [{ commentTag: [] }],
      tagList: { policy: [{}] },
    },
  },
  ZUCHEMATERIAL: { data: { carGroupFixed: {}, carGroupSimilar: {} } },
  ZUCHEPACKAGEBASEINFO: {
    data: { car: { attributes: [{}] }, dealer: { 'promotionTag?': { data: [{}] } }, travel: {} },
  },
  ZUCHESTOREINFO: {
    data: {
      locationInfo: {
        'pickup?': { phone: [], guideSupplier: [{}] },
        'dropoff?': { phone: [], guideSupplier: [{}] },
      },
      dealerInfo: {},
    },
  },
  ZUCHEBASENOTE: { data: { material: { content: [{ 'data?': [{}] }] }, notice: {} } },
  ZUCHEPACKAGEENSURE: { data: { include: [{}], coverage: [{}], illustration: { content: [] } } },
  ZUCHENOTICERENTAL: { data: { list: [{}] } },
  ZUCHEVALUATION: { data: { priceInclude: [], detail: { list: [{}], tips: [] } } },
  ZUCHEDRIVERLICENSE: { data: { selections: [{ options: [{}] }] } },
  ZUCHEDRIVERAGE: { data: [{}] },
  ZUCHEDRIVERHELDTIME: { data: [{}] },
  ZUCHEAGREEMENT: { data: {} },
  ZUCHEPACKAGEADDITIONAL: { data: { list: [{}] } },
  ZUCHEPOLICY: { data: { policy: [{}] } },
})
