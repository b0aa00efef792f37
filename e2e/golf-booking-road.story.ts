/*
 * Books one round for each way of paying and takes it through to cancellation and refund. A table
 * row supplies the course, the first tee time and, where there is a pay page, a function that
 * operates it; the loop at the end turns each row into a story. The price read on the order form
 * is kept as text and looked for again when paying and refunding. The member's funds are read from
 * the service at both ends and must be equal.
 */
import { expect } from 'vitest'
import { checkoutPages } from '../src/checkout/pages'
import { golfPages } from '../src/golf/pages'
import { ordersPages } from '../src/orders/pages'
import { dayText } from '../src/service/days'
import { askMemberFinance } from '../src/service/finance'
import { choosePlayers, contact, openPlan, typePin } from './booking'
import { addressOf, atService, button, page, shown, story } from './phone'

/** The whole way of a traveller: from the plan to the round's money, and back again. */

const inApp = (name: RegExp) => async () => {
  // The outer call only fixes which radio button is meant; the clicks happen when the returned
  // function runs. Paying takes two clicks, the second confirming in a dialog.
  await page.getByRole('radio', { name }).click()
  await button('Pay now').click()
  await page.getByRole('dialog').getByRole('button', { name: 'Pay now' }).click()
}

/**
 * The card details are fields of the page itself, but the confirmation sits in an iframe and needs
 * a frame locator. Going back before the thanks appear could leave the payment unfinished.
 */
const atBank = async () => {
  await page.getByRole('radio', { name: 'International credit card' }).click()
  for (const [name, text] of [
    ['Debit or credit card number', '4111111111111111'],
    ['Name on card', 'Lin Yue'],
    ['Expiry date', '1249'],
    ['Security code', '737'],
  ] as const) {
    await page.getByLabel(name).fill(text)
  }
  await button('Pay now').click()
  await button('Got it').click()
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay' }).click()
  await page.frameLocator('iframe').getByText('Thank you').waitFor()
  await button('Back').click()
}

const fromBalance = async () => {
  await page.getByRole('checkbox', { name: 'Account balance' }).click()
  await button('Pay now').click()
}

/** By the course and the plan's first tee time; the stored-value card pays as soon as its order is made. */
const ways: [name: string, course: number, from: string, pay?: () => Promise<void>][] = [
  ['the prepaid card', 1, '07:00'],
  ['the balance', 1, '07:00', fromBalance],
  ['WeChat', 1, '07:00', inApp(/^WeChat/)],
  ['Alipay, and the rest at the course', 4, '06:30', inApp(/^Alipay$/)],
  ['a card from abroad', 1, '07:00', atBank],
]

/**
 * Asks the service rather than reading a screen. Coupons are compared by number, so a used coupon
 * that is not returned shows up as one fewer.
 */
const held = async () => {
  const {
    data: { user_money, qlm, total_points, coupon_list },
  } = await atService(() => askMemberFinance('0'))
  return [user_money, qlm.qmx_balance, total_points, coupon_list.length]
}

for (const [way, course, from, pay] of ways) {
  // The plan is looked up while the stories are being registered, because the story's address and
  // the steps for its booking type both depend on it.
  const plan = openPlan(course, from, 45)
  const allOnline = plan.offer.pay === 'ahead'

  story(
    `a round is chosen, ordered, paid by ${way}, followed, cancelled and refunded`,
    {
      member: 'Lin',
      stored: { _golf_input: contact },
      // One of them with a service that writes amounts with marks, and leaves out much.
      switches: pay === fromBalance ? { '*': { poor: true, delay: 0 } } : {},
      at: addressOf(golfPages.courseDetail, { golf_course_id: course, playDate: dayText(plan.day) }),
    },
    async () => {
      const before = await held()
      await page.locator('.offer', { hasText: plan.offer.name[0] }).getByRole('button', { name: 'Book' }).click()
      await choosePlayers(from, 'Lin Yue')
      // A row without a pay function keeps the booking type the form starts with, so that the PIN
      // can be asked for right after ordering.
      if (pay && allOnline) {
        await button(/^Booking type/).click()
        await page.getByRole('radio', { name: 'Standard booking' }).click()
        await button('Done').click()
      }
      await button(/^Coupon/).click()
      await page.getByRole('radio', { name: 'CNY 100 off a round' }).click()
      await button(/^Remarks/).click()
      await page.getByPlaceholder('Tell us your wishes').fill('Two carts')
      await button('Done').click()

      const bar = shown(golfPages.orderForm).locator('.paybar')
      expect(await bar.getByText('Due at course').isVisible()).toBe(!allOnline)
      // Keeps the text as displayed, currency and marks included, so later checks also cover how
      // the amount is written.
      const due = (await bar.locator('.price').textContent())!
      await button('Book now').click()
      if (pay) {
        expect(await shown(checkoutPages.golfPay).locator('.price').first().textContent()).toBe(due)
        await pay()
      } else await typePin('202700')
      // Banks abroad charge a fee on top.
      const charged = way === 'a card from abroad' ? /\+3% handling fee/ : due
      await shown(checkoutPages.golfPaid).getByText(charged).waitFor()

      await button('Back to home').click()
      await button('Bookings').click()
      await shown(ordersPages.myOrders).locator('article').first().getByRole('button').first().click()
      await shown(golfPages.orderDetail).getByText('Two carts').waitFor()
      await button('Cancel booking').click()
      const sheet = page.getByRole('dialog')
      await sheet.getByRole('textbox').fill('Rain')
      await sheet.getByRole('button', { name: 'Confirm' }).click()
      await sheet.getByText(due).waitFor()
      await sheet.getByRole('button', { name: 'Submit' }).click()
      await shown(golfPages.orderDetail).getByRole('heading', { name: 'Cancelled' }).waitFor()
      // Deep equality over all four values: money, card balance, points and coupon count must each
      // be back where they began.
      expect(await held()).toEqual(before)
    },
  )
}
