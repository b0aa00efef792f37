import { computed, watch } from 'vue'
import { showFault } from '@/phone/notices'
import { askMemberFinance, type MemberFinance } from '@/service/finance'
import { is } from '@/service/flags'
import { isSignedIn } from '@/service/session'
import { useFormStatus } from '@/booking/form/form-status'
import { useRecord } from '@/ui/list/record'
import type { OfferedPlan } from './order-plan'
import { askGolfOrder } from '../order/service'

export const holdsCard = ({ qlm, qlm_entitlement_card }: MemberFinance) =>
  is(qlm.qmx_status, 1) || is(qlm_entitlement_card.card_status, 1)

/** A plan, and the member's cards, coupons and points. Guests have none. */
export interface Offer {
  offered: OfferedPlan
  finance?: MemberFinance
}

/** Reloads the member's finance on each show, as it can change on other pages. */
export const useOffer = (combo_id: string) => {
  const manual = !combo_id
  const plan = useRecord(() => askGolfOrder('COURSE_COMBO_DETAIL', { combo_id }), { manual })
  const finance = useRecord(() => askMemberFinance('0'), { reloadOnShow: true, manual })
  // Reload the prices when the member has bought a card.
  watch(
    () => finance.record && holdsCard(finance.record),
    (holds, before) => {
      if (holds && before === false) void plan.load()
    },
  )
  // Without the member's cards, the form shows the regular price, so say why they are missing.
  watch(
    () => finance.status === 'failed' && finance.fault,
    reason => {
      if (reason && isSignedIn()) showFault(reason)
    },
  )
  const offer = computed((): Offer | undefined => plan.record && { offered: plan.record, finance: finance.record })
  return { plan, status: useFormStatus(plan, finance), offer }
}
