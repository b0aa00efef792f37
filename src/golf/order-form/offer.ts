import { computed } from 'vue'
import { askMemberFinance, type MemberFinance } from '@/service/finance'
import { useFormFace } from '@/booking/form/form-face'
import { useRecord } from '@/ui/list/record'
import type { OfferedPlan } from './order-plan'
import { askGolfOrder } from '../order/service'

/** What can be ordered, and what the member holds. Guests hold nothing. */
export interface Offer {
  offered: OfferedPlan
  finance?: MemberFinance
}

/** A price holds for the member who asked. What they hold changes on other pages. */
export const useOffer = (combo_id: string) => {
  const waits = !combo_id
  const plan = useRecord(() => askGolfOrder('COURSE_COMBO_DETAIL', { combo_id }), { lasting: true, waits })
  const finance = useRecord(() => askMemberFinance('0'), { eachShow: true, waits })
  const offer = computed((): Offer | undefined => plan.record && { offered: plan.record, finance: finance.record })
  return { plan, face: useFormFace(plan, finance), offer }
}
