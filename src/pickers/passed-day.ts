import { usePage } from '@/phone/pages'
import { today } from '@/service/days'

/** Moves a page to today if its day has passed while the page was open. A day that was past from the start stays. */
export const onDayPassed = (dayOfPage: () => Date | undefined, moveOn: (today: Date) => void) => {
  let seen = today()
  usePage().onShow(() => {
    const [before, now, day] = [seen, today(), dayOfPage()]
    seen = now
    if (day && day >= before && day < now) moveOn(now)
  })
}
