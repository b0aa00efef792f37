import { expect } from 'vitest'
import { goodsForBoth, goodsForPoints, recipient } from '../sandbox/mall/for-tests'
import { checkoutPages } from '../src/checkout/pages'
import { mallPages } from '../src/mall/pages'
import { memberPages } from '../src/member/pages'
import { signInPages } from '../src/sign-in/pages'
import { payFromBalance } from './payment'
import { addressOf, asked, at, back, button, field, page, shown, stored, story, switches } from './phone'

const { landing, mallHome, productList, productFilter, productDetail, orderForm, myOrders, orderDetail } = mallPages
const goods = goodsForBoth()
const redeemed = goodsForPoints()
const orderFormOf = (id: number) => addressOf(orderForm, { goods_id: String(id) })
const cash = (amount: number) => `CNY ${amount.toFixed(2)}`

const turnWheel = async (name: string, ...keys: string[]) => {
  await page.getByRole('dialog').getByRole('spinbutton', { name }).focus()
  for (const key of keys) await page.keyboard.press(key)
}

story(
  'goods can be found, ordered for points and money, paid, and seen among the orders',
  { member: 'Lin', at: memberPages.pointsTasks },
  async () => {
    await button('Redeem').click()
    await at(mallHome)
    await shown(mallHome).getByText('13,450').waitFor()
    await button(/^See all Sun and rain/).click()
    await at(productList)
    await shown(productList).locator('.ware').first().waitFor()
    await button('Filter').click()
    await at(productFilter)
    await page.getByRole('radio', { name: 'Price: low to high' }).click()
    await page.getByRole('radio', { name: 'Points + CNY' }).click()
    await button('Confirm').click()
    await expect
      .poll(() => asked('CATEGORY_GOODS').findLast(({ page_number }) => page_number === '1'))
      .toMatchObject({ order_by: 'PRICE_ASC', pay_combo: 'COMBO', page_size: '8' })
    await button(new RegExp(`^${goods.name[0]}`)).click()
    await at(productDetail)
    await button('Buy now').click()

    await at(orderForm)
    await button('+1').click()
    await button('+1').click()
    const due = 3 * goods.price + goods.postage
    await shown(orderForm).locator('dl').getByText(cash(due)).waitFor()
    await button('Submit order').click()
    await page.getByText('Please enter the recipient’s name').last().waitFor()
    expect(asked('SUBMIT_ORDER')).toEqual([])
    await field('Recipient’s name').fill('Lin Yue')
    await field('Phone number').fill('138 0000 0001')
    await button(/^Region/).click()
    await button('Confirm').click()
    await button(/^Region/).click()
    await turnWheel('Province', ...Array<string>(5).fill('ArrowUp'))
    await turnWheel('City', 'ArrowUp')
    await button('Confirm').click()
    await button(/广东省-深圳市-罗湖区/).waitFor()
    await field('Address').fill('8 Garden Road')
    await button('Submit order').dblclick()

    await at(checkoutPages.mallPay)
    await shown(checkoutPages.mallPay).locator('.trip .price').getByText(due.toFixed(2)).waitFor()
    expect(asked('SUBMIT_ORDER')).toMatchObject([
      {
        goods: [{ id: String(goods.id), quantity: '3' }],
        recipient: { name: 'Lin Yue', phone: '8613800000001', region: '广东省-深圳市-罗湖区', email: '' },
      },
    ])
    await payFromBalance()
    await at(checkoutPages.mallPaid)
    await shown(checkoutPages.mallPaid).getByRole('heading', { name: 'Redeemed' }).waitFor()
    await button('View order').click()
    await at(orderDetail)
    await shown(orderDetail).getByText('广东省-深圳市-罗湖区').waitFor()
    await back()
    await button('Back to mall').click()
    await at(landing)
    await button('Orders').click()
    await button('Mall orders').click()
    await at(myOrders)
    await button(`Cancel order, ${goods.name[0]}`).waitFor()
  },
)

story(
  'goods for points alone need no payment; after cancelling, the refund can be requested later',
  { member: 'Lin', at: orderFormOf(redeemed.id), stored: { recipients: recipient } },
  async () => {
    await button('Submit order').click()
    await at(checkoutPages.mallPaid)
    await button('View order').click()
    await at(orderDetail)
    await button('Cancel order').click()
    await page.getByText('Cancel this order?').waitFor()
    switches({ SUBMIT_CANCEL_ORDER: { refuse: '', times: 1 } })
    await button('Confirm').click()
    await page.getByText('The order could not be cancelled').waitFor()
    await button('Confirm').click()
    await page.getByRole('dialog').getByText(redeemed.points.toLocaleString('en')).waitFor()
    await page.getByRole('dialog', { name: 'Refund method' }).getByRole('button', { name: 'Close' }).click()
    await shown(orderDetail).getByText('Cancelled, refund open').waitFor()
    expect(asked('SUBMIT_REFUND_ORDER')).toEqual([])
    await button('Request refund').click()
    await button('Submit').click()
    await page.getByText('Your request has been sent').waitFor()
    await shown(orderDetail).getByRole('heading', { name: 'Cancelled', exact: true }).waitFor()
  },
)

story(
  'an order whose answer is lost is not sent again, and the delivery address is kept',
  { member: 'Lin', at: orderFormOf(goods.id), stored: { recipients: recipient } },
  async () => {
    switches({ SUBMIT_ORDER: { drop: 'after', times: 1 } })
    await button('Submit order').click()
    await page.getByText('You may have placed this order already').waitFor()
    await button('View order').click()
    await at(checkoutPages.mallPay)
    expect(asked('SUBMIT_ORDER').length).toBe(1)
    expect(await stored('recipients')).toMatchObject({ name: recipient.name, region: recipient.region })
  },
)

story('guests can browse the mall, and must sign in to buy', { at: mallHome }, async () => {
  await page.getByText('Log in to see your mall orders').waitFor()
  expect(asked('MEMBER_FINANCE_INFO')).toEqual([])
  await shown(mallHome).locator('.ware').first().click()
  await at(productDetail)
  await button('Buy now').click()
  await button('Log in now').click()
  await at(signInPages.phoneSignIn)
})
