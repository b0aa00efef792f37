import { onBeforeUnmount, readonly, ref } from 'vue'
import { serviceNow } from '@/service/clock'
import { twoDigits } from '@/service/time-text'

/** One clock for all countdowns, so that they change together. It only runs while it is used. */
const now = ref(serviceNow())
let users = 0
let timer: ReturnType<typeof setInterval> | undefined

const tick = () => {
  now.value = serviceNow()
}

/** The current time, updated every second while the component is mounted. */
export const useClock = () => {
  if (!users++) {
    tick()
    timer = setInterval(tick, 1000)
  }
  onBeforeUnmount(() => {
    if (!--users) clearInterval(timer)
  })
  return readonly(now)
}

const secondsIn = (milliseconds: number) => Math.max(0, Math.floor(milliseconds / 1000))
const digits = (...parts: number[]) => parts.map(part => twoDigits(Math.floor(part))).join(':')

/** Whole days and the rest of the time, such as 01 and 13:04:09. Zeros once it's over. */
export const timeLeft = (milliseconds: number) => {
  const seconds = secondsIn(milliseconds)
  return { days: digits(seconds / 86_400), clock: digits((seconds / 3600) % 24, (seconds / 60) % 60, seconds % 60) }
}

export const minutesLeft = (milliseconds: number) => {
  const seconds = secondsIn(milliseconds)
  return digits(seconds / 60, seconds % 60)
}
