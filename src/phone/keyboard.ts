import { watch } from 'vue'
import { topPage } from './pages'

/** The soft keyboard covers the page, but for pages that ask to end above it: they leave `--keyboard` free at their foot. */
export const followKeyboard = () => {
  const seen = globalThis.visualViewport
  if (!seen) return
  const fit = () => {
    const makesRoom = topPage.value?.row.keyboard === 'resize' && seen.scale === 1
    document.documentElement.style.setProperty('--keyboard', `${makesRoom ? innerHeight - seen.height : 0}px`)
  }
  seen.addEventListener('resize', fit)
  watch(topPage, fit)
}
