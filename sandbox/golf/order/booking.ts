/*
 * Turns a quoted plan and its groups of players into an order in the store that all kinds of
 * orders share. The golf fields are kept next to the common ones, and the answers are functions
 * through which shared code gets golf texts and rows. Code that finds an order there has to check
 * it with isGolf before it reads the plan or the groups.
 */
import { hundredths } from '@/service/money'
import type { Customer } from '../../customer'
import { convert } from '../../money'
import type { DayPlan } from '../plans'
import type { Quote } from './quote'
import { termsIn } from './terms'
import { dueOnline, keepOrder, type Order } from '../../booking/order'
import { golfRow, golfTrip, reservationId } from './record'

export interface Group {
  time: string
  players: number
  /** Some may be empty. */
  names: string[]
}

export interface GolfBooking extends Order {
  plan: DayPlan
  quote: Quote
  groups: Group[]
  contact: { name: string; phone: string }
  remarks: string[]
}

export const isGolf = (order: Order | undefined): order is GolfBooking => order?.vertical === 'golf'

const minute = 60_000
const day = 24 * 60 * minute

/** The start of a tee time such as "07:00-07:30", "06:24" or "West-16:10". */
export const startOf = ({ day: date }: DayPlan, time: string) => {
  // Takes the first time in the text, whatever stands before it: "West-16:10" gives 16 and 10.
  // Without a time the result is NaN.
  const [, hour, minutes] = /(\d\d):(\d\d)/.exec(time) ?? []
  // Sets the hours on a copy, so the plan's day stays as it is.
  return new Date(date).setHours(Number(hour), Number(minutes))
}

export const countPlayers = (groups: Group[]) => groups.reduce((count, { players }) => count + players, 0)

/** Points earned per player. */
export const rewardOf = (plan: DayPlan, customer: Customer) =>
  plan.offer.pay === 'ahead' ? Math.round(termsIn('CNY', plan, customer).price / 10) : 0

type Entered = Pick<GolfBooking, 'plan' | 'quote' | 'groups' | 'contact' | 'remarks' | 'spent'> &
  Partial<Pick<GolfBooking, 'made' | 'payUntil' | 'stage' | 'paid' | 'confirmed' | 'owed'>>

export const bookGolf = (customer: Customer, { plan, quote, groups, made = Date.now(), ...more }: Entered) => {
  const { offer } = plan
  // The earliest group counts. There must be at least one, as the minimum of nothing is Infinity.
  const begins = Math.min(...groups.map(({ time }) => startOf(plan, time)))
  // A booking fee has to be paid within 30 minutes, anything else within a day, but not later than
  // the start. The quote is in hundredths, so 12345 becomes 123.45. The caller's other fields are
  // spread last, so a given payUntil replaces the one worked out here.
  return keepOrder<GolfBooking>({
    member: customer.member!,
    vertical: 'golf',
    made,
    payUntil: Math.min(made + (offer.pay === 'fee' ? 30 * minute : day), begins),
    begins,
    ends: new Date(begins).setHours(23, 59),
    currency: quote.currency,
    total: quote.total / 100,
    price: quote.online / 100,
    cancelTerms: offer.cancel,
    earns: rewardOf(plan, customer) * countPlayers(groups),
    withTravel: offer.services.includes('car'),
    answers: {
      name: (_, say) => say(plan.course.name),
      saved: () => hundredths(convert(quote.off.card / 100, quote.currency, 'CNY')),
      row: (order, say) => golfRow(order as GolfBooking, say),
      trip: (order, say) => golfTrip(order as GolfBooking, say),
      proofs: order => [
        [plan.course.id, quote.withoutExtras / 100],
        [reservationId(order as GolfBooking), dueOnline(order)],
      ],
    },
    plan,
    quote,
    groups,
    ...more,
  })
}
