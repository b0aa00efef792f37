import { $t } from '@/locales'
import { showFault } from '@/phone/notices'

const longestPassword = 20

export interface NewPassword {
  first: string
  again: string
}

/** Shows an error if the entries differ or are too long. Cutting a pasted password would hide that it was changed. */
export const isUsable = ({ first, again }: NewPassword) => {
  const fault =
    first !== again ? 'twoPasswordsAreDifferent' : again.length > longestPassword && 'pleaseEnter620Password'
  if (fault) showFault($t(fault))
  return !fault
}
