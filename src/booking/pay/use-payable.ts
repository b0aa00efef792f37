import { ref, shallowRef } from 'vue'
import { goBack, switchTab, usePage } from '@/phone/pages'
import { askMemberFinance, type MemberFinance } from '@/service/finance'
import { requireServiceAnswer, succeeded } from '@/service/requests'
import { token } from '@/service/session'
import { appPages } from '../app-pages'
import { withTimeout } from './with-timeout'
import { openPayments } from './open-payments'
import type { PayPage, PaymentStatus } from './pay-page'
import { wait, retryDelays } from './retry-delays'
import { paymentOf } from './payer'
import { askSurcharges, type Surcharges } from './surcharges'

export type AnyPayPage = PayPage<object, unknown>

/** What the service says of the order, of what the member holds, and of what some methods cost on top. */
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
  /** An order can be paid without wallets, too. */
  const askWallets = async () =>
    page.wallets.length ? withTimeout(askMemberFinance('1').then(requireServiceAnswer), 10_000) : undefined

  const ask = async (isLatest: () => boolean): Promise<PaymentStatus> => {
    const asker = token.get()
    if (loadedFor !== asker) forget()
    loadedFor = asker
    const others = Promise.all([askWallets(), askSurcharges()])
    const found = await page.load(query)
    // The wallets stand above the methods: they come with the order, so that nothing moves below a finger.
    if (!order.value && succeeded(found)) await withTimeout(others, 1000)
    if (token.get() !== asker) throw new Error('Somebody else is signed in now')
    if (!isLatest()) return latest!
    refusal.value = succeeded(found) ? undefined : found.reason
    if (!succeeded(found)) {
      forget()
      throw new Error(found.reason)
    }
    const paymentStatus = page.paymentStatus(found.data)
    // An order that is paid stays as it was, for the last moment that the page shows.
    if (paymentStatus !== 'due' && order.value) return paymentStatus
    order.value = found.data
    const [held, charges] = await others
    if (!isLatest()) return latest!
    if (held) finance.value = succeeded(held) ? held.data : undefined
    surcharges.value = charges ?? surcharges.value
    return paymentStatus
  }
  /** Silence leaves what is there. A refusal clears it, and so does another member. Who asked before somebody else gets their answer. */
  const renew = () => {
    const asking: Promise<PaymentStatus> = ask(() => latest === asking)
    latest = asking
    return asking
  }
  return { order, finance, surcharges, refusal, forget, renew }
}

/** The order that a pay page is for, until it is paid: here, at the bank, or on another phone. */
export const usePayable = (page: AnyPayPage) => {
  const { query, onShow, onBack, isOnTop } = usePage()
  const records = useRecords(page, query)
  const failed = ref(false)
  /** Set while a payment runs: then that tells how the order stands. */
  const paying = ref(false)
  /** Somebody has tried to pay it from here. */
  const tried = ref(false)
  /** The page has shown it as due, and the page above has told how it stands since. */
  const seen = { due: false, result: false }

  const leave = () => (page.back === 'orderList' ? switchTab(appPages.myOrders) : goBack())
  onBack(() => page.back === 'orderList' && leave())

  /** Opens the page that says how the order stands. */
  const showResult = () => {
    seen.result = true
    page.showResult(records.order.value)
  }

  const follow = (paymentStatus: PaymentStatus) => {
    if (paymentStatus === 'due') seen.due = true
    else if (seen.result || (seen.due && !tried.value && paymentStatus !== 'cancelled')) leave()
    else showResult()
  }

  /** Money from the page of a bank can come a moment after that was closed. */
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
