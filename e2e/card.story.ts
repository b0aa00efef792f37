/*
 * Buys, renews and protects membership cards the way a member would, through buttons, fields and
 * dialogs. Several stories then look at the requests that `asked` returns, since a doubled order
 * or a wrong price sent to the service need not show on the screen. Steps build on each other: the
 * PIN chosen right after the purchase is the one that pays for the golf round later. Faults come
 * from the `switches` of a story and are in place before its first step.
 */
import { expect } from 'vitest'
import { orderRound, reachSandbox } from '../sandbox/for-tests'
import { cardPages } from '../src/card/pages'
import { checkoutPages } from '../src/checkout/pages'
import { typePin } from './payment'
import { codeSentTo } from './sign-in'
import { addressOf, asked, at, atService, back, button, field, open, page, restart, shown, story } from './phone'

/**
 * The dialog has to be there before the digits are typed, or they would go to the page behind it.
 * The same steps serve for choosing a PIN, repeating it and paying with it.
 */
const enterPin = async (pin: string) => {
  await page.getByRole('dialog').waitFor()
  await typePin(pin)
}

story(
  'a member buys a card, sets its PIN, pays for a round with it, and sees both transactions',
  { member: 'Emma', at: cardPages.landing },
  async () => {
    await button('Become a Q.L.M member').click()
    await page.locator('article', { hasText: 'Q.L.M Gold' }).getByRole('button', { name: 'Apply' }).click()
    // Two spaces must count as no name at all, so the button stays disabled.
    await field('Name on card').fill('  ')
    expect(await button('Next').isDisabled()).toBe(true)
    await field('Name on card').fill('Emma Stone')
    // The second click of the pair must not create another order. The count of one `ADD_ORDER`
    // further down depends on this.
    await button('Next').dblclick()
    await at(checkoutPages.cardPay)
    await button('Submit').click()
    await page.getByRole('dialog').getByRole('button', { name: 'Pay now' }).click()
    await page.getByText('Your membership is active').waitFor()
    expect([asked('ADD_ORDER').length, asked('ValidGiftCardPayment').length]).toEqual([1, 1])

    await button('Set Q.L.M payment PIN').click()
    await enterPin('135790')
    await at(cardPages.payPasswordAgain)
    // Differs from the first PIN in its last digit only. After the message, one more entry of
    // 135790 is enough to finish, so the first PIN has to survive the mismatch.
    await enterPin('135791')
    await page.getByText('The two PINs are not the same.').waitFor()
    await enterPin('135790')
    await at(checkoutPages.cardPaid)
    await button('Back to home').waitFor()

    // The round is ordered at the service without passing through the booking pages. Only its id
    // is needed here, to open the payment page directly.
    const { ordersId } = await atService(() => {
      reachSandbox('member-3')
      return orderRound({ names: ['Emma'] })
    })
    await open(addressOf(checkoutPages.golfPay, { order_id: ordersId! }))
    await page.getByRole('checkbox', { name: 'Vantoro Club' }).click()
    await button('Pay now').click()
    await enterPin('135790')
    await at(checkoutPages.golfPaid)
    await open(cardPages.holderHomeOlder)
    const home = shown(cardPages.holderHomeOlder)
    await home.getByText('Moon Bay Cliffs Golf Club').waitFor()
    // Comparing the whole list also fixes the number of rows. The round was paid after the card
    // was bought, so the debit comes first and the 10,000.00 credit second.
    expect(await home.locator('.movement .price').allTextContents()).toEqual([
      expect.stringMatching(/-\s*CNY/),
      expect.stringMatching(/\+\s*CNY\s*10,000.00/),
    ])
  },
)

