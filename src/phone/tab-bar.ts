import { shallowReactive } from 'vue'
import type { AnyPage } from './page-stack'

export interface Tab {
  row: AnyPage
  icon: string
  /** A function, so that it follows the language. */
  text: () => string
}

/** The bar at the bottom of the tab pages. */
export const tabBar = shallowReactive({ tabs: [] as Tab[] })
