import { shallowRef } from 'vue'
import { askMember } from '@/member/service'

/** The rules for the points that a round earns, as rich text; empty until they are there. */
export const usePointsRule = () => {
  const pointsRule = shallowRef('')
  const renew = async () => {
    const answer = await askMember('MEMBER_FINANCE_INFO', { type: '0' }).catch(() => undefined)
    pointsRule.value = answer?.data?.points_rule ?? pointsRule.value
  }
  return { pointsRule, renew }
}
