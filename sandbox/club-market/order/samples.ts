/*
 * Keeps three ready-made club orders: one unpaid, one with only its deposit paid and one
 * refundable. Each takes the first fitting offer in China and splits its price with the same
 * partsOf as a real purchase.
 */
import { payModes } from '@/club-market/service'
import { sampleOrder, type Sample } from '../../booking/listed'
import { keepOrder } from '../../booking/order'
import { memberships, offerOf } from '../memberships'
import { clubOrderAnswers } from './row'
import type { ClubBooking } from './stock'
import { partsOf } from './place-order'

/** An offer in China with this pay mode. */
const offerPaid = (mode: number) =>
  memberships
    .filter(({ club, kind }) => club.country.code === 'CN' && kind.minQuantity === 1)
    .flatMap(({ plans }) => plans)
    .filter(({ payMode, stock }) => payMode === mode && stock > 1)
    .map(({ id }) => offerOf(id)!)[0]!

const keepSample = (mode: number, sample: Pick<Sample, 'stage' | 'made' | 'member'>) => {
  const offer = offerPaid(mode)
  const { total, first, balance } = partsOf(offer.plan, 1)
  const order = sampleOrder({ ...sample, vertical: 'club', in: 14, days: 1, price: first / 100, total: total / 100 })
  const { user, account } = order.member
  // The club's fields are laid over the order from sampleOrder. A balance is set only for a
  // received order, and 0 becomes undefined as in takePurchase.
  keepOrder<ClubBooking>({
    ...order,
    balance: sample.stage === 'received' ? balance / 100 || undefined : undefined,
    answers: clubOrderAnswers,
    offer,
    quantity: 1,
    contact: { name: user.real_name || user.nick_name || '', phone: account.phone, email: account.email },
  })
}

export const makeClubSamples = () => {
  // The first and the third sample use the same offer, but only the first reduces its stock, as
  // refundable orders don't count.
  keepSample(1, { stage: 'unpaid', made: 30 })
  keepSample(payModes.deposit, { stage: 'received', made: 300, member: 2 })
  keepSample(1, { stage: 'refundable', made: 500, member: 2 })
}
