import { ref, shallowRef } from 'vue'
import { askMemberFinance, type MemberFinance } from '@/service/finance'
import { ordersPages } from '@/orders/pages'
import { goBack, switchTab, usePage } from '@/phone/pages'
import { succeeded } from '@/service/requests'
import { $errorCodeTips } from '@/service/tips'
import type { Bill, PayPage } from '@/booking/pay/pay-page'
import { payPages } from './pay-pages'

type AnyPage = PayPage<object, unknown>

/** What the service says of the order, and of what the member holds. */
const useRecords = (page: AnyPage, query: object) => {
  const order = shallowRef<unknown>()
  const finance = shallowRef<MemberFinance>()
  const refusal = ref<string>()

  const askFinance = async () => {
    const answer = await askMemberFinance('1')
    refusal.value = answer.reason
    return succeeded(answer) ? answer.data : undefined
  }

  /** Tells whether the order is paid. If so, the page stays as it is, for the last moment that it shows. */
  const renew = async () => {
    const [found, held] = await Promise.all([page.load(query), page.wallets.length ? askFinance() : undefined])
    if (!found || (page.wallets.length && !held)) throw new Error('The service does not tell how the order stands')
    if (page.isPaid(found)) return true
    order.value = found
    finance.value = held
    return false
  }

  return { order, finance, refusal, renew }
}

const overdue = 30607
const isDue = (page: AnyPage, order: unknown) => Number(page.bill(order, page.methods[0]!).due) > 0

/** The order that a pay page is for, until it is paid: here, at the bank, or on another phone. */
export const usePayable = () => {
  const { address, query, onShow, onBack } = usePage()
  const page = payPages[address]!
  const records = useRecords(page, query)
  const failed = ref(false)
  /** Set while a payment runs: then that tells how the order stands. */
  const paying = ref(false)
  let paid = false
  /** What was paid from here, if the order turns out to be paid. */
  let tried: Bill | undefined

  const leave = () => (page.back === 'orderList' ? switchTab(ordersPages.myOrders) : goBack())
  onBack(() => page.back === 'orderList' && leave())

  const succeed = (bill: Bill) => {
    paid = true
    page.succeed(records.order.value, bill)
  }

  const load = async () => {
    failed.value = false
    const isPaid = await records.renew().catch(() => undefined)
    if (paying.value) return
    if (isPaid) return void (tried ? succeed(tried) : leave())
    failed.value = isPaid === undefined
    if (isPaid === false && !isDue(page, records.order.value)) $errorCodeTips(overdue)
  }
  onShow(() => {
    if (paid) leave()
    else if (!paying.value) void load()
  })

  return {
    page,
    ...records,
    failed,
    paying,
    load,
    succeed,
    tries: (bill: Bill) => {
      tried = bill
    },
  }
}
