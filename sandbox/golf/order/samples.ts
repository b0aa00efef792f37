import { addDays, today } from '@/service/days'
import { hundredths } from '@/service/money'
import { customerOf } from '../../customer'
import { courseOf } from '../courses'
import type { Pay } from '../offers'
import { plansOn } from '../plans'
import { convert } from '../../money'
import { bookGolf, type Group } from './booking'
import { quote } from './quote'
import type { Paid, Stage } from '../../booking/order'

const hour = 3600_000

interface Sample {
  /** "member-1" by default. */
  member?: string
  course: number
  /** Days until the round. */
  in: number
  /** Days since the order. */
  made: number
  pay: Pay
  stage: Stage
  names: string[]
  remarks?: string[]
  /** Hours left to pay. */
  payWithin?: number
}

const samples: Sample[] = [
  {
    course: 1,
    in: 9,
    made: 2,
    pay: 'ahead',
    stage: 'ready',
    names: ['林晓', 'Ann Weaver', 'Tomás Ruiz'],
    remarks: ['Two left-handed sets, please'],
  },
  { course: 1, in: 16, made: 0.2, pay: 'ahead', stage: 'unpaid', names: ['林晓', '陈波'], payWithin: 20 },
  { course: 6, in: 21, made: 0.1, pay: 'fee', stage: 'unpaid', names: ['Lin Xiao', 'Chen Bo'], payWithin: 0.4 },
  {
    course: 12,
    in: 23,
    made: 1,
    pay: 'deposit',
    stage: 'received',
    names: ['林晓', 'Noa'],
    remarks: ['Early start if possible', 'A caddie who speaks English'],
  },
  { course: 7, in: 30, made: 6, pay: 'partly', stage: 'travelling', names: ['林晓', 'Grace', 'Emil', 'Yuki'] },
  { course: 12, in: 13, made: 4, pay: 'ahead', stage: 'refundable', names: ['林晓'] },
  { course: 7, in: 5, made: 9, pay: 'atCourse', stage: 'cancelled', names: ['林晓', '陈波'] },
  { course: 1, in: -20, made: 31, pay: 'ahead', stage: 'done', names: ['林晓', '陈波', 'Ann Weaver'] },
  { course: 7, in: -64, made: 80, pay: 'deposit', stage: 'done', names: ['林晓'] },
  { member: 'member-2', course: 1, in: 11, made: 3, pay: 'ahead', stage: 'ready', names: ['陈波', '林晓'] },
  {
    member: 'member-2',
    course: 6,
    in: 19,
    made: 5,
    pay: 'fee',
    stage: 'ready',
    names: ['Chen Bo', 'Li Wei', 'Zhou Min'],
  },
]

const findPlan = ({ course, in: ahead, pay }: Sample) =>
  plansOn(courseOf(course)!, addDays(today(), ahead)).find(
    ({ offer }) => offer.pay === pay && offer.cancel !== 'REFUSE_CANCEL',
  )!

/** Some rounds were played at the card price. */
const cardOf = ({ member, stage }: Sample) =>
  member ? ('entitlement' as const) : stage === 'done' ? ('value' as const) : undefined

const createOrder = (sample: Sample) => {
  const { member = 'member-1', stage, names, remarks = [], payWithin = 0 } = sample
  const customer = customerOf({ token: member, currency: 'CNY', language: '4', method: 'POST', header: {}, path: '' })
  const plan = findPlan(sample)
  const groups: Group[] = [
    { time: plan.offer.pay === 'fee' ? `West-${plan.offer.from}` : plan.offer.from, players: names.length, names },
  ]
  const quoted = quote(plan, customer, { players: names.length, usePoints: false, chosen: [], card: cardOf(sample) })
  const wasAccepted = stage !== 'unpaid' && stage !== 'cancelled'
  const yuan = hundredths(convert(quoted.online / 100, quoted.currency, 'CNY'))
  const paid: Paid[] =
    wasAccepted && yuan
      ? [{ from: customer.member!.finance.qlm.qmx_balance && quoted.currency === 'CNY' ? 'card' : 'outside', yuan }]
      : []
  const made = Date.now() - sample.made * 24 * hour
  bookGolf(customer, {
    plan,
    quote: quoted,
    groups,
    remarks,
    made,
    stage,
    paid,
    spent: { points: 0 },
    contact: { name: names[0]!, phone: customer.member!.account.phone },
    confirmed: wasAccepted ? made + (stage === 'received' ? 200 * hour : 0) : undefined,
    ...(payWithin && { payUntil: Date.now() + payWithin * hour }),
    ...(stage === 'refundable' && { owed: paid }),
  })
}

export const makeGolfSamples = () => samples.forEach(createOrder)
