/*
 * Writes reviews of courses, ski resorts, hotels and car routes, and checks how they are listed,
 * filtered and scored. The usual path is to fill in a form, submit it, wait until it closes, and
 * find the review in the list of its subject or among the member's own. On the way, uploads and
 * requests fail in ways that must neither lose the text nor send a review twice. The last stories
 * check that scores stay when a list turns out empty, and that videos fill the screen.
 */
import { expect } from 'vitest'
import { courseOf } from '../sandbox/golf/courses'
import { reviewsOf } from '../sandbox/reviews/generated'
import { reviewsPages } from '../src/reviews/pages'
import { addressOf, asked, at, button, closed, open, page, scrollToEnd, shown, story, switches } from './phone'
import { addPhotos } from './photos'
import { logIn } from './sign-in'

const form = () => shown(reviewsPages.courseReviewForm)
const press = (name: string) => form().getByRole('button', { name, exact: true }).click()
const rate = (what: string, stars: number) =>
  form()
    .getByRole('radiogroup', { name: what, exact: true })
    .getByRole('radio', { name: String(stars) })
    .click()

story(
  'a course review with photos is sent once despite failed requests, and then listed',
  {
    member: 'Lin',
    at: addressOf(reviewsPages.courseReviewForm, { golf_course_id: '1', playDate: '', order_id: 'abc' }),
  },
  async () => {
    // The order matters. The first overall rating, 4, also fills in the ratings not given yet;
    // value for money is then set to 2; the overall rating of 5 comes last and must leave the
    // others alone. So the request below has 5 overall, 4 for `green_fairway` and 2 for
    // `price_exp`.
    await rate('Overall rating', 4)
    await rate('Value for money', 2)
    await rate('Overall rating', 5)
    await form().getByRole('textbox').fill('Windy, and worth it.')
    // Waiting starts before the photo is added, as a response that comes earlier would be missed.
    // It is awaited further down.
    const firstUpload = page.waitForResponse('**/sandbox/store/')
    await addPhotos('Add photos', 'one.png')
    await form().getByText('(1/9)').waitFor()
    await firstUpload
    // Added only when the first upload is over, so the one aborted request is that of the second
    // photo.
    await page.route('**/sandbox/store/', route => route.abort(), { times: 1 })
    await addPhotos('Add photos', 'two.png')
    await press('Try again, Photo 2')
    // The message is 450 characters long, to see that the end of the form can still be reached
    // when so much text is shown.
    switches({ SUBMIT_COURSE_EVAL: { refuse: 'Not now. '.repeat(50), times: 1 } })
    await press('Submit')
    await page.getByText('Not now').waitFor()
    await scrollToEnd(reviewsPages.courseReviewForm)
    const [last, bar] = [form().locator('section').last(), form().locator('.paybar')]
    // The distance from the lower edge of the last section to the top of the bar. With a section
    // at 500 that is 150 high and a bar at 700 it is 50; at zero or below, the bar would touch or
    // cover the section.
    const gap = async () =>
      (await bar.boundingBox())!.y - (await last.boundingBox())!.y - (await last.boundingBox())!.height
    await expect.poll(gap).toBeGreaterThan(0)
    switches({ SUBMIT_COURSE_EVAL: { drop: 'after', times: 1 } })
    await press('Submit')
    await closed(reviewsPages.courseReviewForm)
    // One request was refused and one lost its answer after it was taken in. A third would mean
    // that the review was sent twice.
    expect(asked('SUBMIT_COURSE_EVAL')).toHaveLength(2)
    expect(asked('SUBMIT_COURSE_EVAL')[1]).toMatchObject({
      course_id: '1',
      order_id: 'abc',
      general_eval: '5',
      green_fairway: '4',
      price_exp: '2',
      companion: '1',
      is_anonymous: '0',
      media_list: ['1', '2'],
    })

    const mine = shown(reviewsPages.courseReviews).locator('article').first()
    await open(addressOf(reviewsPages.courseReviews, { course_id: '1', course_name: 'Moon Bay' }))
    await mine.getByText('Windy, and worth it.').waitFor()
    expect(await mine.getByRole('img', { name: '5/5' }).count()).toBe(1)
    await mine.getByRole('button', { name: /^View translation/ }).click()
    await mine.getByRole('button', { name: 'View original' }).click()
    await mine.getByText('Windy, and worth it.').waitFor()
    await button('Overview').click()
    // Counted from the sandbox's own reviews, so the expected figure follows them when they
    // change.
    const excellent = reviewsOf(courseOf(1)!).filter(({ overall }) => overall === 5).length
    const figures = shown(reviewsPages.courseReviewFigures).getByRole('definition')
    await expect.poll(() => figures.nth(1).textContent()).toBe(String(excellent))
  },
)

