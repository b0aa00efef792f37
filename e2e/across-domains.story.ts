import { expect } from 'vitest'
import { allOrders, type Vertical } from '../sandbox/booking/order'
import { courseOf } from '../sandbox/golf/courses'
import { hotelsIn } from '../sandbox/hotels/hotels'
import { findStay } from '../sandbox/hotels/order/samples'
import { members } from '../sandbox/members'
import { carServicePages } from '../src/car-service/pages'
import { checkoutPages } from '../src/checkout/pages'
import { communityPages } from '../src/community/pages'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { hotelsPages } from '../src/hotels/pages'
import { toChosenStay } from '../src/hotels/stay'
import { invoicesPages } from '../src/invoices/pages'
import { memberPages } from '../src/member/pages'
import { reviewsPages } from '../src/reviews/pages'
import { addDays, dayText } from '../src/service/days'
import { signInPages } from '../src/sign-in/pages'
import { choosePlayers, openPlan, savedContacts } from './booking'
import { choosePlan, fillGuests } from './hotel'
import { payFromBalance, payInApp } from './payment'
import {
  addressOf,
  at,
  back,
  button,
  closed,
  field,
  offline,
  open,
  openTab,
  page,
  shown,
  story,
  switches,
} from './phone'
import { addPhotos } from './photos'
import { codeSentTo, logIn, tap, type } from './sign-in'
import { chinese } from './texts'

/** Journeys across several domains, which share members, money and orders. */

const plan = openPlan(1, '07:00', 20)
const moonBay = addressOf(golfPages.courseDetail, { golf_course_id: 1, playDate: dayText(plan.day) })
const bookRound = () =>
  shown(golfPages.courseDetail)
    .locator('.offer', { hasText: plan.offer.name[0] })
    .getByRole('button', { name: 'Book' })
    .click()

story(
  'a new member registers, tops up, and books a round from the balance despite a network failure',
  { at: memberPages.memberCentre },
  async () => {
    await tap('Become a Vantoro member')
    await page.getByRole('checkbox').click()
    await type('Enter your phone number', '13900000017')
    await tap('Next')
    await type('6-digit code', await codeSentTo('8613900000017'))
    await at(signInPages.firstPassword)
    await back()
    await button(/^Balance/).click()
    await button('Top up').click()
    await page.getByRole('radio', { name: '5,000' }).click()
    await button('Top up now').click()
    await payInApp()
    await button('View balance').click()
    await shown(memberPages.wallet).locator('.has').getByText('5,000.00').waitFor()

    await open(moonBay)
    await bookRound()
    await choosePlayers('07:00-07:30', 'Noa')
    await type('Contact person', 'Noa')
    await type('Phone number', '13900000017')
    await type('Email', 'noa@example.com')
    await offline()
    await button('Book now').click()
    await page.getByText('Poor network connection').waitFor()
    await offline(false)
    await button('Book now').click()
    await at(checkoutPages.golfPay)
    await payFromBalance()
    await at(checkoutPages.golfPaid)
    const [{ price, member }] = allOrders() as [ReturnType<typeof allOrders>[0]]
    expect([member.account.phone, member.finance.user_money]).toEqual(['8613900000017', 5000 - price])
  },
)

/** A night in the first hotel near the course, so far ahead that cancelling is free. */
const [night] = findStay(hotelsIn(courseOf(1)!.town.id)[0]!.id, 20, 1, 1).stay.nights as [Date]
const stay = toChosenStay({ from: night, to: addDays(night, 1) })

