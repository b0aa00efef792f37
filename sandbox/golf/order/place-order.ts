/*
 * Decides whether an incoming golf order can be booked, and books it if so. takeGolfOrder finds
 * the plan, reads the groups and the wish from the request, prices them with quote and then runs
 * the fault checks. A check returns a key of reasons or undefined, and the first key found ends
 * the attempt. The member's coupon and points are left alone until createOrder, which runs after
 * the last check.
 */
import type { OrderRequest } from '@/golf/order-form/submit/order-request'
import type { OrderTaken } from '@/golf/order/service'
import { hundredths } from '@/service/money'
import { checkPayPassword } from '../../booking/pay-password'
import type { Arrived } from '../../commands'
import type { Customer } from '../../customer'
import { planOf, type DayPlan } from '../plans'
import { bookGolf, countPlayers, isGolf, startOf, type Group } from './booking'
import { quote, type GolfWish, type Quote } from './quote'
import { maxPlayers, pointsFor } from './terms'
import { accept, ordersOf } from '../../booking/lifecycle'
import { heldBy, spend } from '../../booking/wallets'
import { reasons } from '../../booking/words'

type Request = Arrived<OrderRequest>
type Reason = keyof typeof reasons

/**
 * A text name gets a space for its first '~#~'. An object without a name falls back to its pinyin
 * parts, and trim turns two empty parts into '', which faultOfGroups counts as no name.
 */
const nameOf = (name: string | { name: string; firstPinyin: string; lastPinyin: string }) =>
  typeof name === 'string' ? name.replace('~#~', ' ') : name.name || `${name.firstPinyin} ${name.lastPinyin}`.trim()

/**
 * Wrapping player_list and flattening it lets one group and a list of groups take the same path. A
 * player_num that isn't a number becomes NaN, which fails the range check in faultOfGroups.
 */
const groupsIn = ({ player_list }: Request): Group[] =>
  [player_list].flat().map(({ play_time, player_num, player_names, player_pinyins }) => ({
    time: play_time,
    players: Number(player_num),
    names: (player_pinyins ?? player_names ?? []).map(nameOf),
  }))

const cards = { QLM_GIFT_CARD: 'value', QLM_ENTITLEMENT_CARD: 'entitlement' } as const

/**
 * An unknown coupon_no leaves coupon undefined, so quote gives no coupon discount and faultOfPrice
 * refuses the order. The customer must have a member here.
 */
const wishIn = (
  { points, coupon_no, surcharge, qlm_category }: Request,
  players: number,
  { member }: Customer,
): GolfWish => ({
  players,
  card: cards[qlm_category as keyof typeof cards],
  coupon: member!.finance.coupon_list.find(({ serial_num }) => serial_num === coupon_no),
  usePoints: Number(points) > 0,
  chosen: (surcharge ?? []).map(Number),
})

/**
 * Takes the clock time out of a label, so 'West-07:30' is compared as '07:30'. Comparing as text
 * works while from and to have the same two-digit form. A label without a time gives '', which
 * sorts before any real start. For group plans the end of the range isn't checked.
 */
const isOffered = ({ offer: { from, to = from } }: DayPlan, time: string, inGroups: boolean) => {
  const [start = ''] = /\d\d:\d\d/.exec(time) ?? []
  return start >= from && (inGroups || start <= to)
}

const faultOfGroups = (plan: DayPlan, groups: Group[]): Reason | undefined => {
  if (!groups.every(({ players, names }) => players >= 1 && players <= maxPlayers && names.length <= players))
    return 'players'
  // One name among all groups is enough. This also refuses an empty list of groups, which passes
  // the check with every above.
  if (!groups.some(({ names }) => names.some(Boolean))) return 'players'
  if (!groups.every(({ time }) => isOffered(plan, time, plan.offer.pay === 'fee'))) return 'noTeeTime'
  if (groups.some(({ time }) => startOf(plan, time) < Date.now())) return 'tooLate'
}

