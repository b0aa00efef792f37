/*
 * Follows club memberships through the market: finding one, paying for it in two parts, cancelling
 * an order and offering a card for sale. The expected names, ids and amounts come mostly from one
 * offer that is taken from the sandbox when the module loads, so searches, screens and requests
 * are compared with the same data. Refused and lost answers are switched on in the middle of a
 * story, just before the step they concern, and the same step is then repeated to see what the app
 * has kept.
 */
import { expect } from 'vitest'
import { openOffer } from '../sandbox/club-market/for-tests'
import { checkoutPages } from '../src/checkout/pages'
import { clubMarketPages } from '../src/club-market/pages'
import { homePages } from '../src/home/pages'
import { amountText } from '../src/locales/amounts'
import { ordersPages } from '../src/orders/pages'
import { signInPages } from '../src/sign-in/pages'
import { orderWithPriceRise } from './booking'
import { payInApp } from './payment'
import { addressOf, asked, at, back, button, closed, field, open, page, shown, story, stored, switches } from './phone'

const { marketHome, search, cardList, cardDetail, orderForm, orderDetail, sellCard } = clubMarketPages
/**
 * Taken once and shared by the stories below. Prices are calculated from `plan.price` instead of
 * being written out, so they follow the sandbox data.
 */
const { membership, plan } = openOffer()
const { club, name, brand } = membership
const cardName = name[0]
/** The name contains non-breaking spaces, which the names of buttons have as plain ones. */
const startsWithCardName = new RegExp(`^${cardName.replace(/\s/g, '\\s')}`)
/**
 * The term and the price both have to match, as either alone could fit several offers. The page is
 * a parameter because pages that are still open could contain the same offer.
 */
const offer = (row: typeof cardList | typeof cardDetail) =>
  shown(row)
    .locator('.offer')
    .filter({ hasText: plan.term.name[0] })
    .filter({ hasText: amountText(plan.price) })
    .first()

story(
  'a membership can be found by region and brand, and paid with a deposit and a later balance',
  { member: 'Lin', at: homePages.home },
  async () => {
    await button('Membership', { exact: true }).click()
    await at(marketHome)
    await button('Search', { exact: true }).click()
    await page.getByText('Choose a membership card').waitFor()
    await button('Search over 10,000 memberships').click()
    await page.getByRole('textbox').fill(club.region.name[0])
    await button(new RegExp(`^${club.region.name[0]}`)).click()
    await at(marketHome)
    await button(club.region.name[0]).waitFor()
    await button('Search', { exact: true }).click()
    await at(cardList)
    await shown(cardList).getByText(cardName).first().waitFor()
    // Looks at the first request: a search by region carries the region's id as text and an empty
    // brand. The later search by brand sends region `0` instead.
    expect(asked('M_GET_MEMBERSHIP_LIST')[0]).toMatchObject({ region_id: String(club.region.id), brand_id: '' })

    await back()
    await at(marketHome)
    await shown(marketHome).getByRole('button', { name: club.region.name[0] }).first().click()
    await page.getByRole('textbox').fill(brand!.name[0])
    await button(new RegExp(`^${brand!.name[0]}`)).click()
    await at(cardList)
    // The search page has to be gone once a brand is chosen, instead of staying open beneath the
    // list.
    await closed(search)
    // The list page can be open before its request is recorded, so this polls the latest request
    // until it names the brand.
    await expect
      .poll(() => asked('M_GET_MEMBERSHIP_LIST').at(-1))
      .toMatchObject({ brand_id: String(brand!.id), region_id: '0' })
    // Both choices are remembered in the order in which they were made, the region first and the
    // brand second.
    expect(await stored('shipRegion')).toMatchObject([{ type: 'region' }, { type: 'brand' }])
    await button(startsWithCardName).click()

    await at(cardDetail)
    await offer(cardDetail).getByRole('button', { name: 'About the purchase' }).click()
    await page.getByRole('dialog').getByText('a deposit of 20%').waitFor()
    await button('Done').click()
    await offer(cardDetail).getByRole('button', { name: 'Buy' }).click()

    await at(orderForm)
    // Raises the quantity from 1 to 2, which is why the amounts below start from `plan.price * 2`.
    await button('+1').click()
    // A name of spaces can be submitted here, but is answered with a message and creates no order.
    // The single `M_SUBMIT_MEMBERSHIP_ORDER` expected below confirms that.
    await field('Contact person').fill('  ')
    await button('Buy', { exact: true }).click()
    await page.getByText('Enter the contact person’s name').waitFor()
    await field('Contact person').fill('Lin Yue')
    await field('Phone number').fill('13800000001')
    await page.getByRole('textbox', { name: 'Remarks (optional)' }).fill('A locker by the window')
    await shown(orderForm)
      .locator('.paybar')
      .getByText(amountText(plan.price * 2))
      .waitFor()
    // The click is handed over as a function, so the helper decides when it happens.
    await orderWithPriceRise('M_MEMBERSHIP_ORDER_INFO', () => button('Buy', { exact: true }).click())
    await at(checkoutPages.clubPay)
    expect(asked('M_SUBMIT_MEMBERSHIP_ORDER')).toEqual([
      expect.objectContaining({ price_id: String(plan.id), quantity: '2', remarks: 'A locker by the window' }),
    ])
    // The deposit is 20% of two memberships, thus `price * 2 / 5`. With a price of 1,000 the total
    // is 2,000, the deposit 400 and the balance 1,600, which is the `price * 8 / 5` expected
    // later.
    await page
      .getByText(amountText((plan.price * 2) / 5))
      .first()
      .waitFor()
    await page.getByText('Deposit due').waitFor()
    await pay()
    await shown(checkoutPages.clubPaid)
      .getByText(amountText((plan.price * 2) / 5))
      .waitFor()
    await button('View order').click()

    await at(ordersPages.myOrders)
    await shown(ordersPages.myOrders).getByRole('button', { name: startsWithCardName }).first().click()
    await at(orderDetail)
    await shown(orderDetail).getByText('Deposit paid').waitFor()
    await button('Pay the balance').click()
    await page
      .getByText(amountText((plan.price * 8) / 5))
      .first()
      .waitFor()
    await pay()
    // Opens the order by the id in the latest request for its details, so the check does not
    // depend on where the payment ends.
    await open(addressOf(orderDetail, { order_id: asked('M_MEMBERSHIP_ORDER_INFO').at(-1)!.order_id as string }))
    await shown(orderDetail).getByText('Deposit paid').waitFor()
    // Waiting for `detached` also succeeds if the button has not been rendered yet. The wait for
    // `Deposit paid` before it makes sure that the order is on the screen.
    await button('Pay the balance').waitFor({ state: 'detached' })
  },
)

