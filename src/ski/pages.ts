import type { ChosenCoupon, CouponQuery } from '@/booking/form/chosen-coupon'
import { page, type NoQuery } from '@/phone/pages'
import { stored, type Sparse } from '@/phone/storage'
import { storedPlace, type ChosenPlace } from '@/pickers/places/chosen-place'
import { dayCalendar, type DayQuery } from '@/pickers/pages'
import { longWeekday } from '@/service/weekdays'
import { dayText } from '@/service/days'
import { membersOnly } from '@/service/sign-in'
import type { PlanQuery } from './service'

/** The day that the ski pages show. They read it whenever they appear. */
export const chosenSkiDay = stored<string>('_sel_skiing_date', 'personal', '')

/** A region or a ski resort. */
export type SkiPlace = ChosenPlace<'skiing'>
export const chosenSkiPlace = stored<SkiPlace>('selectedRegion', 'personal', storedPlace)
export const pastSkiPlaces = stored<SkiPlace[]>('historyRegion', 'personal', [storedPlace])

/** Sort order of the resort list and its map. */
export interface SkiSort {
  sort_name: string
  sort_order: 'asc' | 'desc'
  /** Position in the list of sort options. */
  Inv: number
}
export const chosenSkiSort = stored<Sparse<SkiSort, 'sort_name' | 'Inv'>>('selectedCondition', 'personal', {
  sort_name: '',
  Inv: 0,
})

/** Resort and day of the last booking, from which the user can book again. */
export const bookedResort = stored<string>('booking_skiing_id', 'personal', '')
export const bookedSkiDay = stored<string>('booking_skiing_date', 'personal', '')

const home = { view: () => import('./search/SkiHome.vue') }
const order = { view: () => import('./order/OrderDetail.vue') }

export const skiPages = {
  skiHome: page('pagesD/skiing/index-search/index', home),
  skiHomeSample: page('pagesD/skiing/index/index', home),
  destination: page<NoQuery, SkiPlace>('pagesD/skiing/shuru_address/index', {
    stores: chosenSkiPlace,
    view: () => import('./search/Destination.vue'),
  }),
  day: page<DayQuery, string>('pagesD/skiing/date-picker/new-date-picker', { ...dayCalendar, stores: chosenSkiDay }),
  /** The days of a resort with their prices. */
  priceDay: page<DayQuery & { id: string; name?: string }, string>('pagesD/skiing/date-picker/price-date-picker', {
    stores: chosenSkiDay,
    view: () => import('./PriceDay.vue'),
  }),
  resortList: page<{ id: string; type: string; name: string; booking_date?: string; week?: string }>(
    'pagesD/skiing/skiing-lists/index',
    { view: () => import('./list/ResortList.vue') },
  ),
  /** Choices are stored immediately. The callback runs when they are confirmed. */
  resortFilter: page('pagesD/skiing/shaixuan/index', { view: () => import('./list/ResortSort.vue') }),
  resortDetail: page<{ skiing_id: string; booking_date?: string }>('pagesD/skiing/skiing-item/index', {
    view: () => import('./resort/ResortPage.vue'),
  }),
  orderForm: page<PlanQuery>('pagesD/skiing/place-order/index', {
    bar: 'standard',
    title: 'submitOrder',
    view: () => import('./order-form/OrderForm.vue'),
  }),
  coupons: page<CouponQuery, ChosenCoupon>('pagesD/skiing/quan/index', {
    view: () => import('./order-form/SkiCoupons.vue'),
  }),
  orderDetail: page<{ order_id: string }>('pagesD/skiing/orderitem-green/index', order),
  orderDetailSample: page<{ order_id: string }>('pagesD/skiing/orderitem/index', order),
}

/** The day in the resort list's query. */
export const skiDayQuery = (day: Date, week = longWeekday(day)) => ({ booking_date: dayText(day), week })

/** Searching for resorts and booking require signing in. */
export const asMember = membersOnly('skiNeedLoginTips')
