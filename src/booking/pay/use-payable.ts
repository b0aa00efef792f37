import { ref, shallowRef } from 'vue'
import { goBack, switchTab, usePage } from '@/phone/pages'
import { askMemberFinance, type MemberFinance } from '@/service/finance'
import { succeeded } from '@/service/requests'
import { token } from '@/service/session'
import { $errorCodeTips } from '@/service/tips'
import { places } from '../places'
import type { PayPage, Standing } from './pay-page'
import { askSurcharges, type Surcharges } from './surcharges'

export type AnyPayPage = PayPage<object, unknown>

class Refused extends Error {}

/** What the service says of the order, of what the member holds, and of what some methods cost on top. */
const useRecords = (page: AnyPayPage, query: object) => {
  const order = shallowRef<unknown>()
  const finance = shallowRef<MemberFinance>()
  const surcharges = shallowRef<Surcharges>()
  const refusal = ref<string>()
  let loadedFor: string | undefined

  const forget = () => {
    order.value = finance.value = undefined
  }

  /** Silence leaves what is there. A refusal clears it, and so does another member. */
  const renew = async (): Promise<Standing> => {
    const asker = token.get()
    if (loadedFor !== asker) forget()
    loadedFor = asker
    const [found, held, charges] = await Promise.all([
      page.load(query),
      page.wallets.length ? askMemberFinance('1') : undefined,
      askSurcharges(),
    ])
    if (token.get() !== asker) throw new Error('Somebody else is signed in now')
    const refused = [found, held].find(answer => answer && !succeeded(answer))
    refusal.value = refused?.reason
    if (refused) {
      forget()
      throw new Refused(refused.reason)
    }
    const standing = page.standing(found.data)
    // An order that is paid stays as it was, for the last moment that the page shows.
    if (standing !== 'due' && order.value) return standing
    order.value = found.data
    finance.value = held?.data
    surcharges.value = charges ?? surcharges.value
    return standing
  }
  return { order, finance, surcharges, refusal, renew }
}

const overdue = 30607

/** The order that a pay page is for, until it is paid: here, at the bank, or on another phone. */
export const usePayable = (page: AnyPayPage) => {
  const { query, onShow, onBack } = usePage()
  const records = useRecords(page, query)
  const failed = ref(false)
  /** Set while a payment runs: then that tells how the order stands. */
  const paying = ref(false)
  /** Somebody has tried to pay it from here. */
  const tried = ref(false)
  let done = false

  const leave = () => (page.back === 'orderList' ? switchTab(places.myOrders) : goBack())
  onBack(() => page.back === 'orderList' && leave())

  const showResult = () => {
    done = true
    page.showResult(records.order.value)
  }

  /** Where the order is no longer due, the page is over. */
  const follow = (standing: Standing) => {
    if (standing === 'cancelled') return $errorCodeTips(overdue)
    if (standing !== 'due') return tried.value ? showResult() : leave()
  }

  const load = async () => {
    failed.value = false
    const standing = await records.renew().catch(() => undefined)
    if (paying.value) return
    if (standing) follow(standing)
    else failed.value = !records.order.value
  }
  onShow(() => {
    if (done) leave()
    else if (!paying.value) void load()
  })

  return { ...records, failed, paying, tried, load, follow, showResult }
}
