import { computed, proxyRefs, ref, shallowRef } from 'vue'
import { $t } from '@/locales'
import { askMemberFinance, type MemberFinance } from '@/service/finance'
import { ownAnswer, succeeded } from '@/service/requests'
import { token } from '@/service/session'
import type { OfferedPlan } from './order-plan'
import { askGolfOrder } from '../order/service'

/** What can be ordered, and what the member holds. Guests hold nothing. */
export interface Offer {
  offered: OfferedPlan
  finance?: MemberFinance
}

export const useOffer = (combo_id: string) => {
  const offered = shallowRef<OfferedPlan>()
  const finance = shallowRef<MemberFinance>()
  const fault = ref<string>()
  let asker = ''

  /** The plan can be ordered without it, too. Silence leaves what is known. */
  const renewFinance = async () => {
    const asking = asker
    const answer = await askMemberFinance('0')
      .then(ownAnswer)
      .catch(() => undefined)
    if (answer && asking === token.get()) finance.value = succeeded(answer) ? answer.data : undefined
  }

  const load = async () => {
    // Guests who sign in go on with what they have filled in; another member begins anew.
    if (asker && asker !== token.get()) offered.value = finance.value = undefined
    const asking = (asker = token.get())
    fault.value = undefined
    void renewFinance()
    const answer = await askGolfOrder('COURSE_COMBO_DETAIL', { combo_id }).catch(() => undefined)
    if (asking !== token.get()) return
    if (answer?.data?.data?.id) offered.value = answer.data
    else fault.value = answer?.reason || $t('noNetwork')
  }

  /** A price holds for the member who asked. What they hold changes on other pages. */
  const show = () => (offered.value && asker === token.get() ? renewFinance() : load())

  const offer = computed((): Offer | undefined => offered.value && { offered: offered.value, finance: finance.value })
  return proxyRefs({ offer, fault, load, show })
}
