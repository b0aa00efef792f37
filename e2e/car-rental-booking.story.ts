/*
 * Books rental cars through the app, once in English with a new driver and once in Chinese with a
 * saved one, and follows each order through payment to its own page. A shorter story leaves the
 * pay page and checks where that leads. Along the way the service is made to raise a price or lose
 * an answer, and the requests it received show whether an order was sent only once. The steps of a
 * story build on each other: a driver has to be saved before he can be chosen, and an order paid
 * before its page shows it as upcoming.
 */
import { expect } from 'vitest'
import { keysOf } from '../sandbox/car-rental/for-tests'
import { findCar } from '../sandbox/car-rental/order/for-tests'
import { carRentalPages } from '../src/car-rental/pages'
import { askCarRental } from '../src/car-rental/service'
import { checkoutPages } from '../src/checkout/pages'
import { ordersPages } from '../src/orders/pages'
import { orderWithPriceRise, savedContacts } from './booking'
import { payInApp } from './payment'
import {
  addressOf,
  asked,
  at,
  atService,
  back,
  button,
  field,
  open,
  page,
  shown,
  stored,
  story,
  switches,
} from './phone'
import { chinese } from './texts'

/**
 * Sheets can lie on top of each other, so the last one in the document is used.
 */
const dialog = () => page.getByRole('dialog').last()

story(
  'a rental car is booked with a new driver, paid and cancelled',
  {
    member: 'Emma',
    at: addressOf(carRentalPages.bookingForm, keysOf(findCar()).quote),
    stored: savedContacts,
  },
  async () => {
    const form = shown(carRentalPages.bookingForm)
    // Without a main driver the form has to ask for one instead of ordering.
    await button('Book now').click()
    await form.getByText('Please choose the main driver').waitFor()

    await button('Add main driver').click()
    await dialog().getByRole('button', { name: 'Add main driver' }).click()
    const driver = shown(carRentalPages.driverForm)
    await button('Save and use').click()
    await driver.getByRole('alert').first().waitFor()
    await field('Surname').fill('STONE')
    await field('Given name').fill('EMMA')
    await button(/^Date of birth/).click()
    await dialog().getByRole('spinbutton', { name: 'year' }).press('PageUp')
    await dialog().getByRole('button', { name: 'Confirm' }).click()
    await button(/^Nationality/).click()
    await button('Australia').click()
    await button(/^Driver’s license/).click()
    await dialog().getByRole('radio', { name: 'International driving permit' }).click()
    await button(/^Credit card/).click()
    await dialog().getByRole('radio', { name: 'Visa' }).click()
    await button('Save and use').click()

    // The new driver is not chosen automatically.
    await button('Add main driver').click()
    await dialog().getByRole('radio', { name: /STONE/ }).click()
    await button('Child seat, GPS, etc.').click()
    await form.getByRole('group', { name: 'Child seat' }).getByRole('button', { name: '+1' }).click()
    // The double click tries to order twice. Meanwhile the answer to `ORDERDETAIL` is held back
    // until the price has risen by 10.
    await orderWithPriceRise('ORDERDETAIL', () => button('Book now').dblclick())
    await at(checkoutPages.rentalPay)
    const [order, ...more] = asked('CREATEORDER')
    // The second click must not have created another order.
    expect(more).toEqual([])
    expect(order).toMatchObject({ first_name: 'STONE', last_name: 'EMMA', citizen_country_code: 'AU', days: '3' })
    // The extras travel as JSON text. One press of +1 on the child seat gives a single entry with
    // the value 1.
    expect(JSON.parse(String(order!.extra_service))).toEqual([expect.objectContaining({ value: 1 })])
    // The contact was stored as `contact_name` and `contact_phone`. After ordering, it is also
    // found under the names that this form uses.
    expect(await stored('_car_input')).toMatchObject({ telephone_no: '13800000001', full_name: 'Lin Yue' })

    await payInApp()
    await button('View booking').click()
    const booked = shown(carRentalPages.orderDetail)
    await booked.getByRole('heading', { name: 'Upcoming' }).waitFor()
    // The last of the buttons with this name belongs to the drop-off, so the page has to open at
    // that tab.
    await booked.getByRole('button', { name: 'Pick-up and drop-off instructions' }).last().click()
    await shown(carRentalPages.storeInfo).getByRole('tab', { name: 'Drop-off location', selected: true }).waitFor()
    await back()
    await button('Cancel booking').click()
    await button('Confirm').click()
    await page.getByText('Please enter a reason').waitFor()
    await page.getByRole('radio', { name: 'Another reason' }).click()
    await shown(carRentalPages.cancelReason).getByRole('textbox').fill('Rain')
    // The cancellation reaches the service, but its answer is lost once. The page still has to end
    // up showing the order as cancelled.
    switches({ BOOKINGCANCEL: { drop: 'after', times: 1 } })
    await button('Confirm').click()
    await booked.getByRole('heading', { name: 'Cancelled' }).waitFor()
    await button('Cancel booking').waitFor({ state: 'hidden' })
  },
)

