/*
 * Turns a customised package into a kept order and into the records shown for it later.
 * `bookPackage` works out deposit, deadline and dates and hands `keepOrder` a set of answers,
 * which hold on to the booked choices and read the order's stage whenever they are called. Package
 * prices are in hundredths and the order's amounts in yuan, so they are divided by 100 on the way
 * in.
 */
import { addDays } from '@/service/days'
import { hundredths } from '@/service/money'
import type { Attribute, PackageDay, PackageOrder } from '@/travel/service'
import { begin, end, flag, payable } from '../../booking/listed'
import { canCancel } from '../../booking/lifecycle'
import { dueOnline, keepOrder, type Order, type OrderAnswers } from '../../booking/order'
import { wordOf } from '../../booking/stages'
import { addressOf as addressOfCourse } from '../../golf/course-record'
import { addressOf as addressOfHotel } from '../../hotels/facts'
import { breakfastIncluded } from '../../hotels/meals'
import type { Member } from '../../members'
import type { Say } from '../../words'
import { travelOrderAnswers } from '../order/row'
import type { Booked } from '../order/sold'
import type { Customised } from './customised'
import type { Party, Round, Stay } from './party'
import { isPricedByPhone, roomOf } from './records'

/** Orders of golf-and-hotel packages. */

export interface Ordered extends Omit<Booked, 'people'> {
  /**
   * Also the source for the number of guests, which is why `people` is omitted above;
   * `packageOrderAnswers` puts it back for the shared answers.
   */
  customised: Customised
  travellers: { name: string; nation: string }[]
}

const minute = 60_000
const hour = 60 * minute

/** Packages priced by phone can be paid after the call, which takes a minute here. */
const isPayable = ({ holiday }: Party, { stage, made }: Order) =>
  stage === 'unpaid' && (!isPricedByPhone(holiday) || Date.now() > made + minute)

const attributes = (values: Record<string, string>): Attribute[] =>
  Object.entries(values).map(([attribute, attribute_value]) => ({ attribute, attribute_value }))

const roundAttributes = ({ course }: Round, time: string, say: Say) =>
  attributes({
    course_id: String(course.id),
    attr_course_title: say(course.name),
    attr_course_teetime: time,
    attr_course_address: addressOfCourse(course, say),
  })

const stayAttributes = (stay: Stay, rooms: number, say: Say) =>
  attributes({
    attr_hotel_name: say(stay.hotel.name),
    attr_hotel_type: say(roomOf(stay).name),
    attr_hotel_breakfast: say(breakfastIncluded),
    attr_hotel_house_num: String(rooms),
    attr_hotel_address: say(addressOfHotel(stay.hotel)),
  })

/**
 * One entry per day including the day of departure, so 3 nights give 4 entries.
 */
const itineraryOf = ({ party, times, rooms }: Customised, say: Say): PackageDay[] =>
  Array.from({ length: party.holiday.nights + 1 }, (_, position) => {
    const day = addDays(party.day, position)
    // Dates are objects, so `+` compares their times and not their identity. `index` must stay the
    // position in `party.rounds`, because `times` follows that order; filtering first would shift
    // it.
    const rounds = party.rounds.flatMap((round, index) =>
      +round.day === +day ? [roundAttributes(round, times[index]!, say)] : [],
    )
    // The day of leaving is excluded: a stay from day 0 to day 3 shows on days 0, 1 and 2, and day
    // 3 belongs to the next hotel, if there is one.
    const stays = party.stays.flatMap((stay, index) =>
      stay.from <= day && day < stay.to ? [stayAttributes(stay, rooms[index]!, say)] : [],
    )
    // Spreading the number 0 adds nothing, so a day without golf or hotel lacks the key instead of
    // carrying an empty list.
    return { ...(rounds.length && { class_course: rounds }), ...(stays.length && { class_hotel: stays }) }
  })

/** Once the deposit is paid, the rest is due until the order is confirmed. */
const dueNow = (order: Order) =>
  order.stage === 'received' ? (hundredths(order.total) - hundredths(order.price)) / 100 : dueOnline(order)

/**
 * Called in two steps: the booking is fixed once, while order and language come with each request.
 * `money_package` is the price before discounts, unlike the order's total.
 */
const recordOf =
  ({ customised, travellers, name, phone, email = '', remark }: Ordered) =>
  (order: Order, say: Say): PackageOrder => ({
    ...payable(order),
    due_amount: dueNow(order),
    order_sn: order.sn,
    travel_sn: order.sn,
    order_status_str: wordOf(order, say),
    cancel_btn_show: flag(canCancel(order)),
    pay_btn_show: flag(isPayable(customised.party, order)),
    travel_title: say(customised.party.holiday.name),
    tourism_title: say(customised.party.holiday.name),
    tourism_id: String(customised.party.holiday.id),
    travel_id: String(customised.party.holiday.id),
    order_time: Math.trunc(order.made / 1000),
    begin_date: begin(order),
    end_date: end(order),
    traveler_num: customised.party.people,
    traveler_list: travellers,
    contact_name: name,
    contact_phone: phone,
    contact_email: email,
    remark: remark ? [remark] : [],
    money_package: customised.price / 100,
    reservation: itineraryOf(customised, say),
  })

export const packageOrderAnswers = (ordered: Ordered): OrderAnswers => {
  const { party } = ordered.customised
  const answers = travelOrderAnswers(party.holiday, { ...ordered, people: party.people })
  return {
    ...answers,
    // Replaces the button of the shared row, so that row and record follow the same rule for
    // packages priced by phone.
    row: (order, say) => Object.assign(answers.row!(order, say), { pay_btn_show: flag(isPayable(party, order)) }),
    record: recordOf(ordered),
  }
}

/** 30 %, rounded up to tens of yuan. Both amounts are in hundredths. */
export const depositOf = (price: number) => Math.min(price, Math.ceil((price * 0.3) / 1000) * 1000)

type Terms = Pick<Order, 'spent'> & { due: number } & Partial<Pick<Order, 'stage' | 'made' | 'paid' | 'confirmed'>>

/** `due` is the price after discounts, in hundredths. */
export const bookPackage = (member: Member, ordered: Ordered, { due, made = Date.now(), ...more }: Terms) => {
  const { day, holiday } = ordered.customised.party
  // A due amount of 688000 gives a total of 6880 and a price of 2070, as 30 % is 206400 and goes
  // up to 207000. The time to pay ends 72 hours after booking or 8 hours after `day`, whichever is
  // sooner: booked 48 hours before `day`, that leaves 56. `more` comes last, so a given stage is
  // passed on.
  return keepOrder({
    member,
    vertical: 'golfAndHotel',
    made,
    payUntil: Math.min(made + 72 * hour, +day + 8 * hour),
    begins: +day + 10 * hour,
    ends: +addDays(day, holiday.nights) + 12 * hour,
    currency: 'CNY',
    total: due / 100,
    price: depositOf(due) / 100,
    cancelTerms: 'CONDITION_CANCEL',
    earns: 0,
    answers: packageOrderAnswers(ordered),
    ...more,
  })
}
