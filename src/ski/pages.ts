import { page, type NoQuery } from '@/phone/pages'
import { stored } from '@/phone/storage'
import type { ChosenPlace } from '@/pickers/places/past-places'
import { dayCalendar, type DayQuery } from '@/pickers/pages'

/** The day that the ski pages show; they read it each time they appear. */
export const chosenSkiDay = stored<string>('_sel_skiing_date', 'personal', '')

/** A region or a ski resort. */
export type SkiPlace = ChosenPlace<'skiing'>
const place = { id: '', name: '', type: '' } as const
export const chosenSkiPlace = stored<SkiPlace>('selectedRegion', 'personal', place)
export const pastSkiPlaces = stored<SkiPlace[]>('historyRegion', 'personal', [place])

export const skiPages = {
  skiHome: page('pagesD/skiing/index-search/index'),
  skiHomeSample: page('pagesD/skiing/index/index', { bar: 'floating', title: 'findSkiResort' }),
  destination: page<NoQuery, SkiPlace>('pagesD/skiing/shuru_address/index', {
    stores: chosenSkiPlace,
    view: () => import('./search/Destination.vue'),
  }),
  day: page<DayQuery, string>('pagesD/skiing/date-picker/new-date-picker', { ...dayCalendar, stores: chosenSkiDay }),
  /** The days of one resort with their prices. */
  priceDay: page<DayQuery & { id: string; name?: string }, string>('pagesD/skiing/date-picker/price-date-picker', {
    stores: chosenSkiDay,
    view: () => import('./PriceDay.vue'),
  }),
  resortList: page<{ id: string; type: string; name: string; booking_date?: string; week?: string }>(
    'pagesD/skiing/skiing-lists/index',
    { bar: 'standard' },
  ),
  resortFilter: page('pagesD/skiing/shaixuan/index'),
  resortDetail: page<{ skiing_id: string; booking_date?: string }>('pagesD/skiing/skiing-item/index'),
  orderForm: page('pagesD/skiing/place-order/index', { bar: 'standard', title: 'submitOrder' }),
  coupons: page('pagesD/skiing/quan/index'),
  orderDetail: page<{ order_id: string }>('pagesD/skiing/orderitem-green/index'),
  orderDetailSample: page('pagesD/skiing/orderitem/index'),
}
