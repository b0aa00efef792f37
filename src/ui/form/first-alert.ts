import { nextTick } from 'vue'

let isTaken = false

/**
 * Announces the message of a field. When several fields of a form show one at once, only the first is announced: the
 * others are read with their fields.
 */
export const vFirstAlert = {
  created: (message: HTMLElement) => {
    if (isTaken) return
    isTaken = true
    void nextTick(() => (isTaken = false))
    message.role = 'alert'
  },
}
