import { $t } from '@/locales'
import { phrase } from '@/locales/phrase'
import type { CarFacts } from './found-cars'

/** Whether the model is guaranteed, in the service's words if it sends any. Empty if unknown. */
export const groupName = ({ group, groupText }: Pick<CarFacts, 'group' | 'groupText'>) => {
  if (groupText) return group === 'similar' ? phrase($t('orWord'), groupText) : groupText
  if (group === 'similar') return $t('orSimilar')
  return group === 'fixed' ? $t('CARRENTAL_SELECTCAR_POPUP_TITLE') : ''
}
