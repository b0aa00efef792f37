/*
 * Checks what the page of a cancelled order shows, with one story for each kind of order in a
 * table, then checks the layout of the button bar on a hotel order. Each story fakes the answer
 * that loads the order along with both refund queries, opens the order unpaid, and swaps the
 * answer for three cancelled states in turn. The faked sum due stays at 300 throughout, so the
 * page has to conclude from the status that nothing is due any more.
 */
import { expect } from 'vitest'
import { carRentalPages } from '../src/car-rental/pages'
import { carServicePages } from '../src/car-service/pages'
import { clubMarketPages } from '../src/club-market/pages'
import { golfPages } from '../src/golf/pages'
import { hotelsPages } from '../src/hotels/pages'
import { mallPages } from '../src/mall/pages'
import { memberPages } from '../src/member/pages'
import type { AnyPage } from '../src/phone/pages'
import { skiPages } from '../src/ski/pages'
import { travelPages } from '../src/travel/pages'
import type { SwitchKey } from '../sandbox/switches'
import { back, button, open, shown, story, switches } from './phone'
import { en, german } from './texts'

interface Codes {
  unpaid: number
  /** Cancelled, with the refund still to be requested. */
  cancelled: number
  /** Left out if the service has one code for both. */
  refunded?: number
  /** Refunds can't be requested on this page. */
  readOnly?: true
  /** Its page names the price, but no sum due. */
  withoutDue?: true
}
const usual = { unpaid: 1, cancelled: 4, refunded: 5 }
/**
 * Pages label the sum due differently, so one pattern accepts all three wordings. They are joined
 * unescaped, so a character with a meaning in regular expressions would act as one.
 */
const anyDue = [en.payTheAmount, en.onlinePaying, en.paymentPending].join('|')

/**
 * The command is the one whose answer fills the page. Codes differ by service: an unpaid rented
 * car has 0 and a cancelled package 8, where most others use 1 and 4.
 */
const orders: [name: string, page: AnyPage, command: SwitchKey, codes: Codes][] = [
  ['a round of golf', golfPages.orderDetail, 'COURSE_ORDER_DETAIL', usual],
  ['a round opened by its code', golfPages.orderByCode, 'VANTOROORDERSHORT', { ...usual, readOnly: true }],
  ['a hotel', hotelsPages.orderDetail, 'HOTEL_ORDER_INFO', { ...usual, withoutDue: true }],
  ['a car with a driver', carServicePages.orderDetail, 'ORDER_CAR_INFO', usual],
  ['a rented car', carRentalPages.orderDetail, 'ORDERDETAIL', { unpaid: 0, cancelled: 2, readOnly: true }],
  ['a ski ticket', skiPages.orderDetail, 'ORDER_DETAIL', usual],
  ['a package', travelPages.plainPackageOrder, 'TRIP_ORDER_INFO', { unpaid: 1, cancelled: 8 }],
  ['a package with golf', travelPages.golfPackageOrder, 'SEE_ORDER_INFO', usual],
  ['a combo', travelPages.comboOrder, 'LIMIT_COMBO_ORDER_INFO', { ...usual, readOnly: true }],
  ['a membership', clubMarketPages.orderDetail, 'M_MEMBERSHIP_ORDER_INFO', { unpaid: 1, cancelled: 5 }],
  ['goods', mallPages.orderDetail, 'SHOP_ORDER_DETAIL', usual],
]

interface Sums {
  code: number
  /** Differs each time, which shows that the answer has arrived. */
  total: number
  paid?: number
  /** What the service reports as the refund. */
  back?: number
}

/** The fields of every kind of order. The sum due never changes, whatever happens to the order. */
const recordOf = ({ code, total, paid = 0 }: Sums) => ({
  order_status: code,
  hotel_order_status: code,
  status: code,
  payment_type: 1,
  currency: 'CNY',
  total_amount: total,
  total_price: total,
  due_amount: 300,
  pay_amount: 300,
  total_amount_online: 300,
  cash_amount: 60,
  paid_amount: paid,
  online_paid_amount: paid,
  reservation: { golf_course_id: 1 },
  payment: { total: { price: total }, paid: { price: paid }, due_amount: 300 },
})

