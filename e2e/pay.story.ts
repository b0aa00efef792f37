/*
 * Takes golf orders through the pay page with the different ways of paying, including attempts
 * that are cancelled, fail, get no answer or are answered late. `openPayPage` has the order made
 * at the service first, so that each story begins on its pay page. The fields and the number of
 * the ASK_PAYMENT_S requests then show what the service was asked for, and how often.
 */
import { expect } from 'vitest'
import type { TestOrder } from '../sandbox/for-tests'
import { checkoutPages } from '../src/checkout/pages'
import { ordersPages } from '../src/orders/pages'
import { orderAtService } from './booking'
import { confirmAtBank, typePin } from './payment'
import { addressOf, asked, at, back, button, hold, open, page, restart, shown, story, switches } from './phone'

/** Orders a round and opens its pay page. */
const openPayPage = async (order?: TestOrder) => {
  const payPage = addressOf(checkoutPages.golfPay, { order_id: await orderAtService(order) })
  await open(payPage)
  await button('Pay now').waitFor()
  // Returned so that a story can open the same order again after a restart.
  return payPage
}

const choose = (name: string) => page.getByRole('radio', { name }).click()
const payNow = () => button('Pay now').click()

story(
  'a wrong PIN can be corrected, and back does not return to the pay page of a paid order',
  { member: 'Lin' },
  async () => {
    await openPayPage({ names: ['Ann'] })
    await page.getByRole('checkbox', { name: 'Vantoro Club' }).click()
    await payNow()
    // Cancelling the PIN dialog sends no payment, so only the two typed PINs turn up among the
    // requests below.
    await button('Cancel').click()
    await payNow()
    await typePin('012345')
    await button('Try again').click()
    await typePin('202700')
    await at(checkoutPages.golfPaid)
    expect(asked('ASK_PAYMENT_S').map(({ pay_pwd }) => pay_pwd)).toEqual(['012345', '202700'])
    // The PIN must not stay on the phone, neither under a key of its own nor inside a larger
    // value, so the whole storage is searched as one string.
    expect(await page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toContain('202700')
    await back()
    await at(ordersPages.myOrders)
  },
)

story(
  'a double tap opens the payment app once, and a cancelled or failed payment can be retried',
  { member: 'Lin' },
  async () => {
    await openPayPage()
    const due = await page.locator('.trip .price:not(.bone)').first().textContent()
    await choose('WeChat Pay')
    await button('Pay now').dblclick()
    await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click()
    await payNow()
    await button('Payment failed').click()
    await page.getByText('Payment failed. Please check').waitFor()
    await payNow()
    await page.getByRole('dialog').getByRole('button', { name: 'Pay now' }).click()
    await at(checkoutPages.golfPaid)
    expect(await shown(checkoutPages.golfPaid).locator('.price').textContent()).toBe(due)
    // One request each for the cancelled, the failed and the successful attempt; a double tap that
    // counted twice would make it four.
    expect(asked('ASK_PAYMENT_S').length).toBe(3)
  },
)

story(
  'a foreign card is confirmed on the page of its bank, and its number is only sent encrypted',
  { member: 'Lin' },
  async () => {
    await openPayPage()
    await choose('International credit card')
    // Typed key by key, so that the field handles each character as it comes: the hyphen, the
    // spaces and a seventeenth digit must not keep the payment from going through.
    await page.getByLabel('Debit or credit card number').pressSequentially('4111-1111 1111 1111 9')
    await page.getByLabel('Name on card').fill('Ann Weaver')
    await page.getByLabel('Expiry date').pressSequentially('1249')
    await payNow()
    await page.getByText('Please enter the security code').waitFor()
    // Matches only while the field is marked as invalid, so filling it also proves that the
    // missing code was pointed out there.
    await page.getByLabel('Security code').and(page.locator('[aria-invalid=true]')).fill('737')
    // The answer reports success but carries no key. The card cannot be encrypted then, so the
    // payment has to fail before ASK_PAYMENT_S is sent.
    switches({ SECRET_TRADE_KEY: { answer: { succeed: 1, data: {} } } })
    await payNow()
    await page.getByText('Payment failed').waitFor()
    expect(asked('ASK_PAYMENT_S')).toEqual([])

    switches({ SECRET_TRADE_KEY: {} })
    await payNow()
    await confirmAtBank()
    await at(checkoutPages.golfPaid)
    expect(JSON.stringify(asked('ASK_PAYMENT_S'))).not.toContain('4111')
  },
)

story(
  'after a payment without an answer, paying again asks for confirmation, also after a restart',
  { member: 'Lin' },
  async () => {
    const payPage = await openPayPage()
    // With the order lookup dropped as well, the app cannot find out whether the payment went
    // through. Once the lookup works again, the app still has to say that it cannot tell yet.
    switches({ ASK_PAYMENT_S: { drop: true }, COURSE_ORDER_DETAIL: { drop: true } })
    await payNow()
    await page.getByText('Poor network connection').waitFor()
    switches({ COURSE_ORDER_DETAIL: {} })
    await payNow()
    await page.getByText('We cannot tell yet').waitFor()
    await button('Got it').click()
    switches({ ASK_PAYMENT_S: {} })
    // The reload clears what the app holds in memory, so the warning below cannot depend on that.
    await restart()
    await open(payPage)
    await payNow()
    await page.getByRole('dialog').getByText('may still be processing').waitFor()
    await page.getByRole('dialog').getByRole('button', { name: 'Pay' }).click()
    await page.frameLocator('iframe').getByRole('button', { name: 'Pay' }).waitFor()
    await back()
    await at(ordersPages.myOrders)
  },
)

story('paying in another currency asks for confirmation before yuan are charged', { member: 'Lin' }, async () => {
  await openPayPage({ course: 7, pay: 'partly' })
  const currency = (await page.locator('.trip .price > small').first().textContent())!
  // Guards the setup: for an order priced in yuan there would be nothing to confirm.
  expect(currency).not.toBe('CNY')
  expect(await page.getByRole('checkbox', { name: 'Account balance' }).getAttribute('aria-disabled')).toBe('true')
  await payNow()
  // `\s` also matches a no-break space, which currency formatting may put between the code and the
  // amount.
  await page
    .getByRole('dialog')
    .getByText(/charges CNY\s\d/)
    .waitFor()
  await button('Cancel').click()
  expect(asked('ASK_PAYMENT_S')).toEqual([])
  // With LAKALA, the frame names the currency of the order, and no confirmation comes in between.
  await choose('LAKALA')
  await payNow()
  await page.frameLocator('iframe').getByText(currency).waitFor()
})

story('the result of a payment is shown after leaving its page', { member: 'Lin' }, async () => {
  await openPayPage({ names: ['Ann'] })
  await page.getByRole('checkbox', { name: 'Account balance' }).click()
  // Set before paying, because it applies to the next request. The answer is then kept back until
  // the page has been left.
  const late = hold('ASK_PAYMENT_S')
  await payNow()
  await expect.poll(() => asked('ASK_PAYMENT_S').length).toBe(1)
  await back()
  const order = shown(ordersPages.myOrders).locator('article').first()
  // Seeing `Unpaid` first proves that the list was drawn before the answer came, so the later
  // change to `Processing` is an update of a list already on screen.
  await order.getByText('Unpaid', { exact: true }).waitFor()
  await late()
  await page.getByText('Payment made').waitFor()
  await order.getByText('Processing', { exact: true }).waitFor()
})
