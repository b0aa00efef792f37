import { proxyRefs, ref, shallowRef } from 'vue'
import { $t } from '@/locales'
import { askMemberFinance, type MemberFinance } from '@/service/finance'
import { succeeded } from '@/service/requests'
import { token } from '@/service/session'
import type { OfferedPlan } from './order-plan'
import { askGolfOrder } from '../order/service'

/** What can be ordered, and what the member holds. Guests hold nothing. */
export interface Offer {
  offered: OfferedPlan
  finance?: MemberFinance
}

const askFinance = async () => {
  const answer = await askMemberFinance('0')
  return succeeded(answer) ? answer.data : undefined
}

export const useOffer = (combo_id: string) => {
  const offer = shallowRef<Offer>()
  const fault = ref<string>()
  let asker: string

  /** What is there stays until something better comes. */
  const load = async () => {
    const asking = (asker = token.get())
    fault.value = undefined
    const answers = await Promise.all([askGolfOrder('COURSE_COMBO_DETAIL', { combo_id }), askFinance()]).catch(
      () => undefined,
    )
    if (asking !== token.get()) return
    const [plan, finance] = answers ?? []
    if (plan?.data.data) offer.value = { offered: plan.data, finance }
    else fault.value = plan?.reason || $t('noNetwork')
  }

  /** A price holds for the member who asked. What they hold changes on other pages. */
  const show = async () => {
    if (!offer.value || asker !== token.get()) return load()
    const finance = await askFinance().catch(() => undefined)
    if (finance) offer.value = { ...offer.value, finance }
  }
  return proxyRefs({ offer, fault, load, show })
}
