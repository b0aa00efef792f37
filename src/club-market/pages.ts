import { page, type NoQuery } from '@/phone/pages'
import { stored } from '@/phone/storage'
import { storedPlace, type ChosenPlace } from '@/pickers/places/chosen-place'
import { membersOnly } from '@/service/sign-in'

/** A result of the market's search. */
export type MarketChoice = ChosenPlace<'brand' | 'membership'>

/** The region that is preset in the market's search. */
export const chosenMarketRegion = stored<MarketChoice>('selectMemberShip', 'personal', storedPlace)
export const pastMarketChoices = stored<MarketChoice[]>('shipRegion', 'personal', [storedPlace])

/** The filters of the list. Empty or "0" means no filter. */
interface ListQuery {
  id?: string
  brandid?: string
  regionid?: string
  typeid?: string
}

/** A price plan of a membership. The currency is in the query because the service doesn't send it to the form. */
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
  /** No page links here. */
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

/** Guests see only the home page of the market. */
export const asMember = membersOnly('MEMBERSHIP_NOLOGIN')
