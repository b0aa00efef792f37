import { onBeforeUnmount } from 'vue'

/** Makes push messages wait while the user orders, pays or writes. */

let running = 0
/** Orders and payments that are being sent or checked. */
let sending = 0
const waiting: (() => void)[] = []
let timer: ReturnType<typeof setTimeout> | undefined

/** Milliseconds after a step: often another one follows, and users want to read the result. */
const quietTime = 3000

const end = () => {
  if (--running) return
  timer = setTimeout(() => {
    timer = undefined
    waiting.splice(0).forEach(act => act())
  }, quietTime)
}

/** Returns a function that ends it. */
export const beginUninterrupted = () => {
  clearTimeout(timer)
  timer = undefined
  running++
  let ended = false
  return () => {
    if (!ended) end()
    ended = true
  }
}

/** For pages where the user writes, books or pays: push messages wait until the page has closed. */
export const useUninterrupted = () => onBeforeUnmount(beginUninterrupted())

export const uninterrupted = async <T>(step: Promise<T>) => {
  const finish = beginUninterrupted()
  sending++
  try {
    return await step
  } finally {
    sending--
    finish()
  }
}

export const isSending = () => sending > 0

/** Runs `act` now, or once the user has finished. */
export const whenInterruptible = (act: () => void) => {
  if (running || timer) waiting.push(act)
  else act()
}
