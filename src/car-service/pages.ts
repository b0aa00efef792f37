import { h } from 'vue'
import { rentalSearch } from '@/car-rental/pages'
import { page, type NoQuery } from '@/phone/pages'
import { stored } from '@/phone/storage'
import type { DayRange, RangeQuery } from '@/pickers/calendar/day-range'
import { storedPlace, type ChosenPlace } from '@/pickers/places/chosen-place'
import type { DayQuery } from '@/pickers/pages'
import { unpaddedDay } from '@/service/days'
import { membersOnly } from '@/service/sign-in'
import { chosenDays } from './chosen-days'
import type { RideQuery, TripQuery } from './trip/trip-query'

/** The first day with a car. Other domains set it before they open a route. */
export const chosenCarDay = stored<string>('_sel_car_date', 'personal', '')

/** A region or a route. */
export type CarPlace = ChosenPlace<'route'>
export const chosenCarPlace = stored<CarPlace>('selectedCarRegion', 'personal', storedPlace)
export const pastCarPlaces = stored<CarPlace[]>('carRegion', 'personal', [storedPlace])

interface RouteSearchQuery {
  id: string
  type: string
  start_date?: string
  end_date?: string
}
/** Loads the embedded search for rental cars along with the page, which would otherwise jump when it appears. */
const carHome = async () => {
  const [{ default: CarHome }, { default: search }] = await Promise.all([import('./home/CarHome.vue'), rentalSearch()])
  return { default: () => h(CarHome, { search }) }
}
const carModel = { view: () => import('./cars/CarPage.vue') }
const tripRoutes = { view: () => import('./trip/TripRoutes.vue') }

export const carServicePages = {
  carHome: page<{ type?: string }>('pagesE/car/zuche/index1', { view: carHome }),
  carHomeOlder: page('pagesE/car/zuche/index', { view: () => import('./home/OlderCarHome.vue') }),
  destination: page<NoQuery, CarPlace>('pagesE/car/shuru_address1/index1', {
    stores: chosenCarPlace,
    view: () => import('./search/Destination.vue'),
  }),
  destinationOlder: page<NoQuery, CarPlace>('pagesE/car/shuru_address1/index', {
    stores: chosenCarPlace,
    view: () => import('./search/PlainDestination.vue'),
  }),
  days: page<RangeQuery, DayRange>('pagesE/car/date-picker/new-date-picker', {
    stores: chosenDays,
    view: () => import('./ServiceDays.vue'),
  }),
  daysSample: page<RangeQuery, DayRange>('pagesE/car/date-picker/date-picker', {
    stores: chosenDays,
    view: () => import('./ServiceDays.vue'),
  }),
  /** The days of a route with their prices. */
  priceDay: page<DayQuery & { id: string; name?: string }, string>('pagesE/car/date-picker/price-date-picker', {
    stores: chosenCarDay,
    view: () => import('./PriceDay.vue'),
  }),
  serviceArea: page<RouteSearchQuery>('pagesE/car/servicearea/index', tripRoutes),
  routes: page<RouteSearchQuery>('pagesE/car/select-route/index', tripRoutes),
  routeDetail: page<{ id: string }>('pagesE/car/route-detail/index', {
    bar: 'standard',
    title: 'DetailedRoute',
    view: () => import('./route/RouteDetail.vue'),
  }),
  /** `date_list` is JSON. */
  chooseCar: page<TripQuery>('pagesE/car/choose-car/index', { view: () => import('./cars/TripCars.vue') }),
  /** `car_item` is the car as JSON. It defaults to the stored one. */
  carModelOlder: page<{ car_item?: string }>('pagesE/car/car_item/index', carModel),
  carModel: page<{ car_item?: string }>('pagesE/car/car_item/index1', carModel),
  orderForm: page<RideQuery>('pagesE/car/order-filling/index', { view: () => import('./order-form/OrderForm.vue') }),
  orderDetail: page<{ order_id: string }>('pagesE/car/orderitem/index', {
    view: () => import('./order/OrderDetail.vue'),
  }),
}

/** The days as the route selection expects them. */
export const tripDaysQuery = ({ from, to }: DayRange) => ({ start_date: unpaddedDay(from), end_date: unpaddedDay(to) })

/** Searching for cars and booking them require signing in. */
export const asMember = membersOnly('carNeedLoginTips')
