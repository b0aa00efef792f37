import axe from 'axe-core'
import { expect } from 'vitest'
import { endReviews, publish } from '../sandbox/community/posts/posts'
import { carRentalPages } from '../src/car-rental/pages'
import { checkoutPages } from '../src/checkout/pages'
import { communityPages } from '../src/community/pages'
import { golfPages } from '../src/golf/pages'
import { hotelsPages } from '../src/hotels/pages'
import { memberPages } from '../src/member/pages'
import { reviewsPages } from '../src/reviews/pages'
import { addDays, dayText, today } from '../src/service/days'
import { signInPages } from '../src/sign-in/pages'
import { openPlan, orderAtService } from './booking'
import { addressOf, open, openTab, page, story } from './phone'
import { placeText, type Place } from './start'

/** The colours of the tab bar are given. */
const excluded = ['.tabbar']
const violationsOnPage = async () => {
  await page.evaluate(axe.source)
  return page.evaluate(async exclude => {
    const { run } = (window as unknown as { axe: typeof axe }).axe
    const { violations } = await run(
      { include: ['.screen:not([aria-hidden])'], exclude },
      { resultTypes: ['violations'] },
    )
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html.slice(0, 200)}`))
  }, excluded)
}

const day = dayText(addDays(today(), 9))
const tabs = ['Home', 'Moments', 'AI assistant', 'Bookings', 'Member']
const mainPages: Record<string, Place[]> = {
  golf: [
    golfPages.golfHome,
    golfPages.playDay,
    addressOf(golfPages.courseList, { keyword: 'Sanya', region: '310' }),
    addressOf(golfPages.courseDetail, { golf_course_id: 1, playDate: day }),
    addressOf(golfPages.priceDay, { id: '1' }),
  ],
  'hotels and rental cars': [
    hotelsPages.hotelHome,
    addressOf(hotelsPages.hotelDetail, { hotel_id: 7 }),
    addressOf(carRentalPages.dates, {
      carDate: JSON.stringify({ startDate: day, startTime: '10:00', endDate: '', endTime: '10:00' }),
    }),
  ],
  'the community': [communityPages.writePost, addressOf(communityPages.groupHome, { circles_id: '1' })],
  reviews: [
    addressOf(reviewsPages.hotelReviewForm, { hotel_id: '7' }),
    addressOf(reviewsPages.hotelReviews, { hotel_id: '7' }),
  ],
  members: [signInPages.phoneSignIn, memberPages.profile],
}
const checkPages = async (places: Place[]) => {
  for (const place of places) {
    await open(place)
    await page.waitForLoadState('networkidle')
    expect(await violationsOnPage(), placeText(place)).toEqual([])
  }
}
story('the tab pages have no serious accessibility violations', { member: 'Lin' }, async () => {
  for (const name of tabs) {
    await openTab(name)
    await page.waitForLoadState('networkidle')
    expect(await violationsOnPage(), name).toEqual([])
  }
})
for (const [about, places] of Object.entries(mainPages))
  story(`the pages about ${about} have no serious accessibility violations`, { member: 'Lin' }, () =>
    checkPages(places),
  )

story('a post has no serious accessibility violations', { member: 'Lin' }, async () => {
  const post = publish({ kind: '2', author: 102, content: 'First light on the seventeenth' })
  endReviews()
  await checkPages([addressOf(communityPages.postDetail, { community_id: post.id })])
})

story('booking and paying a round have no serious accessibility violations', { member: 'Lin' }, async () => {
  const { id, offer } = openPlan(1, '07:00', 9)
  const order_id = await orderAtService()
  await checkPages([
    addressOf(golfPages.orderForm, { combo_id: id, time_begin: offer.from, time_to: offer.to! }),
    addressOf(checkoutPages.golfPay, { order_id }),
    addressOf(golfPages.orderDetail, { order_id }),
  ])
})
