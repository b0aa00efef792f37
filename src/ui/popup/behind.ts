import { watch } from 'vue'
import { topPage, type LivePage } from '@/phone/pages'

interface OpenPopup {
  element: Element
  /** Undefined for popups over every page. */
  page?: LivePage
}
const open: OpenPopup[] = []
let behind: HTMLElement[] = []

/** Everything on the page but the popup, and the tab bar. Other pages are hidden already. */
const surroundingsOf = (popup: Element) => {
  const pages = popup.closest('.pages')
  if (!pages) return [...document.querySelectorAll<HTMLElement>('.pages')]
  const found: HTMLElement[] = []
  for (let element = popup; element !== pages; element = element.parentElement!) {
    const siblings = [...element.parentElement!.children] as HTMLElement[]
    found.push(...siblings.filter(sibling => sibling !== element && !sibling.inert && !sibling.ariaHidden))
    observer.observe(element.parentElement!, { childList: true })
  }
  return found
}

const update = () => {
  observer.disconnect()
  behind.forEach(element => (element.inert = false))
  const top = open.findLast(({ page }) => !page || page === topPage.value)
  behind = top ? surroundingsOf(top.element) : []
  behind.forEach(element => (element.inert = true))
}
/** For parts of the page that load while a popup is open. */
const observer = new MutationObserver(update)
watch(topPage, update, { flush: 'post' })

/**
 * Makes all that is behind a popup inert, as some screen readers ignore `aria-modal`. Returns a function that ends this.
 */
export const coverPage = (element: Element, page?: LivePage) => {
  const popup = { element, page }
  open.push(popup)
  update()
  return () => {
    open.splice(open.indexOf(popup), 1)
    update()
  }
}
