/*
 * Builds the detailed record of an order for a combo or a trip. Both start with the shared payment
 * fields from `payable`, then add the holiday, the dates and the contact details under the names
 * that the app expects for that kind. Stage and dates are read from the order at each call, so a
 * record follows the order as it moves on.
 */
import type { ComboOrder, TripOrder } from '@/travel/service'
import { begin, end, payable, secondsLeft } from '../../booking/listed'
import { paidOnline, type Order, type Stage } from '../../booking/order'
import { wordOf } from '../../booking/stages'
import { pictureAddress } from '../../pictures/address'
import { seededRandom } from '../../random.mjs'
import type { Say, Words } from '../../words'
import { codeStates } from '../combo/texts'
import { cancelRule } from '../trip/texts'
import type { Sold } from './sold'

/** Order records by kind. Those of golf-and-hotel packages are in `golf-package/booking.ts`. */

const hints: Partial<Record<Stage, Words>> = {
  unpaid: [
    'Pay the deposit and we hold your places.',
    '支付定金后，我们将为您保留名额。',
    'Mit der Anzahlung halten wir Ihre Plätze frei.',
    '予約金のお支払いで席を確保します。',
    '예약금을 결제하시면 자리를 확보해 드립니다.',
  ],
  received: [
    'We are confirming rooms and guides, and call you within one working day.',
    '我们正在确认住宿与向导，将在一个工作日内致电您。',
    'Wir bestätigen Zimmer und Führer und rufen Sie innerhalb eines Werktags an.',
    '宿とガイドを手配中です。1営業日以内にお電話します。',
    '숙소와 가이드를 확인 중이며 영업일 기준 1일 내에 전화드립니다.',
  ],
  ready: [
    'All is arranged. Have a good trip.',
    '一切就绪，祝您旅途愉快。',
    'Alles ist vorbereitet. Gute Reise.',
    '手配が整いました。良いご旅行を。',
    '모든 준비가 끝났습니다. 즐거운 여행 되세요.',
  ],
}

/**
 * Codes aren't stored. The seed is made of order id and index, so an order shows the same codes
 * each time: for two people the indexes are 0 and 1. Changing the seed text would change the codes
 * of existing orders. Before the order is confirmed the list is empty, and once it is done all its
 * codes count as used.
 */
const codesOf = (order: Order, people: number, say: Say) =>
  order.confirmed
    ? Array.from({ length: people }, (_, index) => ({
        buy_code: String(seededRandom(`code ${order.id} ${index}`).whole(10_000_000, 99_999_999)),
        code_status: order.stage === 'done' ? 2 : 1,
        status_title: say(order.stage === 'done' ? codeStates.used : codeStates.open),
      }))
    : []

/**
 * The keys are the kinds that `row.ts` looks up, so they must match its spelling.
 */
export const records = {
  LIMIT_COMBO: ({ holiday, people, name, phone, remark = '' }: Sold, order: Order, say: Say): ComboOrder => ({
    ...payable(order),
    order_status_str: wordOf(order, say),
    combo_info: { wxa_id: holiday.id, combo_name: say(holiday.name), title_img: pictureAddress(holiday.picture) },
    start_vaild_time: begin(order),
    end_vaild_time: end(order),
    remaining_time: secondsLeft(order),
    buy_code_info: codesOf(order, people, say),
    linker_name: name,
    tel: phone,
    order_remark: remark,
  }),
  // Only three stages have a hint; in any other the description is made from empty texts. Optional
  // contact fields default to empty text, so the record doesn't lack them.
  TRIP: ({ holiday, name, phone, email = '', remark = '' }: Sold, order: Order, say: Say): TripOrder => ({
    ...payable(order),
    order_sn: order.sn,
    order_status_str: wordOf(order, say),
    order_description: say(hints[order.stage] ?? ['', '']),
    tourism_info: { tourism_id: holiday.id, title: say(holiday.name), img: pictureAddress(holiday.picture) },
    paid_amount: paidOnline(order),
    begin_date: begin(order),
    end_date: end(order),
    player_name: name,
    player_phone: phone,
    player_email: email,
    order_remark: remark,
    cancel_rule: say(cancelRule),
  }),
}
