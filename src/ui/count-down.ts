import { onBeforeUnmount, readonly, ref } from 'vue'
import { serviceNow } from '@/service/clock'
import { twoDigits } from '@/service/time-text'

/** One clock for every count-down, so that all of them change at once. It ticks while somebody looks at it. */
const now = ref(serviceNow())
let watchers = 0
let timer: ReturnType<typeof setInterval> | undefined

const tick = () => {
  now.value = serviceNow()
}

/** The present moment, second by second, for as long as the component lives. */
export const useClock = () => {
  if (!watchers++) {
    tick()
    timer = setInterval(tick, 1000)
  }
  onBeforeUnmount(() => {
    if (!--watchers) clearInterval(timer)
  })
  return readonly(now)
}

const secondsIn = (milliseconds: number) => Math.max(0, Math.floor(milliseconds / 1000))
const digits = (...parts: number[]) => parts.map(part => twoDigits(Math.floor(part))).join(':')

/** Whole days and the clock's digits, such as 01 and 13:04:09; all zeros once nothing is left. */
export const timeLeft = (milliseconds: number) => {
  const seconds = secondsIn(milliseconds)
  return { days: digits(seconds / 86_400), clock: digits((seconds / 3600) % 24, (seconds / 60) % 60, seconds % 60) }
}

export const minutesLeft = (milliseconds: number) => {
  const seconds = secondsIn(milliseconds)
  return digits(seconds / 60, seconds % 60)
}
