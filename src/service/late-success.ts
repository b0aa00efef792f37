import { $t, type TextKey } from '@/locales'
import { showToast } from '@/phone/notices'
import { showAgain } from '@/phone/pages'

/** For an order or a payment that succeeds after the user has left its page. */
export const showLateSuccess = (text: TextKey) => {
  showToast($t(text))
  showAgain()
}
