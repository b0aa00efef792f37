import { customTitle, type LivePage } from '@/phone/pages'
import { $t, type TextKey } from '.'

declare module '@/phone/page-stack' {
  interface AnyPage {
    title?: TextKey
  }
}

/** The title set by the page itself, or else the one from its row. */
export const titleOf = (live: LivePage) => customTitle(live) ?? (live.row.title ? $t(live.row.title) : '')
