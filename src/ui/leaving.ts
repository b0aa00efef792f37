import { ref } from 'vue'
import { showToast, type Toast } from '@/phone/notices'
import { goBack, usePage } from '@/phone/pages'

interface Farewell {
  icon?: Toast['icon']
  /** To read the text, in milliseconds. */
  time?: number
  /** Takes the place of one step back. */
  leave?: () => unknown
}

/**
 * For a page that has nothing more to do: says how it ended, and closes the page a moment later. If another page has
 * opened over it by then, it closes when it shows again.
 */
export const useLeaving = () => {
  const { isOnTop, onShow } = usePage()
  const leaving = ref(false)
  let close: (() => void) | undefined
  onShow(() => close?.())

  const toastAndLeave = (text: string, { icon, time = 1500, leave = goBack }: Farewell = {}) => {
    leaving.value = true
    if (text || icon) showToast(text, icon)
    setTimeout(() => {
      close = () => isOnTop() && leave()
      close()
    }, time)
  }
  return { leaving, toastAndLeave }
}
