import type { PayableOrder } from '@/booking/pay/usual-pay'
import { createChange } from '@/service/change'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { createAsk, type Answer } from '@/service/requests'
import type { Attribute, ListedMembership, MembershipDetail } from './membership'

/** The content of the market's home page. */
export interface MarketFront {
  area_list: { region_id: Flag; name: string }[]
  type_list: { id: Flag; type_name: string; icon_img: string }[]
  brand_list: { id: Flag; logo: string }[]
  membership_list: HotMembership[]
}

export interface HotMembership {
  id: Flag
  /** One picture. */
  images: string
  name: string
  slogan: string
  score?: Amount
  currency: string
  price: Amount
}

/** The results of a keyword search. */
export interface FoundInMarket {
  brand_list: { brand_id: string; brand_name: string }[]
  membership_list: { id: string; card_name: string; keywords: string }[]
  region_list: { region_id: string; region_name: string; place: string }[]
}

export const membershipsPerPage = 20

interface MembershipSearch {
  id: string
  brand_id: string
  region_id: string
  type_id?: string
  page_size: number
  page_number: number
}

/** `deposit`: a deposit now and the balance later. `later`: at the club. Any other mode: all at once. */
export const payModes = { deposit: 2, later: 3 }

/** The price and terms of one membership, for the order form. */
export interface PurchasePreview {
  title: string
  relation_type: Attribute[]
  validity_time: string
  issuer_name: string
  card_type_name: string
  show_price: Amount
  min_quantity: Amount
  max_quantity: Amount
  /** Rich text. */
  buy_info: string
  pay_mode: Flag
}

export interface PurchaseRequest {
  order_from: '1'
  business_type: 1
  membership_id: string
  price_id: string
  quantity: number
  contact_name: string
  contact_phone: string
  contact_email: string
  remarks: string
}

export interface ClubOrder extends PayableOrder {
  order_status_name: string
  pay_mode: Flag
  card_name: string
  validity_time: string
  quantity: Amount
  issuer_name: string
  card_type: string
  show_price: Amount
  contact_name: string
  contact_phone: string
  contact_email: string
  create_time: string
}

interface SellOption {
  id: Flag
  name: string
}

/** The options in the form for selling a card. */
export interface SellOptions {
  from: SellOption[]
  brand_list: SellOption[]
  card_type: SellOption[]
  dynamic: { id: Flag; type_name: string; values: { id: Flag; type_name: string }[] }[]
}

export type CardOffer = Record<`dynamic[${string}]`, Flag> & {
  agree: '1'
  brand_id: Flag
  card_type: Flag
  from: Flag
  content: ''
  is_anonymous: ''
  order_from: ''
  media_list: Flag[]
  remarks: string
}

export interface ClubMarketCommands {
  GET_INDEX_DATA: { sends: object; answers: Answer<MarketFront> }
  M_KEYWORD_SEARCH: { sends: { keyword: string }; answers: Answer<FoundInMarket> }
  M_GET_MEMBERSHIP_LIST: { sends: MembershipSearch; answers: Answer<{ membership_list: ListedMembership[] }> }
  M_GET_MEMBERSHIP_INFO: { sends: { id: string }; answers: Answer<MembershipDetail> }
  M_GET_MEMBERSHIP_ISSUER: {
    sends: { issuer_id: string }
    answers: Answer<{ organization_name: string; introduction: string }>
  }
  M_BEFORE_MEMBERSHIP_ORDER: { sends: { id: string; price_id: string }; answers: Answer<PurchasePreview> }
  M_SUBMIT_MEMBERSHIP_ORDER: { sends: PurchaseRequest; answers: Answer<{ order_id?: string; paid?: Flag }> }
  M_MEMBERSHIP_ORDER_INFO: { sends: { order_id: string }; answers: Answer<ClubOrder> }
  M_SELL_BASE: { sends: object; answers: Answer<SellOptions> }
  M_SELL_CARD: { sends: CardOffer; answers: Answer }
}

const plans = [{ type_value_name: [] }] as [{ type_value_name: [] }]

export const askClubMarket = createAsk<ClubMarketCommands>({
  GET_INDEX_DATA: { data: { area_list: [{}], type_list: [{}], brand_list: [{}], membership_list: [{}] } },
  M_KEYWORD_SEARCH: { data: { brand_list: [{}], membership_list: [{}], region_list: [{}] } },
  M_GET_MEMBERSHIP_LIST: { data: { membership_list: [{ type_value_icon: [], price_list: plans }] } },
  M_GET_MEMBERSHIP_INFO: { data: { media_list: [], relation_type: [{}], price_list: plans } },
  M_GET_MEMBERSHIP_ISSUER: { data: {} },
  M_BEFORE_MEMBERSHIP_ORDER: { data: { relation_type: [{}] } },
  M_SUBMIT_MEMBERSHIP_ORDER: { data: {} },
  M_MEMBERSHIP_ORDER_INFO: { data: {} },
  M_SELL_BASE: { data: { from: [{}], brand_list: [{}], card_type: [{}], dynamic: [{ values: [{}] }] } },
})

export const changeClubMarket = createChange<ClubMarketCommands>({ M_SELL_CARD: 'hidden' })
