import { $t } from '@/locales'
import { showFault } from '@/phone/notices'

export const longestPassword = 20

export interface NewPassword {
  first: string
  again: string
}

/** Shows an error if the entries differ. */
export const entriesMatch = ({ first, again }: NewPassword) => {
  if (first === again) return true
  showFault($t('twoPasswordsAreDifferent'))
  return false
}
