import { expect } from 'vitest'
import { comboWish, tripWish } from '../sandbox/for-tests'
import { plainPackages } from '../sandbox/travel/catalogue'
import { depositOf, placesLeft } from '../sandbox/travel/trip/terms'
import { checkoutPages } from '../src/checkout/pages'
import { golfPages } from '../src/golf/pages'
import { ordersPages } from '../src/orders/pages'
import { addDays, today } from '../src/service/days'
import { signInPages } from '../src/sign-in/pages'
import { travelPages } from '../src/travel/pages'
import { addressOf, asked, at, back, button, dayButton, field, page, shown, story, switches } from './phone'

const fillIn = async (email?: string) => {
  await field('Contact person').fill('Lin Yue')
  await field('Phone number').fill('13800000001')
  if (email) await field('Email').fill(email)
}
const payFromBalance = async () => {
  await page.getByRole('checkbox', { name: 'Account balance' }).click()
  await button('Pay now').click()
}

const trip = plainPackages.find(({ id }) => String(id) === tripWish().tourism_id)!

story(
  'a package is booked for two with a deposit, and cancelled after reading what that costs',
  { member: 'Lin', at: addressOf(travelPages.plainPackage, { tourism_id: trip.id }) },
  async () => {
    await button('Book now').click()
    await at(travelPages.packageOrderForm)
    await button('Submit').click()
    await page.getByText('Please enter the contact person’s name').waitFor()
    await fillIn('lin@example.com')
    await button('+1').click()
    await button(/^Travel date/).click()
    const day = addDays(today(), 20)
    await dayButton(day).click()
    await at(travelPages.packageOrderForm)
    await button('Submit').click()
    await at(checkoutPages.tripPay)
    expect(asked('CREATE_TRIP_ORDER')).toMatchObject([{ adult_num: '2', area_code: '86', player_name: 'Lin Yue' }])
    const due = 2 * depositOf(trip)
    await shown(checkoutPages.tripPay).getByText(due.toLocaleString('en')).first().waitFor()
    await payFromBalance()
    await button('View booking').click()
    await at(travelPages.packageOrder)
    await page.getByRole('listitem').filter({ hasText: 'Deposit paid' }).waitFor()

    await button('Cancel booking').click()
    await page.getByRole('dialog').getByText('half of the deposit').waitFor()
    await button('Confirm').click()
    await button('Submit').click()
    await shown(travelPages.packageOrder).getByRole('heading', { name: 'Cancelled' }).waitFor()
    expect(await button('Cancel booking').count()).toBe(0)
  },
)

story(
  'a package without a deposit is booked at once; a refusal can be mended in the form',
  {
    member: 'Lin',
    at: addressOf(travelPages.plainPackage, {
      tourism_id: plainPackages.find(other => !depositOf(other) && !placesLeft(other))!.id,
    }),
  },
  async () => {
    await button('Book now').click()
    await fillIn('lin@example.com')
    switches({ CREATE_TRIP_ORDER: { refuse: 'Closed for the holidays', times: 1 } })
    await button('Submit').click()
    await page.getByText('Closed for the holidays').waitFor()
    await button('Submit').click()
    await at(checkoutPages.packageBooked)
    await button('View booking').click()
    await at(travelPages.packageOrder)
    await shown(travelPages.packageOrder).getByRole('heading', { name: 'Processing' }).waitFor()
    expect(asked('CREATE_TRIP_ORDER').length).toBe(2)
  },
)

story('guests see a flash sale of the golf list, and sign in to buy it', { at: golfPages.flashSales }, async () => {
  await shown(golfPages.flashSales).locator('.sale').first().click()
  await at(travelPages.combo)
  await button('Book now').click()
  await button('Log in now').click()
  await at(signInPages.phoneSignIn)
})

story(
  'a flash-sale combo is bought, paid before its time runs out, and used with its codes',
  { member: 'Lin', at: addressOf(travelPages.combo, { wxa_id: comboWish().combo_id }) },
  async () => {
    await button('Book now').click()
    await fillIn()
    await button('Submit').click()
    await at(checkoutPages.comboPay)
    expect(asked('COMBO_SUBMIT_ORDER')).toMatchObject([{ quantity: '2', tel: '13800000001', special_buy: '1' }])
    await back()
    await at(ordersPages.myOrders)
    await shown(ordersPages.myOrders).locator('.card').first().click()
    await shown(travelPages.comboOrder).getByRole('timer').waitFor()
    await button('Pay').click()
    await payFromBalance()
    await button('View booking').click()
    await expect.poll(() => shown(travelPages.comboOrder).getByText('Ready to use').count()).toBe(2)
    expect(await button('Pay').count()).toBe(0)
  },
)
