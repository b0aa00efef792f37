import { onMounted, onUpdated, type Ref } from 'vue'

/** How many days each key goes on. */
const steps: Record<string, number> = {
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: -7,
  ArrowDown: 7,
  PageUp: -28,
  PageDown: 28,
}

/** All days of a calendar are one stop for the Tab key, as there may be hundreds. Arrows lead from one to the other. */
export const useDayKeys = (list: Ref<HTMLElement | null>) => {
  let stop: HTMLButtonElement | undefined
  const stopAt = (day: HTMLButtonElement | undefined) => {
    if (stop) stop.tabIndex = -1
    stop = day
    if (stop) stop.tabIndex = 0
  }
  const choosable = '.month > button:not(:disabled)'
  const first = () =>
    list.value!.querySelector<HTMLButtonElement>(`${choosable}[aria-pressed=true]`) ??
    list.value!.querySelector<HTMLButtonElement>(choosable) ??
    undefined
  /** The days may change under it: prices come, or a range is chosen. */
  const keepStop = () => {
    if (!stop?.isConnected || stop.disabled) stopAt(first())
  }
  onMounted(keepStop)
  onUpdated(keepStop)

  /** Past those that cannot be chosen. */
  const next = (day: HTMLButtonElement, step: number) => {
    const days = [...list.value!.querySelectorAll<HTMLButtonElement>('.month > button')]
    let place = days.indexOf(day) + step
    while (days[place]?.disabled) place += Math.sign(step) * (step % 7 ? 1 : 7)
    return days[place]
  }
  return {
    keydown: (event: KeyboardEvent) => {
      const step = steps[event.key]
      if (!step) return
      event.preventDefault()
      next(event.target as HTMLButtonElement, step)?.focus()
    },
    focusin: ({ target }: FocusEvent) => stopAt(target as HTMLButtonElement),
  }
}
