import { ref, shallowRef } from 'vue'
import type { MemberFinance } from '@/member/finance'
import { askMember } from '@/member/service'
import { ordersPages } from '@/orders/pages'
import { goBack, switchTab, usePage } from '@/phone/pages'
import { succeeded } from '@/service/requests'
import type { Bill } from './pay-page'
import { payPages } from './pay-pages'

const askFinance = async () => {
  const answer = await askMember('MEMBER_FINANCE_INFO', { type: '1' })
  return succeeded(answer) ? answer.data : undefined
}

/** The order that a pay page is for, and what the member holds, until the order is paid: here, at the bank, or on another phone. */
export const usePayable = () => {
  const { address, query, onShow, onBack } = usePage()
  const page = payPages[address]!
  const order = shallowRef<unknown>()
  const finance = shallowRef<MemberFinance>()
  const failed = ref(false)
  /** Set while a payment runs: then that tells how the order stands. */
  const paying = ref(false)
  let paid = false
  let atBank: Bill | undefined

  const leave = () => page.back === 'orderList' ? switchTab(ordersPages.myOrders) : goBack()
  onBack(() => page.back === 'orderList' && leave())

  const succeed = (bill: Bill) => {
    paid = true
    page.succeed(order.value, bill)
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

  const load = async () => {
    failed.value = false
    const isPaid = await renew().catch(() => { failed.value = true })
    if (!isPaid || paying.value) return
    if (atBank) succeed(atBank)
    else leave()
  }
  onShow(() => {
    if (paid) leave()
    else if (!paying.value) void load()
  })

  return { page, order, finance, failed, paying, load, renew, succeed, leaveToBank: (bill: Bill) => { atBank = bill } }
}
