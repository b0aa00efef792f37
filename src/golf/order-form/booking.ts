import { ref } from 'vue'
import { checkoutPages } from '@/checkout/pages'
import { tellRefusal, triesAgain } from '@/booking/pay/refusal'
import { $t } from '@/locales'
import { memberPages } from '@/member/pages'
import { tellLate } from '@/booking/order/late-news'
import { askModal, showToast } from '@/phone/notices'
import { openPage, redirectTo, usePage } from '@/phone/pages'
import { isSessionOver } from '@/service/session'
import { useSubmit } from '@/ui/submit'
import { rememberContact } from './contact'
import { asMember } from '../member-gate'
import { entriesOf, type NewOrder } from './new-order'
import { faultIn, type OrderFault } from './order-check'
import { createDesk, type Booked } from './order-desk'
import { cardCovers } from './order-methods'
import type { OrderEntries } from './order-request'

interface Reports {
  /** Something is missing. */
  fault: (fault: OrderFault) => void
  /** The service sees the order in another way than the form does. */
  refused: () => void
}

type Refused = Extract<Booked, { refusal: unknown }>

const openNext = ({ kind, id: order_id }: Extract<Booked, { id: string }>, { money, teeTimes }: NewOrder) => {
  if (kind === 'due')
    return openPage(checkoutPages.golfPay, {
      order_id,
      playTeeTime: Array.isArray(teeTimes) || !teeTimes ? undefined : teeTimes.playTeeTime,
    })
  // Nothing was bought with money, and nothing taken off: then there is no amount to tell.
  if (kind === 'free' && !money.less.coupon && !money.less.points)
    return redirectTo(checkoutPages.golfBooked, { order_id })
  redirectTo(checkoutPages.golfPaid, {
    order_id,
    order_type: 'golf',
    total_amount: money.online,
    currency: money.onlineCode,
  })
}

/** Says why there is no order, or why it is not paid yet. A wrong password can be typed again. */
const explain = async ({ kind, refusal }: Refused, askPassword: () => void) => {
  if (refusal?.wrongPassword) return (await triesAgain(refusal.reason)) && askPassword()
  if (kind === 'unpaid' || isSessionOver()) return tellRefusal(refusal)
  return askModal({ title: $t('warnTips'), content: refusal?.reason || $t('systemError'), cancel: false })
}

/** From the tap on the button to the page that says what became of it. */
export const useBooking = (order: NewOrder, { fault, refused }: Reports) => {
  const { isOnTop } = usePage()
  /** What has to be answered before it goes on. */
  const asking = ref<'password' | 'shortBalance'>()
  const desk = createDesk()
  let cardPassword = ''
  let check_type: OrderEntries['check_type'] = '1'

  const goOn = (booked: Booked) => {
    if (booked.kind === 'unknown') return showToast($t('noNetwork'))
    if ('id' in booked) return openNext(booked, order)
    if (booked.kind === 'reminded') check_type = ''
    if (booked.kind === 'refused') refused()
    void explain(booked, () => {
      asking.value = 'password'
    })
  }
  const submit = useSubmit(async () => {
    const entries = { ...entriesOf(order), check_type, cardPassword }
    cardPassword = ''
    const booked = await desk(order.plan, entries, order.money, order.finance?.qlm.qmx_balance ?? 0)
    if (isOnTop()) goOn(booked)
    else if ('id' in booked) tellLate('hasBeenSubmitteds')
  })

  const start = () => {
    const found = faultIn(order.plan, order.teeTimes, order.contact)
    if (found) return fault(found)
    if (order.method === 'qlm') asking.value = 'password'
    else void submit()
  }
  const book = () => {
    rememberContact(order.contact)
    return asMember(start)
  }

  const enterPassword = (digits: string) => {
    const covered = cardCovers(order.finance?.qlm.qmx_balance ?? 0, order.money.online)
    asking.value = covered ? undefined : 'shortBalance'
    if (!covered) return
    cardPassword = digits
    void submit()
  }
  const settleBalance = (way: 'recharge' | 'continue') => {
    asking.value = undefined
    if (way === 'recharge') return openPage(memberPages.topUp)
    order.method = 'normal'
    return book()
  }
  return { asking, book, enterPassword, settleBalance }
}
