import { $t } from '@/locales'
import type { CarFacts } from './rented-car'

/** Whether the very model is promised; nothing where the service does not say. */
export const groupName = ({ group }: Pick<CarFacts, 'group'>) => {
  if (group === 'similar') return $t('orSimilar')
  return group === 'fixed' ? $t('CARRENTAL_SELECTCAR_POPUP_TITLE') : ''
}