/**
 * Declared below the story that calls it. This works as long as `story` only registers its
 * function and runs it after the module has loaded.
 */
const pay = async () => {
  await payInApp()
  await at(checkoutPages.clubPaid)
  await page.getByText('Payment successful').waitFor()
}

story('an unpaid membership order can be cancelled', { member: 'Lin', at: ordersPages.myOrders }, async () => {
  const unpaid = shown(ordersPages.myOrders).locator('article').filter({ hasText: 'One holder' }).first()
  await unpaid.getByRole('button').first().click()
  await at(orderDetail)
  await button('Cancel order').click()
  await page.getByRole('dialog').getByRole('textbox').fill('Another club')
  // Refuses just the first attempt. The second `Confirm` follows without reopening the dialog or
  // typing the reason again, so a refusal has to leave both in place.
  switches({ CANCEL_SKIING_ORDER: { refuse: 'Not now', times: 1 } })
  await button('Confirm').click()
  await page.getByText('Not now').waitFor()
  await button('Confirm').click()
  await shown(orderDetail).getByRole('heading', { name: 'Cancelled' }).waitFor()
  // `count` does not wait, so the heading `Cancelled` has to appear first.
  expect(await shown(orderDetail).locator('.paybar').count()).toBe(0)
})

// No member is given, so the story starts signed out and choosing a region leads to the sign-in
// prompt.
story('guests are asked to sign in before the membership list opens', { at: marketHome }, async () => {
  await button('Hainan').click()
  await button('Log in now').click()
  await at(signInPages.phoneSignIn)
})

story(
  'a membership can be offered for sale; missing fields are marked, and deleted photos are not sent',
  { member: 'Lin', at: addressOf(cardDetail, { id: membership.id }) },
  async () => {
    await button('I want to sell my card').click()
    await at(sellCard)
    await button('Submit').click()
    await page.getByText('Please choose: Brand').waitFor()
    await page.getByText('Please confirm this').waitFor()
    // Confirming without choosing takes the value at which each picker stands. For the brand and
    // the source this is the `1` expected in the request.
    for (const label of ['Kind of membership', 'Years left', 'Brand', 'New or used', 'Source']) {
      await button(new RegExp(`^${label}`)).click()
      await button('Confirm').click()
    }
    // Runs in the browser and decides which pictures the album returns, so it has to come before
    // `Add photos`.
    await page.evaluate(() =>
      window.phone.album('/sandbox/pictures/membership-1.svg', '/sandbox/pictures/membership-2.svg'),
    )
    await button('Add photos').click()
    await shown(sellCard).getByText('(2/9)').waitFor()
    // Of the two photos one remains, and `media_list` must therefore have exactly one entry.
    await shown(sellCard).getByRole('button', { name: 'Delete' }).first().click()
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await shown(sellCard).getByText('(1/9)').waitFor()
    await page.getByRole('checkbox').click()
    // The offer arrives but its answer is lost. The form cannot know this, so the next `Submit`
    // warns about a possible duplicate and sends again only after a confirmation.
    switches({ M_SELL_CARD: { drop: 'after', times: 1 } })
    await button('Submit').click()
    await page.getByText('Poor network connection').waitFor()
    await button('Submit').click()
    await page.getByText('It may have arrived').waitFor()
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await page.getByText('Your card has been submitted').waitFor()
    await at(cardDetail)
    const offer = { agree: '1', brand_id: '1', from: '1', media_list: [expect.anything()] }
    // Two equal requests are correct here, because the member agreed to send the offer again.
    expect(asked('M_SELL_CARD')).toMatchObject([offer, offer])
    expect(asked('M_SELL_CARD')[0]).toMatchObject({ dynamic: { 11: '110', 12: '120' } })
  },
)
