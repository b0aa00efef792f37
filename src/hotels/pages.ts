import { page, type RowOptions } from '@/phone/pages'
import type { RangeQuery } from '@/pickers/calendar/range'
import { chosenDestination, type HotelDestination } from './destination'
import { chosenStay, type ChosenStay } from './stay'

/** Rooms and guests; `addedChildrens` is the list of the children as JSON text. */
interface Stay {
  start_date?: string
  end_date?: string
  room_count?: string
  adults?: string
  children?: string
  children_num?: string
  addedChildrens?: string
  dayCount?: string
}

interface HotelSearch extends Omit<Stay, 'start_date' | 'end_date'> {
  region_id?: string
  region_name?: string
  place_id?: string
  date_from?: string
  date_to?: string
  /** The two days of the stay as JSON text. */
  date?: string
  longitude?: string
  latitude?: string
}

const destination = { stores: chosenDestination, view: () => import('./search/Destination.vue') }
const stayDays: RowOptions<ChosenStay> = { view: () => import('./StayDays.vue') }

export const hotelsPages = {
  hotelHome: page('pagesC/hotel/index/index', { barColor: '#FFF', barText: 'white' }),
  hotelList: page<HotelSearch>('pagesC/hotel/searchlist/index'),
  destination: page<{ region_name?: string }, HotelDestination>('pagesC/hotel/shuru_address/index', destination),
  destinationSample: page<{ region_name?: string }, HotelDestination>('pagesC/hotel/shuru_address/index1', destination),
  /** Leads on to the hotels by itself. */
  destinationSearch: page<HotelSearch>('pagesC/hotel/shuru_address/index2', {
    view: () => import('./search/DestinationToList.vue'),
  }),
  stayDays: page<RangeQuery, ChosenStay>('pagesC/hotel/date-picker/new-date-picker', {
    ...stayDays,
    stores: chosenStay,
  }),
  /** For the page of one hotel, which keeps the days to itself. */
  stayDaysOfHotel: page<RangeQuery, ChosenStay>('pagesC/hotel/date-picker/new-date-picker1', stayDays),
  hotDestinations: page('pagesC/hotel/hot-area/index'),
  hotelDetail: page<Stay & { hotel_id: string }>('pagesC/hotel/hotelproitem/index'),
  hotelDetailOlder: page('pagesC/hotel/hotelproitem/index1'),
  hotelSample: page('pagesC/hotel/proitem/index'),
  roomPlan: page('pagesC/hotel/house_item/index'),
  photos: page('pagesC/hotel/photo/index', { bar: 'standard', title: 'hotelImages' }),
  roomsAndGuests: page('pagesC/hotel/check-details/index'),
  bookingForm: page('pagesC/hotel/fill-information/index'),
  orderDetail: page<{ order_id: string }>('pagesC/hotel/orderitem/index'),
  cancelOrder: page('pagesC/hotel/cancel-order/index'),
}
