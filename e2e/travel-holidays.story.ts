import { expect } from 'vitest'
import { comboWish, tripWish } from '../sandbox/for-tests'
import { members } from '../sandbox/members'
import { holidayOf } from '../sandbox/travel/catalogue'
import { depositOf } from '../sandbox/travel/trip/terms'
import { checkoutPages } from '../src/checkout/pages'
import { addDays, dayText, today } from '../src/service/days'
import { travelPages } from '../src/travel/pages'
import { payFromBalance } from './payment'
import { addressOf, asked, at, button, dayButton, field, page, shown, story } from './phone'

const { plainPackage, plainPackageForm, plainPackageOrder, combo, comboOrderForm, comboOrder } = travelPages
const { tourism_id } = tripWish()
const { combo_id } = comboWish()

const fillContact = async () => {
  await field('Contact person').fill('Lin Yue')
  await field('Phone number').fill('13800000001')
}
const payDue = async (due: number) => {
  await page.getByText(due.toLocaleString('en')).first().waitFor()
  await payFromBalance()
}

story(
  'a package is booked with a deposit for each guest; after cancelling, the refund can be requested later',
  { member: 'Lin', at: addressOf(plainPackage, { tourism_id }) },
  async () => {
    const { finance } = members[0]!
    finance.user_money = 50_000
    const day = addDays(today(), 20)
    await button('Book now').click()
    await at(plainPackageForm)
    await button(/^Travel date/).click()
    await dayButton(day).click()
    await at(plainPackageForm)
    await button('+1').click()
    await button('Submit').click()
    await shown(plainPackageForm).getByRole('alert').first().waitFor()
    expect(asked('CREATE_TRIP_ORDER')).toEqual([])
    await fillContact()
    await field('Email').fill('lin@example.com')
    await button('Submit').click()

    await at(checkoutPages.tripPay)
    expect(asked('CREATE_TRIP_ORDER')).toMatchObject([{ begin_date: dayText(day), adult_num: '2', area_code: '86' }])
    await payDue(depositOf(holidayOf(tourism_id)!) * 2)
    await at(checkoutPages.packagePaid)
    await button('View booking').click()

    await at(plainPackageOrder)
    await shown(plainPackageOrder).getByText('Deposit paid').first().waitFor()
    const sheet = page.getByRole('dialog')
    await button('Cancel booking').click()
    await sheet.getByRole('button', { name: 'Confirm' }).click()
    await sheet.getByRole('button', { name: 'Close' }).click()
    await button('Request refund').click()
    await sheet.getByRole('button', { name: 'Submit' }).click()
    await shown(plainPackageOrder).getByRole('heading', { name: 'Cancelled', exact: true }).waitFor()
    expect(finance.user_money).toBe(50_000)
  },
)

story(
  'a paid combo order has one voucher code per item',
  { member: 'Lin', at: addressOf(combo, { wxa_id: combo_id }) },
  async () => {
    members[0]!.finance.user_money = 50_000
    await button('Book now').click()
    await at(comboOrderForm)
    await button('+1').click()
    await fillContact()
    await button('Submit').click()
    await at(checkoutPages.comboPay)
    const [{ quantity }] = asked('COMBO_SUBMIT_ORDER') as [{ quantity: string }]
    await payDue(holidayOf(combo_id)!.price * Number(quantity))
    await at(checkoutPages.golfPaid)
    await button('View booking').click()
    await at(comboOrder)
    await expect
      .poll(() =>
        shown(comboOrder)
          .getByText(/^\d{8}$/)
          .count(),
      )
      .toBe(Number(quantity))
  },
)
