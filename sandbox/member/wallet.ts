/*
 * Answers the commands for the balance log, top-ups, gift cards, points, tasks and coupon codes.
 * Top-ups and gift cards become orders whose money is brought to the balance, and the logs are
 * then read back from those orders, so no separate log is written. Amounts are whole CNY in the
 * commands and hundredths inside orders. Codes are checked in coupons.ts, which returns either an
 * amount or the key of a refusal text found here.
 */
import type { CouponCommands } from '@/member/coupons/service'
import type { PointsCommands } from '@/member/points/service'
import type { TopUpPlan, WalletCommands } from '@/member/wallet/service'
import { hundredths } from '@/service/money'
import type { Paid, OrderAnswers } from '../booking/order'
import { give, keepPurchase } from '../booking/purchase'
import { forMembers, refuse, type Answers } from '../commands'
import type { Member } from '../members'
import { sayIn, type Say, type Words } from '../words'
import { translated } from './finance-texts'
import { cashCoupon, giveCoupon, useCouponCode, useGiftCard } from './coupons'
import { labelOf, momentOf, moneyMoved, nameOf, pointsMoved } from './movements'
import { rewardTasks, tasksOf } from './tasks'

/**
 * The keys unknown and used must equal the strings that useCode returns, since refusals look them
 * up directly. The satisfies clause keeps the exact keys, so the compiler checks this.
 */
const words = {
  topUp: [
    'Top-up',
    '余额充值',
    'Aufladung',
    'チャージ',
    '충전',
    'เติมเงิน',
    'Recharge',
    'Recarga',
    'Påfyllning',
    'Opwaardering',
    'Nạp tiền',
    'Tambah nilai',
    'Isi saldo',
  ],
  giftCard: [
    'Gift card',
    '礼品卡',
    'Geschenkkarte',
    'ギフトカード',
    '기프트 카드',
    'บัตรของขวัญ',
    'Carte cadeau',
    'Tarjeta regalo',
    'Presentkort',
    'Cadeaukaart',
    'Thẻ quà tặng',
    'Kad hadiah',
    'Kartu hadiah',
  ],
  unknown: [
    'This code does not exist.',
    '该兑换码不存在。',
    'Diesen Code gibt es nicht.',
    'このコードは存在しません。',
    '존재하지 않는 코드입니다.',
  ],
  used: [
    'You have used this code already.',
    '该兑换码已使用。',
    'Diesen Code haben Sie schon eingelöst.',
    'このコードは使用済みです。',
    '이미 사용한 코드입니다.',
  ],
  bound: [
    'The coupon is in your account.',
    '优惠券已绑定到您的账户。',
    'Der Gutschein ist in Ihrem Konto.',
    'クーポンを追加しました。',
    '쿠폰이 계정에 등록되었습니다.',
  ],
  noPlan: [
    'This sum is no longer offered.',
    '该充值方案已下架。',
    'Dieser Betrag wird nicht mehr angeboten.',
    'この金額は販売を終了しました。',
    '더 이상 제공하지 않는 금액입니다.',
  ],
  remarks: [
    '<p>The money is in your balance as soon as it is paid. It pays bookings in CNY and does not expire.</p><p>Money from the balance is not paid out.</p>',
    '<p>支付成功后余额立即到账，可用于人民币订单，长期有效。</p><p>余额不可提现。</p>',
    '<p>Das Geld ist gleich nach der Zahlung in Ihrem Guthaben. Es bezahlt Buchungen in CNY und verfällt nicht.</p><p>Guthaben wird nicht ausgezahlt.</p>',
  ],
} satisfies Record<string, Words>

/**
 * A top-up of 500 becomes 50,000 hundredths.
 */
const inBalance = (amount: number): Paid[] => [{ from: 'balance', yuan: hundredths(amount) }]
const named = (name: Words): OrderAnswers => ({ name: (_, say) => say(name) })

/** Large top-ups come with coupons: one of CNY 50 for each 2,000. */
const sums = [500, 1000, 2000, 5000, 10_000]
/**
 * Capped at three: 1,000 brings none, 2,000 one, 5,000 two, and 10,000 three instead of five. Each
 * call makes new coupons and registers their titles.
 */
const giftsWith = (sum: number) => Array.from({ length: Math.min(3, Math.floor(sum / 2000)) }, () => cashCoupon(50))

/**
 * The id is the place in sums counted from 1, which RECHARGE_ORDER_SUBMIT reverses. The coupons
 * made here serve only for their titles, but still use up serial numbers, so the numbers members
 * receive have gaps.
 */
