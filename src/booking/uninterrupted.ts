/** While an order or a payment is being made, nothing else may take its page away. */

let running = 0
const waiting: (() => void)[] = []
let timer: ReturnType<typeof setTimeout> | undefined

/** One step is often followed by the next, and people want to read how it ended. */
const quietTime = 3000

const end = () => {
  if (--running) return
  timer = setTimeout(() => {
    timer = undefined
    waiting.splice(0).forEach(act => act())
  }, quietTime)
}

/** Returns the way to say that it has ended. */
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

export const uninterrupted = <T>(step: Promise<T>) => step.finally(beginUninterrupted())

/** Does it now, or once nothing is under way any more. */
export const whenInterruptible = (act: () => void) => {
  if (running || timer) waiting.push(act)
  else act()
}