story(
  'buying and renewing a plan charge their own prices, also with sparse answers from the service',
  { member: 'Emma', at: cardPages.plans, switches: { '*': { poor: true } } },
  async () => {
    const plan = page.locator('article', { hasText: 'Q.L.M Solo' })
    // Both passes use the same steps and differ in the button and the price. `plan` can be reused
    // because a locator searches the page anew each time it is used.
    for (const [action, price] of [
      ['Buy', '980'],
      ['Renew', '784'],
    ] as const) {
      await plan.getByRole('button', { name: action }).click()
      await field('Name on card').fill('Emma Stone')
      await button('Next').click()
      await at(checkoutPages.cardPay)
      await shown(checkoutPages.cardPay).getByText('Q.L.M Solo').waitFor()
      expect(await shown(checkoutPages.cardPay).textContent()).toContain(price)
      await button('Submit').click()
      await page.getByRole('dialog').getByRole('button', { name: 'Pay now' }).click()
      await shown(checkoutPages.cardPaid).getByText('Your membership is active').waitFor()
      await button('View Q.L.M').click()
      await shown(cardPages.holderHomeOlder).getByText('Q.L.M Solo').first().waitFor()
      // Leads back to the plans, where the second pass looks for its `Renew` button.
      await button('Top up').click()
    }
    // The loop checked the price on the screen, and this checks the amounts sent, in order: 980
    // for buying, then 784 for renewing.
    expect(asked('PAYMENT').map(({ due_amount }) => due_amount)).toEqual(['980', '784'])
  },
)

story(
  'a card is ordered only once while its payment is uncertain, also after a restart',
  { member: 'Emma', at: cardPages.plans, switches: { ValidGiftCardPayment: { drop: 'after', times: 1 } } },
  async () => {
    // Runs twice, before and after the restart. The first payment reaches the service but its
    // answer is lost, so the app cannot tell whether it succeeded.
    const apply = async () => {
      await shown(cardPages.plans)
        .locator('article', { hasText: 'Q.L.M Gold' })
        .getByRole('button', { name: 'Apply' })
        .click()
      await field('Name on card').fill('Emma Stone')
      await button('Next').click()
      await at(checkoutPages.cardPay)
      await button('Submit').click()
    }
    await apply()
    await button('Got it').click()
    // What the app knows about the uncertain payment has to outlive its memory. Otherwise the
    // second `apply` would create a second order instead of offering the earlier one.
    await restart()
    await open(cardPages.plans)
    await apply()
    await page.getByText('An earlier payment').waitFor()
    await page.getByRole('dialog').getByRole('button', { name: 'Pay' }).click()
    await page.getByRole('dialog').getByRole('button', { name: 'Pay now' }).click()
    await page.getByText('Your membership is active').waitFor()
    expect(asked('ADD_ORDER').length).toBe(1)
  },
)

story(
  'changing the PIN requires a code sent to the phone number of the account',
  { member: 'Lin', at: addressOf(cardPages.payPassword, { inputQlmPwdStatus: 'true' }) },
  async () => {
    await field('Phone number').fill('13800000009')
    await button('Get code').click()
    await page.getByText('This is not the phone number of your account.').waitFor()
    await field('Phone number').fill('13800000001')
    await button('Get code').click()
    // Matches a label made of digits and an `s`, such as `59s`. The countdown shows that this
    // number was accepted.
    await button(/^\d+s$/).waitFor()
    await field('Verification code').fill(await codeSentTo('8613800000001', 'pin'))
    await button('Next').click()
    await enterPin('246810')
    await at(cardPages.payPasswordAgain)
    // Cancelling the repetition returns to the first page with the phone number still filled in.
    // No `SET_GC_PWD` may have been sent by then, as one entry alone does not change the PIN.
    await button('Cancel').click()
    await at(cardPages.payPassword)
    expect(await field('Phone number').inputValue()).toBe('13800000001')
    expect(asked('SET_GC_PWD')).toEqual([])
  },
)

story(
  'a member with both cards can switch between them',
  { member: 'Lin', at: addressOf(cardPages.holderHome, { qlm_status: 1, card_status: 1 }) },
  async () => {
    await page.getByText('6,300.00').first().waitFor()
    await page
      .getByText(/You saved CNY/)
      .first()
      .waitFor()
    await button(/Vantoro pass/).click()
    // The pattern before it accepts any button whose name contains these words, while `exact`
    // accepts only the entry with precisely this name.
    await button('Vantoro pass', { exact: true }).click()
    await page.getByText('Nothing here yet').waitFor()
    await button('Invoice').click()
    await page.getByRole('dialog').getByText('No invoice is issued').waitFor()
    await back()
  },
)
