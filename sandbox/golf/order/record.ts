/*
 * Translates a stored booking into the shapes that the app reads: golfRecord for the full order,
 * golfRow for a line in the order list and golfTrip for the travel calendar entry. golfRecord
 * builds on reservation, which describes the round itself, and on deadline for the cancellation
 * text. The builders only read the booking. Amounts in its quote are in hundredths and are divided
 * by 100 here, while the quote's terms are already in plain units.
 */
import type { GolfOrder } from '@/golf/order/golf-order'
import type { GolfRow, GolfTrip } from '@/golf/order/listed'
import { dayText } from '@/service/days'
import { timeText } from '@/service/time-text'
import { cancelRules } from '../cancel-rules'
import { addressOf } from '../course-record'
import { policy } from '../introduction'
import { coverOf } from '../pictures'
import { writtenDay } from '../play-day'
import { services } from '../services'
import { serviceIcon } from '../../marks'
import { midnightOf } from '../../midnight'
import { convert } from '../../money'
import type { Say, Text, Words } from '../../words'
import { freeUntil } from '../../booking/cancel-terms'
import { countPlayers, type GolfBooking } from './booking'
import { dueRow, madeAt } from '../../booking/listed'
import { dueOnline, paidOnline } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'

/**
 * Several ways to pay share a code. golfRecord looks the code up in payTexts, so a new code needs
 * a text there too.
 */
const payTypes = { ahead: '1', partly: '1', atCourse: '2', deposit: '2', fee: '3' }
const payTexts: Record<string, Text> = {
  1: ['Paid online', '在线支付', 'Online bezahlt', 'オンライン決済', '온라인 결제'],
  2: 'StadiumNowPay',
  3: [
    'Booking fee online, the rest at the course',
    '线上支付手续费，其余到场支付',
    'Buchungsgebühr online, Rest am Platz',
    '手数料はオンライン、残額は現地払い',
    '예약 수수료는 온라인, 나머지는 현장 결제',
    'ค่าจองชำระออนไลน์ ส่วนที่เหลือชำระที่สนาม',
    'Frais de réservation en ligne, le reste au golf',
    'Gastos de reserva en línea, el resto en el campo',
    'Bokningsavgift online, resten på banan',
    'Boekingskosten online, de rest op de baan',
    'Phí đặt chỗ trực tuyến, phần còn lại tại sân',
    'Yuran tempahan dalam talian, baki di padang',
    'Biaya pemesanan online, sisanya di lapangan',
  ],
}
/**
 * deadline puts the time in place of the first '~', so every translation needs one.
 */
const untilThen: Words = [
  'Free of charge until ~',
  '~ 前可免费取消',
  'Kostenlos bis ~',
  '~まで無料',
  '~까지 무료',
  'ไม่มีค่าใช้จ่ายจนถึง ~',
  'Sans frais jusqu’au ~',
  'Sin coste hasta el ~',
  'Kostnadsfritt till ~',
  'Kosteloos tot ~',
  'Miễn phí đến ~',
  'Percuma hingga ~',
  'Gratis hingga ~',
]
const supplement: Words = [
  '<p>Each tee time is confirmed on its own.</p>',
  '<p>各开球时间分别确认。</p>',
  '<p>Jede Startzeit wird einzeln bestätigt.</p>',
  '<p>スタート時刻ごとに確定します。</p>',
  '<p>티타임마다 따로 확정됩니다.</p>',
]

/**
 * Without a time until which cancelling is free, the text for plans that can't be cancelled is
 * shown instead.
 */
const deadline = (order: GolfBooking, say: Say) => {
  const until = freeUntil(order)
  return until
    ? `<p>${say(untilThen).replace('~', timeText(new Date(until), 'YYYY-MM-DD HH:mm'))}</p>`
    : say(cancelRules.REFUSE_CANCEL)
}

/** The plan's first and last tee time, the date, and the reserved tee time. */
const reservedTime = ({ plan: { offer, day }, groups }: GolfBooking) =>
  [offer.from, offer.to ?? offer.from, dayText(day), groups[0]!.time].join('/')

/** The course's id for the order. */
export const reservationId = ({ id }: GolfBooking) => 7_000_000 + Number(id)

/**
 * Describes the round for the course side of the order. The tee time field packs four values, such
 * as '07:00/15:00/day/07:30'; a plan without an end repeats its start, and only the first group's
 * time is included.
 */
