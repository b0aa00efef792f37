import type { ObjectDirective } from 'vue'

const usual = 2000

/**
 * `v-prevent-re-click` lets one tap through and swallows those that follow within two seconds, or within the given
 * milliseconds, before the element's own handlers hear of them.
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
        }, value || usual)
      },
      { capture: true },
    )
  },
}
