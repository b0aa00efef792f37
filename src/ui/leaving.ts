import { ref } from 'vue'
import { showToast, type Toast } from '@/phone/notices'
import { goBack, usePage } from '@/phone/pages'

interface LeaveOptions {
  icon?: Toast['icon']
  /** Milliseconds to read the text. */
  time?: number
  /** Instead of going one page back. */
  leave?: () => unknown
}

/**
 * For a page that is done: shows a toast and then closes the page. If another page covers it by then, it closes when it
 * is visible again.
 */
export const useLeaving = () => {
  const { isOnTop, onShow } = usePage()
  const leaving = ref(false)
  let close: (() => void) | undefined
  onShow(() => close?.())

  const toastAndLeave = (text: string, { icon, time = 1500, leave = goBack }: LeaveOptions = {}) => {
    leaving.value = true
    if (text || icon) showToast(text, icon)
    setTimeout(() => {
      close = () => isOnTop() && leave()
      close()
    }, time)
  }
  return { leaving, toastAndLeave }
}
