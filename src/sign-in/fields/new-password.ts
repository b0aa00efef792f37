import { $t } from '@/locales'
import { showFault } from '@/phone/notices'

export const longestPassword = 20

export interface NewPassword {
  first: string
  again: string
}

/** Whether both entries are the same. If not, the person is told, and nothing may be sent. */
export const isRepeated = ({ first, again }: NewPassword) => {
  if (first === again) return true
  showFault($t('twoPasswordsAreDifferent'))
  return false
}