story('leaving the payment of a rental leads to the list of rentals', { member: 'Lin' }, async () => {
  // The order number comes straight from the service, so the app has not shown the list before the
  // pay page opens.
  const { data } = await atService(() => askCarRental('ORDERLIST', { page: 1, limit: 5, status: '0' }))
  await open(addressOf(checkoutPages.rentalPay, { order_sn: data.list[0]!.order_sn }))
  await button('Pay now').click()
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay' }).waitFor()
  // Going back has to lead to the list both here, where the pay page was opened by its address,
  // and below, where it was opened from the list.
  await back()
  const list = shown(ordersPages.myOrders)
  await list.getByRole('button', { name: /^Pay/ }).first().click()
  await button('Pay now').waitFor()
  await back()
  await list.getByRole('button', { name: 'Car rental' }).waitFor()
})

story(
  'in Chinese, the saved driver is preselected, and an unknown licence type must be chosen again',
  {
    member: 'Lin',
    language: 'zh-Hans',
    at: addressOf(carRentalPages.bookingFormChina, keysOf(findCar({ currency: 'CNY' })).package),
    stored: savedContacts,
  },
  async () => {
    const form = shown(carRentalPages.bookingFormChina)
    await form.getByText('林悦').waitFor()
    await button('立即预订').click()
    // The saved driver is filled in, but his licence type is not recognised, so booking stops
    // here. The last button of the dialog leads to the driver's form.
    await dialog().getByText('驾照类型已无法识别').waitFor()
    await dialog().getByRole('button').last().click()
    await button(/^驾照类型/).click()
    await dialog().getByRole('radio', { name: '中国大陆驾照' }).click()
    await button('保存并使用').click()
    await form.getByText('中国大陆驾照').waitFor()

    // The order is created although its answer is lost. The page then offers to view the order,
    // which leads to payment, and the count of 1 shows that nothing was sent again.
    switches({ ZUCHECREATEORDER: { drop: 'after', times: 1 } })
    await button('立即预订').click()
    await button('查看订单').click()
    await at(checkoutPages.rentalPayChina)
    expect(asked('ZUCHECREATEORDER').length).toBe(1)
    await payInApp(undefined, chinese)
    await button('查看订单').click()
    const booked = shown(carRentalPages.orderDetailChina)
    await booked.getByRole('heading', { name: '待确认' }).waitFor()
    await button('车型基本险套餐').click()
    await dialog().getByText('车辆碰撞险').waitFor()
    // Going back closes just the sheet. The order page has to stay, as the next button is on it.
    await back()
    await button('预授权').click()
    await dialog().getByText('不接受带有银联标识的卡片').waitFor()
    await back()
    await booked.getByRole('heading', { level: 2 }).getByRole('button').click()
    await dialog().getByText('不保证品牌、型号和颜色').waitFor()
    await back()
    await button('订单条款').click()
    await shown(carRentalPages.agreementChina).getByRole('heading', { name: '租车条款' }).waitFor()
  },
)
