import { onMounted, onUpdated, type Ref } from 'vue'

/** The number of days by which each key moves. */
const steps: Record<string, number> = {
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: -7,
  ArrowDown: 7,
  PageUp: -28,
  PageDown: 28,
}

/** Makes the calendar a single tab stop, since it can have hundreds of days. The arrow keys move between them. */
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
  /** Loaded prices or a chosen range can replace or disable the day that has the tab stop. */
  const keepStop = () => {
    if (!stop?.isConnected || stop.disabled) stopAt(first())
  }
  onMounted(keepStop)
  onUpdated(keepStop)

  /** Skips disabled days. */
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
