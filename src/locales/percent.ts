import { $t } from '.'
import { numberText } from './amounts'

/** "3%", or "3 %" in languages that have a space there. */
export const percentText = (percent: Parameters<typeof numberText>[0]) => {
  const unit = $t('fold')
  return numberText(percent) + (unit.includes('%') ? unit : '%')
}
