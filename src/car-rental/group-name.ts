import { $t } from '@/locales'
import { phrase } from '@/locales/phrase'
import type { CarFacts } from './rented-car'

/** Whether the very model is promised, as the service says it or in our words; nothing where nobody says. */
export const groupName = ({ group, groupText }: Pick<CarFacts, 'group' | 'groupText'>) => {
  if (groupText) return group === 'similar' ? phrase($t('orWord'), groupText) : groupText
  if (group === 'similar') return $t('orSimilar')
  return group === 'fixed' ? $t('CARRENTAL_SELECTCAR_POPUP_TITLE') : ''
}
