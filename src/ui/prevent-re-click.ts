import type { ObjectDirective } from 'vue'

const defaultTime = 2000

/**
 * `v-prevent-re-click` ignores further taps for two seconds after one, or for the given milliseconds. The element's own
 * handlers don't get them.
 */
export const preventReClick: ObjectDirective<HTMLElement, number | undefined> = {
  beforeMount: (element, { value }) => {
    let open = true
    element.addEventListener(
      'click',
      event => {
        if (!open) return event.stopImmediatePropagation()
        open = false
        setTimeout(() => {
          open = true
        }, value || defaultTime)
      },
      { capture: true },
    )
  },
}