const faultOfPrice = (
  request: Request,
  wish: GolfWish,
  plan: DayPlan,
  customer: Customer,
  { off, withoutExtras, extras, currency }: Quote,
): Reason | undefined => {
  const { points } = pointsFor(plan, customer)
  const isMisused = wish.coupon?.type === 1 && wish.coupon.currency_code !== currency
  if (request.coupon_no && (!off.coupon || isMisused)) return 'coupon'
  // Points are all or nothing. A member with 3400 points is offered 3000 on a plan that takes
  // points, so a request for 2000 is refused.
  if (wish.usePoints && (Number(request.points) !== points || !off.points)) return 'points'
  if (wish.card && !off.card) return 'noCard'
  if (wish.card && hundredths(request.qlm_discount_money) !== withoutExtras) return 'price'
  // Both directions matter: required extras must be among the chosen ids, and a duplicate id or
  // one that quote dropped makes the counts differ.
  if (!extras.every(({ id }) => wish.chosen.includes(id)) || wish.chosen.length !== extras.length) return 'price'
}

/** The stored-value card also pays the order, so its password and balance are checked. */
const faultOfCard = ({ gift_card_pwd = '' }: Request, { member }: Customer, { online }: Quote): Reason | undefined => {
  const password = checkPayPassword(member!, gift_card_pwd)
  if (password !== 'right') return password === 'wrong' ? 'wrongPassword' : 'locked'
  if (heldBy(member!).card < online) return 'cardBalance'
}

/**
 * Unpaid, refundable, cancelled and finished rounds don't count. The days are compared by their
 * time value because two Date objects are never equal by themselves.
 */
const hasRoundOn = ({ member }: Customer, { day }: DayPlan) =>
  ordersOf(member!).some(
    order =>
      isGolf(order) &&
      order.plan.day.getTime() === day.getTime() &&
      ['received', 'ready', 'travelling'].includes(order.stage),
  )

const createOrder = (
  request: Request,
  customer: Customer,
  plan: DayPlan,
  groups: Group[],
  wish: GolfWish,
  quoted: Quote,
) => {
  const spent = { coupon: wish.coupon, points: wish.usePoints ? Number(request.points) : 0 }
  const order = bookGolf(customer, {
    plan,
    quote: quoted,
    groups,
    spent,
    contact: { name: request.linkMan || (request.pinyin ?? []).join(' '), phone: request.contactTel },
    remarks: request.comments ? [request.comments] : [],
  })
  // Runs after bookGolf, so a booking that throws costs the member neither coupon nor points.
  spend(customer.member!, spent)
  // With nothing due online, as for a plan paid at the course without extras, there is no payment
  // to wait for.
  if (!quoted.online) accept(order, [])
  return order
}

/** Accepts a golf order, or refuses it with a reason. */
export const takeGolfOrder = (request: Request, customer: Customer): OrderTaken => {
  const refuse = (reason: Reason, status: OrderTaken['status'] = ''): OrderTaken => ({
    succeed: 0,
    status,
    reason: customer.say(reasons[reason]),
  })
  const plan = planOf(request.combo_id)
  // A plan that wasn't found and a closed one both end as 'noPlan'.
  if (plan?.state !== 'open') return refuse(plan?.state === 'soldOut' ? 'soldOut' : 'noPlan')
  if (!request.contactTel) return refuse('contact')
  const groups = groupsIn(request)
  const wish = wishIn(request, countPlayers(groups), customer)
  const quoted = quote(plan, customer, wish)
  // The order of the checks counts: ?? stops at the first reason, so the password is checked only
  // once groups and prices are in order, and only for the stored-value card.
  const fault =
    faultOfGroups(plan, groups) ??
    faultOfPrice(request, wish, plan, customer, quoted) ??
    (wish.card === 'value' ? faultOfCard(request, customer, quoted) : undefined)
  if (fault) return refuse(fault, fault === 'wrongPassword' ? 'gift_card_pwd_error' : '')
  // Comes last, so the reminder appears only for an order that could be booked. The same request
  // without check_type '1' goes through.
  if (request.check_type === '1' && hasRoundOn(customer, plan)) return refuse('sameDay', 'need_remind')
  return { succeed: 1, ordersId: createOrder(request, customer, plan, groups, wish, quoted).id }
}
