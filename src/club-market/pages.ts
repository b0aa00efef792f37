import { page, type NoQuery } from '@/phone/pages'
import { stored } from '@/phone/storage'
import { storedPlace, type ChosenPlace } from '@/pickers/places/chosen-place'
import { membersOnly } from '@/service/sign-in'

/** A region, a brand or a membership that somebody has searched for. */
export type MarketChoice = ChosenPlace<'brand' | 'membership'>

/** The region that the market's search begins with. Both stay until they are cleared. */
export const chosenMarketRegion = stored<MarketChoice>('selectMemberShip', 'personal', storedPlace)
export const pastMarketChoices = stored<MarketChoice[]>('shipRegion', 'personal', [storedPlace])

/** What narrows the list; whatever is empty or "0" does not. */
interface ListQuery {
  id?: string
  brandid?: string
  regionid?: string
  typeid?: string
}

/** One way to buy a membership. The form itself is not told in which currency. */
export interface PurchaseQuery {
  id: string
  price_id: string
  currency_code?: string
}

export const clubMarketPages = {
  marketHome: page('pagesF/membership/index', { view: () => import('./home/MarketHome.vue') }),
  search: page<NoQuery, MarketChoice>('pagesF/membership/search/index', {
    stores: chosenMarketRegion,
    view: () => import('./search/MarketSearch.vue'),
  }),
  cardList: page<ListQuery>('pagesF/membership/list/index', {
    bar: 'standard',
    title: 'MEMBERSHIP_LIST',
    view: () => import('./list/MembershipList.vue'),
  }),
  /** Nothing leads here, and nothing comes of it. */
  cardFilter: page('pagesF/membership/filter', {
    bar: 'standard',
    title: 'SortFilter',
    view: () => import('./list/MarketFilter.vue'),
  }),
  cardDetail: page<{ id: string }>('pagesF/membership/detail', { view: () => import('./card/MembershipPage.vue') }),
  issuer: page<{ issuerid?: string }>('pagesF/membership/issuer', {
    bar: 'standard',
    title: 'issuerDetails',
    view: () => import('./card/Issuer.vue'),
  }),
  orderForm: page<PurchaseQuery>('pagesF/membership/order', {
    bar: 'standard',
    title: 'MEMBERSHIP_SUBMIT_ORDER',
    view: () => import('./order-form/OrderForm.vue'),
  }),
  sellCard: page('pagesF/membership/sell', {
    bar: 'standard',
    title: 'MEMBERSHIP_SELL_CARD',
    view: () => import('./sell/SellCard.vue'),
  }),
  orderDetail: page<{ order_id: string }>('pagesF/membership/orderitem/index', {
    bar: 'standard',
    title: 'goodsOrder',
    view: () => import('./order/OrderDetail.vue'),
  }),
}

/** Everybody may look at the market; members look at what is on sale, and buy it. */
export const asMember = membersOnly('MEMBERSHIP_NOLOGIN')
