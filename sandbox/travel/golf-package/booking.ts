import { addDays, secondsOf } from '@/service/days'
import { hundredths } from '@/service/money'
import type { Attribute, PackageDay, PackageOrder } from '@/travel/service'
import { begin, end, flag, payable } from '../../booking/listed'
import { canCancel } from '../../booking/lifecycle'
import { dueOnline, keepOrder, type Order, type OrderAnswers } from '../../booking/order'
import { wordOf } from '../../booking/stages'
import { addressOf as addressOfCourse } from '../../golf/course-record'
import { addressOf as addressOfHotel } from '../../hotels/facts'
import type { Member } from '../../members'
import type { Say } from '../../words'
import { journey } from '../order/row'
import type { Booked } from '../order/sold'
import type { Customised } from './customised'
import type { Party, Round, Stay } from './party'
import { isPricedByPhone, roomOf } from './records'
import { breakfast } from './texts'

/** Ordered packages of golf and hotel. */

export interface Ordered extends Omit<Booked, 'people'> {
  made: Customised
  travellers: { name: string; nation: string }[]
}

const minute = 60_000
const hour = 60 * minute

/** Where staff tell the final price, it can be paid once they have called. */
const isPayable = ({ holiday }: Party, { stage, made }: Order) =>
  stage === 'unpaid' && (!isPricedByPhone(holiday) || Date.now() > made + minute)

const attributes = (told: Record<string, string>): Attribute[] =>
  Object.entries(told).map(([attribute, attribute_value]) => ({ attribute, attribute_value }))

const roundTold = ({ course }: Round, time: string, say: Say) =>
  attributes({
    course_id: String(course.id),
    attr_course_title: say(course.name),
    attr_course_teetime: time,
    attr_course_address: addressOfCourse(course, say),
  })

const stayTold = (stay: Stay, rooms: number, say: Say) =>
  attributes({
    attr_hotel_name: say(stay.hotel.name),
    attr_hotel_type: say(roomOf(stay).name),
    attr_hotel_breakfast: say(breakfast),
    attr_hotel_house_num: String(rooms),
    attr_hotel_address: say(addressOfHotel(stay.hotel)),
  })

const daysTold = ({ party, times, rooms }: Customised, say: Say): PackageDay[] =>
  Array.from({ length: party.holiday.nights + 1 }, (_, position) => {
    const day = addDays(party.day, position)
    const rounds = party.rounds.flatMap((round, place) =>
      +round.day === +day ? [roundTold(round, times[place]!, say)] : [],
    )
    const stays = party.stays.flatMap((stay, place) =>
      stay.from <= day && day < stay.to ? [stayTold(stay, rooms[place]!, say)] : [],
    )
    return { ...(rounds.length && { class_course: rounds }), ...(stays.length && { class_hotel: stays }) }
  })

/** Once the deposit is there, the rest is paid by hand before all is confirmed. */
const dueNow = (order: Order) =>
  order.stage === 'received' ? (hundredths(order.total) - hundredths(order.price)) / 100 : dueOnline(order)

const recordOf =
  ({ made, travellers, name, phone, email = '', remark }: Ordered) =>
  (order: Order, say: Say): PackageOrder => ({
    ...payable(order),
    due_amount: dueNow(order),
    order_sn: order.sn,
    travel_sn: order.sn,
    order_status_str: wordOf(order, say),
    cancel_btn_show: flag(canCancel(order)),
    pay_btn_show: flag(isPayable(made.party, order)),
    travel_title: say(made.party.holiday.name),
    tourism_title: say(made.party.holiday.name),
    tourism_id: String(made.party.holiday.id),
    travel_id: String(made.party.holiday.id),
    order_time: Math.trunc(secondsOf(new Date(order.made))),
    begin_date: begin(order),
    end_date: end(order),
    traveler_num: made.party.people,
    traveler_list: travellers,
    contact_name: name,
    contact_phone: phone,
    contact_email: email,
    remark: remark ? [remark] : [],
    money_package: made.price / 100,
    reservation: daysTold(made, say),
  })

export const golfJourney = (ordered: Ordered): OrderAnswers => {
  const { party } = ordered.made
  const answers = journey(party.holiday, { ...ordered, people: party.people })
  return {
    ...answers,
    row: (order, say) => Object.assign(answers.row!(order, say), { pay_btn_show: flag(isPayable(party, order)) }),
    record: recordOf(ordered),
  }
}

/** What is due first, in whole tens; in hundredths like what it is a part of. */
export const depositOf = (price: number) => Math.min(price, Math.ceil((price * 0.3) / 1000) * 1000)

type Terms = Pick<Order, 'spent'> & { due: number } & Partial<Pick<Order, 'stage' | 'made' | 'paid' | 'confirmed'>>

/** `due` is what is left of the price, in hundredths. */
export const bookPackage = (member: Member, ordered: Ordered, { due, made = Date.now(), ...more }: Terms) => {
  const { day, holiday } = ordered.made.party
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
    answers: golfJourney(ordered),
    ...more,
  })
}
