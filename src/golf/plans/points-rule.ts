import { computed } from 'vue'
import { askMemberFinance } from '@/service/finance'
import { useRecord } from '@/ui/list/record'

/** The rules for the points that a round earns, as rich text; empty until loaded. */
export const usePointsRule = (options?: { reloadOnShow: boolean }) => {
  const finance = useRecord(() => askMemberFinance('0'), options)
  return computed(() => finance.record?.points_rule ?? '')
}
