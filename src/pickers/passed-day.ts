import { usePage } from '@/phone/pages'
import { today } from '@/service/days'

/** Moves a page on to today if it was left open until its day has passed. A day that was past at once is meant so. */
export const onDayPassed = (dayOfPage: () => Date | undefined, moveOn: (today: Date) => void) => {
  let seen = today()
  usePage().onShow(() => {
    const [before, now, day] = [seen, today(), dayOfPage()]
    seen = now
    if (day && day >= before && day < now) moveOn(now)
  })
}