story(
  'a hotel and a transfer are booked from a course page; a new language keeps the form, and cancelling the hotel refunds only the hotel',
  { member: 'Lin', stored: { ...savedContacts, _hotel_date: stay }, at: moonBay },
  async () => {
    const { finance } = members[0]!
    finance.user_money = 50_000
    const latest = (vertical: Vertical) => allOrders().find(order => order.vertical === vertical)!
    const near = (title: string) => shown(golfPages.courseDetail).locator('section', { hasText: title }).last()

    await near('Nearby hotels').locator('.offered').first().click()
    await choosePlan()
    await fillGuests()
    await page.getByRole('radio', { name: 'Standard booking' }).click()
    await button('Submit', { exact: true }).click()
    await at(checkoutPages.hotelPay)
    await payFromBalance()
    await at(checkoutPages.hotelPaid)

    await open(moonBay)
    await near('Transfer on request').locator('.offered').first().click()
    await page.getByRole('group', { name: 'Saloon' }).last().getByRole('button', { name: '+1' }).click()
    await button('Book', { exact: true }).click()
    const ride = shown(carServicePages.orderForm)
    await button(/^Pick-up time/).click()
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await field('Pick-up location').fill('Phoenix Airport, exit 2')
    // The entries stay, and the labels are translated.
    await open(addressOf(memberPages.languageOrCurrency, { type: 'language' }))
    await page.getByRole('radio', { name: '简体中文' }).click()
    await ride.waitFor()
    expect(
      await ride.getByRole('textbox').evaluateAll(all => all.map(one => (one as HTMLInputElement).value)),
    ).toContain('Phoenix Airport, exit 2')
    switches({ SUBMIT_ROUTE_CAR_ORDER: { drop: 'after', times: 1 } })
    await button(chinese.bookingNow).click()
    await button(chinese.viewOrder).click()
    await at(checkoutPages.carPay)
    await payFromBalance(chinese)
    await at(checkoutPages.carPaid)
    const [room, car] = [latest('hotel'), latest('car')]
    expect(finance.user_money).toBe(50_000 - (room.price + car.price))

    await open(addressOf(hotelsPages.orderDetail, { order_id: room.id }))
    await button(chinese.cancelOrder, { exact: true }).click()
    await button(chinese.yes, { exact: true }).click()
    await page.getByRole('radio', { name: chinese.ScheduleChange }).click()
    await button(chinese.confirmCancel).click()
    await shown(hotelsPages.orderDetail).getByRole('heading', { name: chinese.canceled }).waitFor()
    expect([finance.user_money, car.stage]).toEqual([50_000 - car.price, 'received'])
  },
)

const words = 'The wind turned at the ninth'

const storedKeys = () => page.evaluate(() => Object.keys(localStorage).sort())
/** Stored pictures that the home tab no longer refers to. */
const unusedPictures = () =>
  page.evaluate(async () => {
    const files = await (await caches.open('saved')).keys()
    return files.map(({ url }) => url.split('/').pop()!).filter(name => !localStorage.indexData.includes(name))
  })

story(
  'signing out removes all data of the member, and the next member on the phone sees none of it',
  { member: 'Lin', at: homePages.home },
  async () => {
    const played = allOrders().find(
      ({ vertical, stage, member }) => [vertical, stage, member.id].join() === 'golf,done,1',
    )!
    await open(addressOf(golfPages.orderDetail, { order_id: played.id }))
    await button('Review', { exact: true }).click()
    const review = shown(reviewsPages.courseReviewForm)
    await review.getByRole('radiogroup', { name: 'Overall rating' }).getByRole('radio', { name: '5' }).click()
    await review.getByRole('textbox').fill(words)
    await button('Submit', { exact: true }).click()
    await closed(reviewsPages.courseReviewForm)
    await back()

    await openTab('Moments')
    const moments = shown(communityPages.community)
    await button('Travel note, Ask a question, Post a video').click()
    await page.getByRole('dialog').getByRole('button', { name: 'Travel note' }).click()
    await addPhotos('Add photos', 'ninth.png')
    await field('What’s on your mind?').fill(words)
    await button('Draft').click()
    await page.getByText('Saved').waitFor()
    await button('Post').click()
    await moments.getByText(words).waitFor()
    await open(communityPages.writePost)
    await field('What’s on your mind?').fill(`${words} again`)
    await back()
    await button('Keep').click()
    await closed(communityPages.writePost)

    await openTab('Member')
    await button(/receipts$/).click()
    await button('Invoice').click()
    await shown(invoicesPages.invoiceOrders).locator('.order').first().click()
    await button('Confirm').click()
    await page.getByRole('radio', { name: 'Individual' }).click()
    await field('Recipient’s name').fill('Lin Yue')
    await button(/^Invoice content/).click()
    await button('Travel services').click()
    await field('Email').fill('lin@harbour.example')
    await button('Submit').click()
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await at(invoicesPages.invoiceDetail)

    for (const row of [invoicesPages.invoiceDetail, invoicesPages.invoiceOrders, invoicesPages.invoices]) {
      await at(row)
      await back()
    }
    await button('Settings').click()
    await button('Log out').click()
    await page.getByText('Logged out').waitFor()
    // These don't belong to the member.
    expect(await storedKeys()).toEqual(['indexData', 'loadExecution', 'systemInfo'])
    await expect.poll(unusedPictures).toEqual([])

    await closed(memberPages.settings)
    await button('Phone number').click()
    await logIn('13800000002')
    await closed(signInPages.phoneSignIn)
    await openTab('Moments')
    await moments.locator('.post').first().waitFor()
    expect(await moments.getByText(words).count()).toBe(0)
    await open(communityPages.writePost)
    expect(await field('What’s on your mind?').inputValue()).toBe('')
    expect(await shown(communityPages.writePost).locator('.attachments img').count()).toBe(0)
  },
)
