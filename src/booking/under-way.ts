/** While an order or a payment is being made, nothing else may take its page away. */

let running = 0
const waiting: (() => void)[] = []

const end = () => {
  if (!--running) waiting.splice(0).forEach(act => act())
}

/** Returns the way to say that it has ended. */
export const beginUnderWay = () => {
  running++
  let ended = false
  return () => {
    if (!ended) end()
    ended = true
  }
}

export const underWay = <T>(step: Promise<T>) => step.finally(beginUnderWay())

/** Does it now, or once nothing is under way any more. */
export const whenNothingIsUnderWay = (act: () => void) => {
  if (running) waiting.push(act)
  else act()
}
