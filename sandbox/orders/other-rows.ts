/*
 * Builds list rows for hotels, cars, travel packages, ski tickets, club memberships and rentals.
 * Apart from rentalRow, each builder takes the details of what was sold and returns a function,
 * which is kept on the order as its row. That function runs when a list is asked for, so the
 * stage, the language and the time left are those of that moment. Rentals keep their car and place
 * on the order instead, and rentalRow reads them from there.
 */
import type { CarRow, ClubRow, HotelRow, OrderRow, RentalRow, SkiRow, TravelRow } from '@/orders/rows'
import { dayText } from '@/service/days'
import { timeText } from '@/service/time-text'
import { pictureAddress, type PictureName } from '../pictures/address'
import type { Say, Words } from '../words'
import { canCancel } from '../booking/life'
import type { Order } from '../booking/order'
import { codeOf, wordOf } from '../booking/stages'

/** How the order list tells of what is not golf. Each gives the fields of its vertical. */

export interface OtherOrder extends Order {
  row: (order: Order, say: Say) => OrderRow
}
export interface RentalOrder extends Order {
  vertical: 'rental'
  car: Words
  place: Words
}

/**
 * The rows carry 1 and 0 where the code has true and false.
 */
const flag = (set: boolean) => (set ? 1 : 0)
const toPay = ({ stage }: Order) => flag(stage === 'unpaid')
/**
 * Whole seconds, rounded down and never negative: 90,500 ms before payUntil gives 90, and any time
 * after it gives 0.
 */
const secondsLeft = ({ payUntil }: Order) => Math.max(0, Math.floor((payUntil - Date.now()) / 1000))
const begin = ({ begins }: Order) => dayText(new Date(begins))
const end = ({ ends }: Order) => dayText(new Date(ends))

/**
 * Words list the languages in a fixed order, English first; hotelRow relies on that when it takes
 * name[0].
 */
const pay: Words = ['Pay', '去支付', 'Bezahlen', '支払う', '결제하기']
const cancel: Words = ['Cancel', '取消订单', 'Stornieren', 'キャンセル', '주문 취소']
const again: Words = ['Book again', '再次预订', 'Erneut buchen', 'もう一度予約', '다시 예약']

const common = (order: Order) => ({
  order_id: order.id,
  order_sn: order.sn,
  create_at: timeText(new Date(order.made), 'YYYY-MM-DD HH:mm'),
  currency_code: order.currency,
  total_amount: order.total,
})
/**
 * Once an order is no longer unpaid nothing is due, though total_amount still shows its total. An
 * unpaid order priced 299.5 is due 299.5; when ready, it is due 0.
 */
const due = (order: Order) => ({ currency_code: order.currency, amount: order.stage === 'unpaid' ? order.price : 0 })

/**
 * hotel_name_en is English whatever language say speaks. The countdown is forced to 0 for any
 * stage but unpaid, as payUntil may still lie ahead after payment.
 */
export const hotelRow =
  (hotel: { id: number; name: Words; room: Words; picture: PictureName }) =>
  (order: Order, say: Say): HotelRow => ({
    ...common(order),
    order_types: 'HOTEL_ORDER',
    hotel_order_status: codeOf(order),
    order_status_name: wordOf(order, say),
    hotel_id: hotel.id,
    hotel_name: say(hotel.name),
    hotel_name_en: hotel.name[0],
    plan_name: say(hotel.room),
    diff_night: begin(order),
    end_day: end(order),
    base_image: pictureAddress(hotel.picture),
    currency_money: order.price,
    remaining_time: order.stage === 'unpaid' ? secondsLeft(order) : 0,
    button_info: { is_to_pay: toPay(order), is_again: flag(order.stage !== 'unpaid'), is_again_name: say(again) },
  })

/**
 * car_title and car_num are parallel arrays with one entry each, so two cars of one type give
 * car_num [2], not two entries.
 */
export const carRow =
  (route: { name: Words; car: Words; cars: number; from: Words }) =>
  (order: Order, say: Say): CarRow => ({
    ...common(order),
    order_types: 'CAR_ORDER',
    order_status: codeOf(order),
    order_status_name: wordOf(order, say),
    car_time: timeText(new Date(order.begins), 'YYYY-MM-DD HH:mm'),
    address: say(route.from),
    price_list: [{ title: say(route.name), car_title: [say(route.car)], car_num: [route.cars] }],
    due_amount: due(order).amount,
    button_cancel: flag(canCancel(order)),
    button_cancel_name: say(cancel),
    button_pay_name: say(pay),
  })

/**
 * Each kind of package names its dates differently. All three objects are built and the vertical
 * picks one; another vertical would pick undefined, which the cast hides from the type checker and
 * which adds no fields when spread.
 */
