import { $t } from '.'
import { amountText } from './amounts'

/** "3%", or "3 %" in languages that have a space there. */
export const percentText = (percent: Parameters<typeof amountText>[0]) => {
  const unit = $t('fold')
  return amountText(percent) + (unit.includes('%') ? unit : '%')
}
