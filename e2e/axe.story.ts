import axe from 'axe-core'
import { expect } from 'vitest'
import { endReviews, publish } from '../sandbox/community/posts/posts'
import { carRentalPages } from '../src/car-rental/pages'
import { communityPages } from '../src/community/pages'
import { golfPages } from '../src/golf/pages'
import { hotelsPages } from '../src/hotels/pages'
import { memberPages } from '../src/member/pages'
import { reviewsPages } from '../src/reviews/pages'
import { addDays, dayText, today } from '../src/service/days'
import { signInPages } from '../src/sign-in/pages'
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
const mainPages: Place[] = [
  golfPages.golfHome,
  golfPages.playDay,
  addressOf(golfPages.courseList, { keyword: 'Sanya', region: '310' }),
  addressOf(golfPages.courseDetail, { golf_course_id: 1, playDate: day }),
  hotelsPages.hotelHome,
  addressOf(hotelsPages.hotelDetail, { hotel_id: 7 }),
  addressOf(carRentalPages.dates, {
    carDate: JSON.stringify({ startDate: day, startTime: '10:00', endDate: '', endTime: '10:00' }),
  }),
  addressOf(golfPages.priceDay, { id: '1' }),
  communityPages.writePost,
  addressOf(communityPages.groupHome, { circles_id: '1' }),
  addressOf(reviewsPages.hotelReviewForm, { hotel_id: '7' }),
  addressOf(reviewsPages.hotelReviews, { hotel_id: '7' }),
  signInPages.phoneSignIn,
  memberPages.profile,
]
story('the tab pages have no serious accessibility violations', { member: 'Lin' }, async () => {
  for (const name of tabs) {
    await openTab(name)
    await page.waitForLoadState('networkidle')
    expect(await violationsOnPage(), name).toEqual([])
  }
})
story('the main pages have no serious accessibility violations', { member: 'Lin' }, async () => {
  const post = publish({ kind: '2', author: 102, content: 'First light on the seventeenth' })
  endReviews()
  for (const place of [...mainPages, addressOf(communityPages.postDetail, { community_id: post.id })]) {
    await open(place)
    await page.waitForLoadState('networkidle')
    expect(await violationsOnPage(), placeText(place)).toEqual([])
  }
})
