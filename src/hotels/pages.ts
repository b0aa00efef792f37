import { openPage, page, type RowOptions } from '@/phone/pages'
import type { RangeQuery } from '@/pickers/calendar/day-range'
import { addDays } from '@/service/days'
import { membersOnly } from '@/service/sign-in'
import { chosenDestination, type HotelDestination } from './destination'
import type { MapFilterChoice } from './list/map-filter'
import type { Party, PartyQuery } from './party'
import { chosenStay, stayQuery, type ChosenStay } from './stay'

export interface HotelQuery extends PartyQuery {
  hotel_id: string
  start_date?: string
  end_date?: string
  dayCount?: string
}

export interface HotelSearchQuery extends PartyQuery {
  region_id?: string
  region_name?: string
  place_id?: string
  date_from?: string
  date_to?: string
  dayCount?: string
  /** The two days of the stay as JSON text. */
  date?: string
  longitude?: string
  latitude?: string
}

/** The chosen plan of one supplier, with the stay and the party that it was offered for. */
export interface BookedPlanQuery {
  room_type_id: string
  booking_plan_id: string
  start_date: string
  end_date: string
  room_count: string
  hotel_id: string
  /** Nights. */
  dayCount: string
  /** Per room. */
  adults: string
  /** Ages, joined by commas. */
  children: string
  supplier_id: string
  children_num: string
}

/** A plan, its room, and the stay with its hotel, each as JSON text. */
interface RoomPlanQuery {
  plan_item: string
  room_item: string
  params: string
}

const hotelDetail = { view: () => import('./detail/HotelDetail.vue') }
const destination = { stores: chosenDestination, view: () => import('./search/Destination.vue') }
const stayDays: RowOptions<ChosenStay> = { view: () => import('./StayDays.vue') }

export const hotelsPages = {
  hotelHome: page('pagesC/hotel/index/index', { view: () => import('./search/HotelHome.vue') }),
  hotelList: page<HotelSearchQuery>('pagesC/hotel/searchlist/index', { view: () => import('./list/HotelList.vue') }),
  /** Choosing a hotel opens it, for the stay and party of the search. */
  destination: page<HotelSearchQuery, HotelDestination>('pagesC/hotel/shuru_address/index', destination),
  destinationSample: page<HotelSearchQuery, HotelDestination>('pagesC/hotel/shuru_address/index1', destination),
  /** Opens the hotel list itself instead of handing back the choice. */
  destinationSearch: page<HotelSearchQuery>('pagesC/hotel/shuru_address/index2', {
    view: () => import('./search/DestinationToList.vue'),
  }),
  stayDays: page<RangeQuery, ChosenStay>('pagesC/hotel/date-picker/new-date-picker', {
    ...stayDays,
    stores: chosenStay,
  }),
  /** For the hotel page, whose days aren't stored. */
  stayDaysOfHotel: page<RangeQuery, ChosenStay>('pagesC/hotel/date-picker/new-date-picker1', stayDays),
  hotDestinations: page<HotelSearchQuery>('pagesC/hotel/hot-area/index', {
    view: () => import('./search/HotDestinations.vue'),
  }),
  /** Opened from the map of the hotel list. */
  mapFilter: page<object, MapFilterChoice>('pagesC/hotel/map/filter', { view: () => import('./list/MapFilter.vue') }),
  hotelDetail: page<HotelQuery>('pagesC/hotel/hotelproitem/index', hotelDetail),
  hotelDetailOlder: page<HotelQuery>('pagesC/hotel/hotelproitem/index1', hotelDetail),
  /** A static preview of the hotel page. */
  hotelSample: page('pagesC/hotel/proitem/index', { view: () => import('./detail/HotelSample.vue') }),
  roomPlan: page<RoomPlanQuery>('pagesC/hotel/house_item/index', { view: () => import('./detail/RoomPlan.vue') }),
  photos: page<{ key_id: string }>('pagesC/hotel/photo/index', {
    bar: 'standard',
    title: 'hotelImages',
    view: () => import('./detail/HotelPhotos.vue'),
  }),
  roomsAndGuests: page<PartyQuery, Party>('pagesC/hotel/check-details/index', {
    view: () => import('./guests/RoomsAndGuests.vue'),
  }),
  bookingForm: page<BookedPlanQuery>('pagesC/hotel/fill-information/index', {
    view: () => import('./order-form/StayForm.vue'),
  }),
  orderDetail: page<{ order_id: string }>('pagesC/hotel/orderitem/index', {
    view: () => import('./order/OrderDetail.vue'),
  }),
  cancelOrder: page<{ order_id: string }>('pagesC/hotel/cancel-order/index', {
    view: () => import('./order/CancelOrder.vue'),
  }),
}

/** Searches a region for one adult and one night. */
export const openHotelsIn = (region: { region_id?: number | string; region_name?: string }, from: Date) => {
  const stay = { from, to: addDays(from, 1) }
  openPage(hotelsPages.hotelList, { ...region, ...stayQuery(stay), room_count: 1, adults: 1 })
}

export { stayQuery }

/** Guests can fill in a search, but have to sign in to run it. */
export const asMember = membersOnly('hotelNeedLoginTips')
