import { onBeforeUnmount } from 'vue'

/** Keeps push messages from replacing the page during an order or a payment, or while a member writes a text. */

let running = 0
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

/** For pages where a member writes, books or pays: a push message that arrives waits until they close. */
export const useUninterrupted = () => onBeforeUnmount(beginUninterrupted())

export const uninterrupted = <T>(step: Promise<T>) => step.finally(beginUninterrupted())

/** Runs `act` now, or after the current order or payment. */
export const whenInterruptible = (act: () => void) => {
  if (running || timer) waiting.push(act)
  else act()
}
