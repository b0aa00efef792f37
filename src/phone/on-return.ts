import { usePage } from './pages'

/** For lists that may have changed meanwhile: runs when the page shows again, but not when it opens. */
export const onReturn = (refresh: (resumed?: boolean) => unknown) => {
  let first = true
  usePage().onShow(resumed => {
    if (!first) refresh(resumed)
    first = false
  })
}
