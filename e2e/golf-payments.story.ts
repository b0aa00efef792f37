/*
 * Books, pays for and cancels one round with each method of payment, and checks that the member
 * gets everything back. The loop makes a story from each table row, and the row's function, if
 * any, operates the pay page. The amount due on the order form is the reference for the pay page,
 * the receipt and the refund. Funds are read before ordering and after cancelling, and the two
 * readings must be equal.
 */
import { expect } from 'vitest'
import { checkoutPages } from '../src/checkout/pages'
import { golfPages } from '../src/golf/pages'
import { ordersPages } from '../src/orders/pages'
import { dayText } from '../src/service/days'
import { accountFunds, cancelBooking, choosePlayers, chooseStandardBooking, openPlan, savedContacts } from './booking'
import { payByForeignCard, payFromBalance, payInApp, typePin } from './payment'
import { addressOf, button, openTab, page, shown, story } from './phone'

/** The plan is found by its course and first tee time. The prepaid card is charged with the order, without a pay page. */
const methods: [name: string, course: number, from: string, pay?: () => Promise<void>][] = [
  ['the prepaid card', 1, '07:00'],
  ['the balance', 1, '07:00', payFromBalance],
  ['WeChat', 1, '07:00', payInApp],
  ['Alipay and cash at the course', 4, '06:30', () => payInApp(/^Alipay$/)],
  ['a foreign card', 1, '07:00', payByForeignCard],
]

for (const [method, course, from, pay] of methods) {
  const plan = openPlan(course, from, 45)
  // Decides two things below: whether the booking type is changed, and whether the form must
  // mention an amount due at the course.
  const allOnline = plan.offer.pay === 'ahead'

  story(
    `a round paid with ${method} can be cancelled, and is refunded in full`,
    {
      member: 'Lin',
      stored: savedContacts,
      // Once with sparse answers, and amounts with thousands separators.
      switches: pay === payFromBalance ? { '*': { poor: true, delay: 0 } } : {},
      at: addressOf(golfPages.courseDetail, { golf_course_id: course, playDate: dayText(plan.day) }),
    },
    async () => {
      const before = await accountFunds()
      await page.locator('.offer', { hasText: plan.offer.name[0] }).getByRole('button', { name: 'Book' }).click()
      await choosePlayers(from, 'Lin Yue')
      // Without a pay function the booking type stays as it is, since that row expects to be asked
      // for the PIN straight after ordering.
      if (pay && allOnline) await chooseStandardBooking()
      await button(/^Coupon/).click()
      await page.getByRole('radio', { name: 'CNY 100 off a round' }).click()
      await button(/^Remarks/).click()
      await page.getByPlaceholder('Tell us your wishes').fill('Two carts')
      await button('Done').click()

      const bar = shown(golfPages.orderForm).locator('.paybar')
      // Tested in both directions: the note must be there for plans settled partly at the course
      // and absent for those paid ahead.
      expect(await bar.getByText('Due at course').isVisible()).toBe(!allOnline)
      const due = (await bar.locator('.price').textContent())!
      await button('Book now').click()
      if (pay) {
        expect(await shown(checkoutPages.golfPay).locator('.price:not(.bone)').first().textContent()).toBe(due)
        await pay()
      } else await typePin('202700')
      // A foreign card is charged 3% on top, so its receipt is recognised by the fee and not by
      // the amount due.
      const charged = pay === payByForeignCard ? /\+3% handling fee/ : due
      await shown(checkoutPages.golfPaid).getByText(charged).waitFor()

      await button('Back to home').click()
      await openTab('Bookings')
      await shown(ordersPages.myOrders).locator('article').first().getByRole('button').first().click()
      await shown(golfPages.orderDetail).getByText('Two carts').waitFor()
      await cancelBooking()
      const sheet = page.getByRole('dialog')
      // The refund offered before submitting must equal the amount due, without any deduction for
      // cancelling.
      await sheet.getByText(due).waitFor()
      await sheet.getByRole('button', { name: 'Submit' }).click()
      await shown(golfPages.orderDetail).getByRole('heading', { name: 'Cancelled' }).waitFor()
      // Reading the funds only makes sense after the heading says 'Cancelled'; earlier, the refund
      // might not have been made.
      expect(await accountFunds()).toEqual(before)
    },
  )
}
