import { $t, type TextKey } from '@/locales'
import { emit } from '@/phone/events'
import { showToast } from '@/phone/notices'

/** For an order or a payment that succeeds after the user has left its page. */
export const showLateSuccess = (text: TextKey) => {
  showToast($t(text))
  emit('ordersChanged', undefined)
}