const reservation = (order: GolfBooking, say: Say): GolfOrder['reservation'] => {
  const {
    plan: { course, offer, day },
    quote: { terms, extras },
    groups,
    earns,
  } = order
  const rule = say(cancelRules[offer.cancel])
  const players = countPlayers(groups)
  // Deposit and fee are multiplied by the players first and cut to whole units afterwards, so
  // 12.35 for three players is 37 and not 36. They come from the terms and so are in the course
  // currency of the quote, even for group plans, whose online fee is charged in CNY.
  return {
    id: reservationId(order),
    golf_course_id: course.id,
    golf_course_name: say(course.name),
    golf_course_name_en: course.name[0],
    address: addressOf(course, say),
    bdate: midnightOf(day),
    bdate_time: writtenDay(day, say),
    tee_time: reservedTime(order),
    number_of_players: players,
    current_unit_price: terms.price,
    deposit: Math.trunc(terms.deposit * players),
    price_adv: Math.trunc(terms.fee * players),
    surcharge_info: extras.map(({ name, icon, price, times }) => ({
      name: say(name),
      image: serviceIcon(icon),
      price,
      times,
    })),
    service_content_img: offer.services.join('/'),
    service_content_title: offer.services.map(service => say(services[service])).join('/'),
    points_reward: earns,
    item_rule: say(policy),
    course_policy: say(policy),
    course_cancel_rule: rule,
    supplement_policy: offer.pay === 'fee' ? say(supplement) : '',
  }
}

export const golfRecord = (order: GolfBooking, say: Say): GolfOrder => {
  const {
    quote: { off, atCourse },
    plan: { course, offer },
    groups,
    currency,
  } = order
  const type = payTypes[offer.pay]
  // Times in the booking are in milliseconds, but the app gets seconds. The amount due fills one
  // of two fields, depending on whether the order is in CNY, and the other stays 0; rmb_pay_money
  // repeats it converted to CNY. Blank names are left out of participator but kept in
  // player_list_addition, which is filled for group plans only. There each name is split at its
  // spaces, so 'Ann Weaver' becomes two parts.
  return {
    order_id: order.id,
    order_sn: order.sn,
    order_status: codeOf(order),
    order_status_s: wordOf(order, say),
    payment_type: type,
    payment_type_s: say(payTexts[type]!),
    pay_final_time: offer.pay === 'fee' ? Math.floor(order.payUntil / 1000) : undefined,
    order_time: Math.floor(order.made / 1000),
    currency_code: currency,
    total_amount: order.total,
    // Amounts in the course's own currency are only sent in the second field.
    due_amount: currency === 'CNY' ? dueOnline(order) : 0,
    local_due_amount: currency === 'CNY' ? 0 : dueOnline(order),
    online_paid_amount: paidOnline(order),
    cash_amount: atCourse / 100,
    money_point: off.points / 100,
    member_level_discount_offer: off.level / 100,
    money_preferential: off.coupon / 100,
    money_qlm: off.card / 100,
    rmb_pay_money: convert(dueOnline(order), currency, 'CNY'),
    participator: groups
      .flatMap(({ names }) => names)
      .filter(Boolean)
      .join(','),
    player_list_addition:
      offer.pay === 'fee'
        ? groups.map(({ time, players, names }) => ({
            tee_time: time,
            count: players,
            player_list: names.map(name => ({ name: name.split(' '), name_c: '' })),
          }))
        : [],
    player_name: order.contact.name,
    player_phone: order.contact.phone,
    remark: order.remarks.map(remark_detail => ({ remark_detail })),
    last_cancel_time: deadline(order, say),
    course_name: say(course.name),
    share: { url: `/vantoro_wap/course/${course.id}`, content: say(offer.name), img_thumb: coverOf(course) },
    reservation: reservation(order, say),
  }
}

/**
 * The list wants its flags as text, unlike the numeric flags of a plan record.
 */
const flag = (set: boolean) => (set ? '1' : '0')

/**
 * Shows the quote's course currency, while golfRecord sends the currency of the order itself. The
 * tee times of all groups are listed, not just the first.
 */
export const golfRow = (order: GolfBooking, say: Say): GolfRow => {
  const { course, day, offer } = order.plan
  // An unpaid order sets both flags, so it can be paid or cancelled. The stages in the cancel list
  // decide whether cancelling is offered; 'refundable', 'cancelled' and 'done' are left out.
  return {
    order_types: 'BALL_ORDER',
    order_id: order.id,
    create_at: madeAt(order),
    currency_code: order.quote.courseCurrency,
    total_amount: order.total,
    order_status: codeOf(order),
    order_status_s: wordOf(order, say),
    golf_course_id: course.id,
    golf_course_name: say(course.name),
    golf_course_name_en: course.name[0],
    date_play_day: dayText(day),
    date_tee_time: order.groups.map(({ time }) => time).join(', '),
    number_of_players: countPlayers(order.groups),
    payment_type: payTypes[offer.pay],
    due_payment: dueRow(order),
    payment: flag(order.stage === 'unpaid'),
    cancel: flag(['unpaid', 'received', 'ready', 'travelling'].includes(order.stage)),
    customer_id: order.member.id,
  }
}

/**
 * A round takes one day, so start and end are the same. The type leaves out booking_day, which the
 * caller has to add.
 */
export const golfTrip = ({ id, plan: { course, day } }: GolfBooking, say: Say): Omit<GolfTrip, 'booking_day'> => ({
  order_types: 'BALL_ORDER',
  order_id: id,
  golf_course_name: say(course.name),
  start_day: dayText(day),
  end_day: dayText(day),
})