for (const [name, row, command, { unpaid, cancelled, refunded, readOnly, withoutDue }] of orders) {
  const answer = (sums: Sums) => {
    const record = recordOf(sums)
    // Goods carry their status one level deeper, as `order_status.code`.
    const data = row === mallPages.orderDetail ? { ...record, order_status: { code: sums.code } } : record
    // Both success flags are set and the record is given under two names, so that one answer fits
    // every row.
    switches({
      [command]: { answer: { succeed: 1, code: 1, data, orderInfo: data } },
      REFUND_INFO_OTHER: { answer: { succeed: 1, data: { paid_amount: sums.back ?? 0 } } },
      REFUND_INFO_GOLF: { answer: { succeed: 1, data: { balance: { money_paid: sums.back ?? 0 } } } },
    })
  }
  const refundOpen = { code: cancelled, total: 902, paid: 300, back: 300 }
  // With a code of its own for refunded orders, the refund stays at 300 and only the status tells
  // the page to withdraw the button. With a shared code, such as 8, only the refund's drop from
  // 300 to 0 does.
  const afterRefund = { code: refunded ?? cancelled, total: 903, paid: 300, back: refunded ? 300 : 0 }
  const neverPaid = { code: cancelled, total: 904 }

  story(
    `a cancelled order shows no sum due, and offers a refund only while one is open: ${name}`,
    { member: 'Lin' },
    async () => {
      const sumDue = shown(row).getByText(new RegExp(`^\\s*(${anyDue})`))
      answer({ code: unpaid, total: 901 })
      await open(`${row.address}?order_id=7&order_sn=7&short_code=7`)
      // Seeing the sum due first proves that the pattern matches this page, or its absence later
      // would mean nothing. A hotel order has none, so its total shows that it has loaded.
      await (withoutDue ? shown(row).getByText('901') : sumDue).first().waitFor()

      for (const sums of [refundOpen, afterRefund, neverPaid]) {
        answer(sums)
        // Leaving the page and coming back makes it load the order again, now with the new sums.
        await open(memberPages.settings)
        await back()
        // Without waiting for the new total, the checks below could look at the previous answer.
        await shown(row).getByText(String(sums.total)).first().waitFor()
        await sumDue.waitFor({ state: 'detached' })
        const isOffered = sums === refundOpen && !readOnly
        await button('Request refund').waitFor({ state: isOffered ? 'visible' : 'detached' })
      }
    },
  )
}

const stay = { ...recordOf({ code: 4, total: 902 }), button_info: { is_again: 1, is_to_contact: 1 } }

story(
  'three long buttons have room for their words, and hide nothing at the end of the page',
  {
    member: 'Lin',
    language: 'german',
    at: `${hotelsPages.orderDetail.address}?order_id=7`,
    switches: {
      HOTEL_ORDER_INFO: { answer: { code: 1, data: stay } },
      REFUND_INFO_OTHER: { answer: { succeed: 1, data: { paid_amount: 300 } } },
    },
  },
  async () => {
    const bar = shown(hotelsPages.orderDetail).locator('.paybar')
    const room = () =>
      bar.locator('.button:nth-child(3)').evaluate(({ firstChild, clientWidth }) => {
        // The range measures the words alone, so the result is the width they leave free inside
        // the button.
        const words = document.createRange()
        words.selectNode(firstChild!)
        return clientWidth - words.getBoundingClientRect().width
      })
    expect(await room()).toBeGreaterThan(20)
    const end = shown(hotelsPages.orderDetail).getByText(german.checkInNeedToHaveIdcard)
    // The distance exceeds the height of the page, and the browser stops at the end.
    await end.evaluate(text => text.closest('.scroller')!.scrollTo(0, 1e6))
    const { y, height } = (await end.boundingBox())!
    expect(y + height).toBeLessThan((await bar.boundingBox())!.y)
  },
)
