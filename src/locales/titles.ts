import { givenTitle, type LivePage } from '@/phone/pages'
import { $t, type TextKey } from '.'

declare module '@/phone/page-stack' {
  interface AnyPage {
    title?: TextKey
  }
}

/** A page's title in the reader's language: what the page has given itself, else what its row names. */
export const titleOf = (live: LivePage) => givenTitle(live) ?? (live.row.title ? $t(live.row.title) : '')
