import { shallowRef } from 'vue'
import { askMemberFinance } from '@/service/finance'

/** The rules for the points that a round earns, as rich text; empty until they are there. */
export const usePointsRule = () => {
  const pointsRule = shallowRef('')
  const renew = async () => {
    const answer = await askMemberFinance('0').catch(() => undefined)
    pointsRule.value = answer?.data?.points_rule ?? pointsRule.value
  }
  return { pointsRule, renew }
}
