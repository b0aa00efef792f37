import { $t, type TextKey } from '@/locales'
import { emit } from '@/phone/events'
import { showToast } from '@/phone/notices'

/** Something came about after all, when the person had left its page. */
export const tellLate = (text: TextKey) => {
  showToast($t(text))
  emit('ordersChanged', undefined)
}