const travelDates = (order: Order) =>
  ({
    trip: { begin_date: begin(order), end_date: end(order) },
    golfAndHotel: { start_day: begin(order), end_day: end(order) },
    combo: { start_vaild_time: begin(order), end_vaild_time: end(order), remaining_time: secondsLeft(order) },
  })[order.vertical as 'trip' | 'golfAndHotel' | 'combo']

/**
 * Some keys depend on the vertical. A golfAndHotel order for 4 gets tourism_title and traveler_num
 * 4, while a combo gets combo_name and tourist_num. Only one of the two titles is set, which is
 * why tripsIn falls back from combo_name to tourism_title. Cancelling is offered for golfAndHotel
 * alone, and then only if canCancel agrees.
 */
export const travelRow =
  (offer: { name: Words; picture: PictureName; people: number }) =>
  (order: Order, say: Say): TravelRow => ({
    ...common(order),
    order_types: 'TOURISM_ORDER',
    travel_order_type: ({ trip: 'TRIP', golfAndHotel: 'BALL_AND_HOTEL', combo: 'LIMIT_COMBO' } as const)[
      order.vertical as 'trip' | 'golfAndHotel' | 'combo'
    ],
    order_status: codeOf(order),
    order_status_str: wordOf(order, say),
    [order.vertical === 'combo' ? 'combo_name' : 'tourism_title']: say(offer.name),
    base_image: pictureAddress(offer.picture),
    ...travelDates(order),
    [order.vertical === 'golfAndHotel' ? 'traveler_num' : 'tourist_num']: offer.people,
    due_payment: due(order),
    pay_btn: say(pay),
    pay_btn_show: toPay(order),
    cancel_btn: say(cancel),
    cancel_btn_show: flag(order.vertical === 'golfAndHotel' && canCancel(order)),
  })

/**
 * The plan and price ids are derived from the resort's, so resort 7 gives plan 70 and price 700.
 * Tickets are for one day, so booking_date and start_day are both the day the order begins.
 */
export const skiRow =
  (resort: { id: number; name: Words; ticket: Words; tickets: number }) =>
  (order: Order, say: Say): SkiRow => ({
    ...common(order),
    order_types: 'SKIING_ORDER',
    order_status: codeOf(order),
    order_status_name: wordOf(order, say),
    skiing_id: resort.id,
    skiing_name: say(resort.name),
    skiing_plan_id: resort.id * 10,
    price_id: resort.id * 100,
    booking_plan_name: say(resort.ticket),
    booking_date: begin(order),
    start_day: begin(order),
    booking_num: resort.tickets,
    payment_type: 1,
    due_payment: due(order),
  })

/**
 * Paying and applying to cancel are offered together, while the order is unpaid; canCancel is not
 * asked here.
 */
export const clubRow =
  (card: { issuer: Words; name: Words; kind: Words; valid: Words }) =>
  (order: Order, say: Say): ClubRow => ({
    ...common(order),
    order_types: 'MEMBERSHIP_ORDER',
    order_status: codeOf(order),
    order_status_name: wordOf(order, say),
    issuer_name: say(card.issuer),
    card_name: say(card.name),
    sub_title: say(card.kind),
    validity_time: say(card.valid),
    quantity: 1,
    button_info: { is_to_pay: toPay(order), is_to_pay_name: say(pay), is_apply_cancel: toPay(order) },
  })

const clock = (time: number) => timeText(new Date(time), 'HH:mm')

/** Both channels rent out the same cars, and tell of them in their own ways. */
export const rentalRow = (order: RentalOrder, say: Say, chinese: boolean): RentalRow => {
  // The car comes back where it was picked up, so one place fills both addresses. The shared
  // status is the code that rentalRows filters by, so it has to stay in both shapes.
  const [car, place] = [say(order.car), say(order.place)]
  const row = { order_sn: order.sn, status: codeOf(order), create_time: common(order).create_at }
  return chinese
    ? {
        ...row,
        total_amount: order.total,
        goods_info: {
          car: { carName: car },
          travel: {
            pickup: { dateTime: `${begin(order)} ${clock(order.begins)}`, pickupCn: place },
            dropoff: { dateTime: `${end(order)} ${clock(order.ends)}`, dropoffCn: place },
          },
        },
      }
    : {
        ...row,
        vehicle_name: car,
        pickup_date: begin(order),
        pickup_time: clock(order.begins),
        pickup_address: place,
        dropoff_date: end(order),
        dropoff_time: clock(order.ends),
        dropoff_address: place,
        currency: order.currency,
        total_price: order.total,
      }
}
