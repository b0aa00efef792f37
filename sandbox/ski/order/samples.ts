/*
 * Fills the sandbox with ski orders in several stages, so that the order pages have something to
 * show. keepSample picks a resort and ticket, has sampleOrder build the general part, then adds
 * the ski fields and keeps the result.
 */
import { addDays, today } from '@/service/days'
import { sampleOrder, type Sample } from '../../booking/listed'
import { keepOrder } from '../../booking/order'
import { resorts } from '../resorts'
import { isInSeason } from '../season'
import { ticketOn } from '../tickets'
import type { SkiBooking } from './booking'
import { skiOrderAnswers } from './row'

/** Tickets with rental skis, at the first resort in season on that day. */
const keepSample = (count: number, sample: Pick<Sample, 'stage' | 'in' | 'made' | 'member'>) => {
  const day = addDays(today(), sample.in)
  // Without a resort in season the first one is used, so a sample is made in summer too.
  const resort = resorts.find(found => isInSeason(found, day)) ?? resorts[0]!
  const ticket = ticketOn(resort, 1, day)
  const price = Math.round(ticket.price * count * 100) / 100
  const order = sampleOrder({ ...sample, vertical: 'ski', days: 0, at: 9, price })
  // The contact comes from the member who owns the order: the real name, else the nickname, and
  // the phone number without a leading 86.
  const { user, account } = order.member
  keepOrder<SkiBooking>({
    ...order,
    answers: skiOrderAnswers,
    cancelTerms: ticket.kind.cancel,
    ticket,
    count,
    off: { coupon: 0, points: 0 },
    contact: {
      name: user.real_name || user.nick_name || '',
      phone: account.phone.replace(/^86/, ''),
      email: account.email,
    },
  })
}

export const makeSkiSamples = () => {
  keepSample(2, { stage: 'ready', in: 18, made: 40 })
  keepSample(1, { stage: 'refundable', in: 9, made: 60, member: 2 })
  keepSample(2, { stage: 'unpaid', in: 25, made: 0.05, member: 2 })
  keepSample(1, { stage: 'unpaid', in: 30, made: 0.05 })
}
