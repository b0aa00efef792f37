import { ref } from 'vue'
import { openPage } from '@/phone/pages'
import { hundredths, type Amount } from '@/service/money'
import { hasRecord } from '@/service/requests'
import { appPages } from '../app-pages'
import type { PayPage, Reply } from './pay-page'
import { payMethods } from './pay-methods'
import { payOnce, type PaymentResult } from './payer'
import { wantsToRetry } from './refusal'

/** Payment from the prepaid card on an order form. */

interface Questions {
  covers: () => boolean
  /** Called with the password if the card covers the order. */
  entered: (digits: string) => unknown
  /** If it doesn't, the member tops up the card or pays without it. */
  topUp: () => unknown
  leaveOut: () => unknown
}

/** The state of `CardQuestions.vue`. */
export const useCardQuestions = ({ covers, entered, topUp, leaveOut }: Questions) => {
  const asking = ref<'password' | 'shortBalance'>()
  const ask = () => {
    asking.value = 'password'
  }
  const close = () => {
    asking.value = undefined
  }
  return {
    asking,
    ask,
    close,
    askAgain: async (reason?: string) => {
      if (await wantsToRetry(reason)) ask()
    },
    enter: (digits: string) => {
      asking.value = covers() ? undefined : 'shortBalance'
      if (!asking.value) entered(digits)
    },
    settle: (choice: 'recharge' | 'continue') => {
      close()
      if (choice === 'recharge') topUp()
      else leaveOut()
    },
    forget: () => {
      close()
      openPage(appPages.payPassword)
    },
  }
}
export type CardQuestions = ReturnType<typeof useCardQuestions>

type PaidByCard<Order> = Pick<PayPage<{ order_id: string }, Order>, 'load' | 'paymentStatus' | 'bill' | 'send'>

interface Promised {
  /** The prices that the form has shown: the order may cost any of them. */
  sums: Amount[]
  balance: Amount
  password: string
}

const [byCard] = payMethods(9)

/**
 * Pays a new order from the card. Returns undefined if the order has another price than the form, isn't due, or can't be
 * paid in full: it continues on its own pages then.
 */
export const payFromCard = async <Order>(
  order_id: string,
  { load, paymentStatus, bill, send }: PaidByCard<Order>,
  { sums, balance, password }: Promised,
): Promise<PaymentResult | undefined> => {
  const ask = async () => {
    const answer = await load({ order_id })
    if (!hasRecord(answer)) throw new Error(answer.reason)
    return answer.data
  }
  const order = await ask().catch(() => undefined)
  const due = order && paymentStatus(order) === 'due' ? bill(order, byCard!) : undefined
  if (!due || !sums.map(hundredths).includes(hundredths(due.due))) return

  let hasRest = false
  const payAlone: typeof send = async (...payment): Promise<Reply> => {
    const reply = await send(...payment)
    if (!('consume' in reply)) return reply
    hasRest = paymentStatus(await ask()) === 'due'
    return hasRest ? { refused: {} } : { paid: true }
  }
  const outcome = await payOnce({ send: payAlone, paymentStatus: async () => paymentStatus(await ask()) }, due, {
    method: byCard!,
    wallets: { QLM: balance },
    password,
    onForm: true,
  })
  return hasRest ? undefined : outcome
}