story(
  'guests who review a ski resort are asked to sign in, keep what they wrote, and find it among their reviews',
  { at: addressOf(reviewsPages.skiReviewForm, { skiing_id: '1', skiing_name: 'Yabuli' }) },
  async () => {
    const text = shown(reviewsPages.skiReviewForm).getByRole('textbox')
    await button('Submit').waitFor()
    // Several groups have a radio "4"; the first one gives the overall rating, which the list
    // shows as 4/5 at the end.
    await shown(reviewsPages.skiReviewForm).getByRole('radio', { name: '4' }).first().click()
    await text.fill('Good snow')
    await button('Submit').click()
    await button('Log in now').click()
    await logIn()
    await at(reviewsPages.skiReviewForm)
    // Signing in leads back to the form, and the text written as a guest must still be there.
    expect(await text.inputValue()).toBe('Good snow')
    switches({ CREATE_REVIEW: { refuse: 'Not now', times: 1 } })
    await button('Submit').click()
    // Here the service's own words, "Not now", are not what is waited for: this form reports a
    // refusal with a general message.
    await page.getByText('Something went wrong').waitFor()
    await button('Submit').click()
    await closed(reviewsPages.skiReviewForm)
    await open(reviewsPages.myReviews)
    await button('My reviews').click()
    await page.getByRole('radio', { name: 'Ski resort reviews' }).click()
    const mine = shown(reviewsPages.myReviews).locator('article', { hasText: 'Good snow' })
    await mine.getByRole('img', { name: '4/5' }).waitFor()
  },
)

story('reviews of hotels and car routes are listed for everyone', { member: 'Lin' }, async () => {
  const { hotelReviewForm, hotelReviews, carReviewForm, carReviews } = reviewsPages
  for (const [form, list, query] of [
    [hotelReviewForm, hotelReviews, { hotel_id: '3' }],
    [carReviewForm, carReviews, { route_id: '1', route_name: 'Airport' }],
  ] as const) {
    // The two kinds of page take different queries, so the type is widened to `object` to let one
    // loop serve both.
    await open(addressOf<object>(form, query))
    await shown(form).getByRole('radio', { name: '4' }).first().click()
    await shown(form).getByRole('textbox').fill('As quiet as promised')
    await button('Submit').click()
    await closed(form)
    await open(addressOf<object>(list, query))
    await shown(list)
      .locator('article', { hasText: 'As quiet as promised' })
      .getByRole('img', { name: '4/5' })
      .waitFor()
  }
})

story(
  'the scores of a ski resort stay when there are no reviews in the chosen language',
  { at: addressOf(reviewsPages.skiReviews, { skiing_id: '1' }) },
  async () => {
    const list = shown(reviewsPages.skiReviews)
    await list.locator('article').first().waitFor()
    await button('Language').click()
    // End moves the wheel to its last language, one without reviews of this resort.
    await page.getByRole('dialog').getByRole('spinbutton').press('End')
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await list.getByText('Nothing here yet').waitFor()
    await list.getByText('Snow quality').waitFor()
  },
)

story(
  'the scores of a hotel stay when an answer has none',
  { at: addressOf(reviewsPages.hotelReviews, { hotel_id: '3' }) },
  async () => {
    const score = () => shown(reviewsPages.hotelReviews).locator('dl').innerText()
    await shown(reviewsPages.hotelReviews).locator('article').first().waitFor()
    const before = await score()
    // A successful answer with no rows and no scores at all. Confirming the language without
    // changing it is enough to load the list again.
    switches({ HOTEL_EVAL_LISTS: { answer: { code: 1, data: { reviews: { rows: [] } } } } })
    await button('Language').click()
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    // The empty list shows that the new answer has been used; comparing the scores earlier would
    // only read the old page.
    await shown(reviewsPages.hotelReviews).getByText('Nothing here yet').waitFor()
    expect(await score()).toBe(before)
  },
)

story(
  'own reviews can be filtered by type, and their videos open full screen',
  { member: 'Lin', at: reviewsPages.myReviews },
  async () => {
    const list = shown(reviewsPages.myReviews)
    await list.getByText('海风很大，但是果岭非常漂亮。').waitFor()
    await list.getByRole('button', { name: 'Videos' }).click()
    const video = page.getByRole('dialog', { name: 'Videos' })
    // Full screen means starting at 0, 0 and being exactly as large as the viewport.
    expect(await video.boundingBox()).toEqual({ x: 0, y: 0, ...page.viewportSize()! })
    await video.getByRole('button', { name: 'Close' }).click()
    await list.getByRole('button', { name: 'My reviews' }).click()
    await page.getByRole('radio', { name: 'Hotel reviews' }).click()
    await list.getByText('离球场只有五分钟，早餐很丰盛。').waitFor()
  },
)
