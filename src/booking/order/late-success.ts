import { $t, type TextKey } from '@/locales'
import { emit } from '@/phone/events'
import { showToast } from '@/phone/notices'

/** An order or a payment has succeeded after the user left its page. */
export const showLateSuccess = (text: TextKey) => {
  showToast($t(text))
  emit('ordersChanged', undefined)
}