const planFor = (sum: number, place: number, say: Say): TopUpPlan => ({
  balance_recharge_id: place + 1,
  arrive_amounts: sum,
  remarks: say(words.remarks),
  coupon: translated(giftsWith(sum), say).map(({ title_str }) => ({ title_str })),
})

const orderTopUp = (member: Member, sum: number) => {
  // Passed on as a function, so listing or ordering a top-up gives no coupon by itself.
  const more = () => giftsWith(sum).forEach(coupon => giveCoupon(member, coupon))
  return keepPurchase(member, sum, { money: inBalance(sum), more }, named(words.topUp))
}

/** A top-up that was paid some weeks ago. */
export const makeTopUpSample = (member: Member) =>
  keepPurchase(member, 1000, { money: inBalance(1000) }, named(words.topUp), {
    made: Date.now() - 40 * 24 * 3600_000,
    stage: 'done',
    paid: [{ from: 'outside', yuan: 100_000 }],
  })

/**
 * The order of the keys matters as well: POINT_LOG uses a key's position as the last digit of its
 * row ids.
 */
const classes = { spent: '1', returned: '3', received: '3' }
const pointsPerPage = 10

export const wallet: Answers<WalletCommands & PointsCommands & CouponCommands> = {
  BALCNE_LOG: forMembers((_, member, { language }) => ({
    success: 1,
    data: moneyMoved(member, 'balance').map(moved => ({
      class_type: classes[moved.kind],
      class_type_str: labelOf(moved, sayIn(language)),
      add_time_fmt: momentOf(moved.at),
      symbol: moved.sum < 0 ? '-' : '+',
      currency: 'CNY',
      money: (Math.abs(moved.sum) / 100).toFixed(2),
    })),
  })),
  RECHARGE_LIST: (_, { language }) => ({
    succeed: 1,
    data: sums.map((sum, place) => planFor(sum, place, sayIn(language))),
  }),
  RECHARGE_ORDER_SUBMIT: forMembers(({ balance_recharge_id }, member, { language }) => {
    // An id of '1' gives 500. An id outside the list or one that is not a number gives undefined
    // and is refused.
    const sum = sums[Number(balance_recharge_id) - 1]
    if (!sum) return refuse(sayIn(language)(words.noPlan))
    // The order is only created here, and the client gets its id and the sum in whole CNY.
    return { succeed: 1, data: { order_id: orderTopUp(member, sum).id, money: sum } }
  }),
  CONVERION_BALANCE_RECHARGE_CARD: forMembers(({ card_secret }, member, { language }) => {
    // A valid code is marked as used by this call, so nothing after it may refuse. GIFT-300-AB12
    // gives 300.
    const amount = useGiftCard(member, card_secret)
    if (typeof amount === 'string') return refuse(sayIn(language)(words[amount]))
    // Unlike a top-up there is nothing to pay, so the money reaches the balance straight away.
    give(member, { money: inBalance(amount) }, named(words.giftCard))
    return { succeed: 1 }
  }),

  POINT_LOG: forMembers(({ type, last_id }, member, { language }) => {
    const say = sayIn(language)
    // Runs before the rows are collected, so points earned by tasks appear in the same answer.
    rewardTasks(member)
    // Type '2' keeps all rows, '1' the incoming ones and any other value the spent ones. The row
    // id joins order id and kind, which is unique because an order has at most one row of each
    // kind. Commas are removed from the name because a comma separates it from the order number.
    const rows = pointsMoved(member)
      .filter(({ sum }) => type === '2' || sum > 0 === (type === '1'))
      .map(moved => ({
        points_serial_id: `${moved.order.id}${Object.keys(classes).indexOf(moved.kind)}`,
        message: `${nameOf(moved.order, say).replaceAll(',', '')},${moved.order.sn}`,
        created_at: momentOf(moved.at),
        io_points: moved.sum,
      }))
    // An unknown or empty last_id gives -1 + 1 = 0 and so the first page. If the last row seen was
    // at place 9, the next page starts at 10.
    const from = rows.findIndex(({ points_serial_id }) => points_serial_id === last_id) + 1
    return { success: 1, data: rows.slice(from, from + pointsPerPage) }
  }),
  GET_TASK_LIST: forMembers((_, member, { language }) => ({ succeed: 1, data: tasksOf(member, sayIn(language)) })),

  BIND_COUPON: forMembers(({ coupon_no }, member, { language }) => {
    const say = sayIn(language)
    // Spaces around the code and lower case are accepted, so " golf50 " gives 50. The amounts run
    // in tens from 10 to 190.
    const amount = useCouponCode(member, coupon_no)
    if (typeof amount === 'string') return refuse(say(words[amount]))
    giveCoupon(member, cashCoupon(amount))
    return { succeed: 1, reason: say(words.bound) }
  }),
}
