import { $t } from '@/locales'
import { amountText, readAmount } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import type { MemberLevel } from '../account/service'

/** The progress to the next level. Undefined at the highest level. */
export const toNextLevel = ({ member_level_growth_score: has, upgrade_to }: MemberLevel) => {
  if (!upgrade_to) return
  const missing = amountText(upgrade_to.level_growth_diff)
  const needs = readAmount(upgrade_to.level_growth_score) || 0
  return {
    share: needs ? Math.min(1, (readAmount(has) || 0) / needs) : 0,
    figures: needs ? `${amountText(has)}/${amountText(needs)}` : '',
    text: phrase($t('also', missing), missing, $t('growthValueCanBeUpgraded', missing), upgrade_to.level_name),
  }
}
