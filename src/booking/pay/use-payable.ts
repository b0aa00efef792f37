import { ref, shallowRef } from 'vue'
import { wait } from '@/phone/idle'
import { goBack, usePage } from '@/phone/pages'
import { askMemberFinance, type MemberFinance } from '@/service/finance'
import { requireServiceAnswer, succeeded } from '@/service/requests'
import { token } from '@/service/session'
import { withTimeout } from '@/service/with-timeout'
import { openOrders } from '../order-tab'
import { openPayments } from './open-payments'
import { orderFault } from './order-fault'
import type { PayPage, PaymentStatus } from './pay-page'
import { retryDelays } from './retry-delays'
import { paymentOf } from './payer'
import { askSurcharges, type Surcharges } from './surcharges'

export type AnyPayPage = PayPage<object, unknown>

/** The records that a pay page loads: the order, the member's wallets and the surcharges. */
const useRecords = (page: AnyPayPage, query: object) => {
  const order = shallowRef<unknown>()
  const finance = shallowRef<MemberFinance>()
  const surcharges = shallowRef<Surcharges>()
  const refusal = ref<string>()
  let loadedFor: string | undefined
  let latest: Promise<PaymentStatus> | undefined

  const forget = () => {
    order.value = finance.value = undefined
  }
  /** Limited in time, as the order can be paid without wallets, too. */
  const askWallets = async () =>
    page.wallets.length ? withTimeout(askMemberFinance('1').then(requireServiceAnswer), 10_000) : undefined

  const ask = async (isLatest: () => boolean): Promise<PaymentStatus> => {
    const asker = token.get()
    if (loadedFor !== asker) forget()
    loadedFor = asker
    const others = Promise.all([askWallets(), askSurcharges(surcharges.value)])
    const found = await page.load(query)
    // Wait a moment for the wallets, as they would push the payment methods down.
    if (!order.value && succeeded(found)) await withTimeout(others, 1000)
    if (token.get() !== asker) throw new Error('Another member has signed in')
    if (!isLatest()) return latest!
    refusal.value = orderFault(page, found)
    if (refusal.value !== undefined) {
      forget()
      throw new Error(refusal.value)
    }
    const paymentStatus = page.paymentStatus(found.data)
    // Keep showing the order as due until the next page opens.
    if (paymentStatus !== 'due' && order.value) return paymentStatus
    order.value = found.data
    const [held, charges] = await others
    if (!isLatest()) return latest!
    if (held) finance.value = succeeded(held) ? held.data : undefined
    surcharges.value = charges
    return paymentStatus
  }
  /**
   * Loads all again. Without an answer, the records stay; a refusal or another member clears them. If called again meanwhile,
   * earlier calls resolve with the latest result.
   */
  const renew = () => {
    const asking: Promise<PaymentStatus> = ask(() => latest === asking)
    latest = asking
    return asking
  }
  return { order, finance, surcharges, refusal, forget, renew }
}

/** The order of a pay page, until it is paid here, at the bank or on another device. */
export const usePayable = (page: AnyPayPage) => {
  const { query, onShow, onBack, isOnTop } = usePage()
  const records = useRecords(page, query)
  const failed = ref(false)
  /** Set during a payment, which then handles the order's payment status itself. */
  const paying = ref(false)
  /** The user has tried to pay on this page. */
  const tried = ref(false)
  /** Whether the order was shown as due, and whether the success page was opened. */
  const seen = { due: false, result: false }

  const leave = () => (page.back === 'orderList' ? openOrders(page.listedIn) : goBack())
  onBack(() => page.back === 'orderList' && leave())

  const showResult = () => {
    seen.result = true
    page.showResult(records.order.value)
  }

  const follow = (paymentStatus: PaymentStatus) => {
    if (paymentStatus === 'due') seen.due = true
    else if (seen.result || (seen.due && !tried.value && paymentStatus !== 'cancelled')) leave()
    else showResult()
  }

  /** A payment on the bank's page can arrive a moment after that page was closed. */
  const lookAgain = async () => {
    for (const delay of retryDelays) {
      const asked = loads
      await wait(delay)
      if (asked !== loads || paying.value || !isOnTop() || !mayArrive()) return
      await load()
    }
  }
  const mayArrive = () =>
    !!records.order.value && openPayments.has(paymentOf(page.bill(records.order.value, page.methods[0]!)))

  let loads = 0
  const load = async () => {
    const mine = ++loads
    failed.value = false
    const paymentStatus = await records.renew().catch(() => undefined)
    if (paying.value || mine !== loads) return
    if (paymentStatus) follow(paymentStatus)
    else failed.value = !records.order.value
  }
  onShow(() => {
    if (paying.value) return
    if (seen.result) records.forget()
    void load().then(lookAgain)
  })

  return { ...records, failed, paying, tried, load, showResult }
}
