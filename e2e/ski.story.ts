import { expect } from 'vitest'
import { nextTicket, planOf } from '../sandbox/ski/for-tests'
import { comingDays } from '../sandbox/ski/season'
import { openTickets } from '../sandbox/ski/tickets'
import { checkoutPages } from '../src/checkout/pages'
import { homePages } from '../src/home/pages'
import { mapsPages } from '../src/maps/pages'
import { addDays, dayText, today } from '../src/service/days'
import { signInPages } from '../src/sign-in/pages'
import { skiPages } from '../src/ski/pages'
import { payFromBalance } from './payment'
import {
  addressOf,
  asked,
  at,
  back,
  button,
  dayButton,
  field,
  hold,
  open,
  page,
  shown,
  stored,
  story,
  switches,
} from './phone'

const { skiHome, resortList, resortDetail, orderForm, orderDetail } = skiPages
const ticket = nextTicket()
const { resort, day } = ticket
const { name: town } = resort.town
const region = { id: resort.town.id, type: 'region', name: town[0] }
const card = () => shown(resortList).locator('.resort').filter({ hasText: resort.name[0] })

story(
  'ski tickets can be found by region and date, and bought with a coupon and points',
  { member: 'Lin', at: homePages.home },
  async () => {
    await button('Ski', { exact: true }).click()
    await at(skiHome)
    await button('Search').click()
    await page.getByText('Choose a region or ski resort').waitFor()
    await button('Enter a region or ski resort').click()
    await page.getByRole('textbox').fill(town[0])
    await button(new RegExp(`^${town[0]}`)).click()
    await at(skiHome)
    await button(dayText(addDays(today(), 2))).click()
    await dayButton(day).click()
    await at(skiHome)
    await button(dayText(day)).waitFor()
    await page.waitForTimeout(500)
    await button('Search', { exact: true }).click()

    await at(resortList)
    await card().waitFor()
    expect(asked('GET_SKIING_LIST')[0]).toMatchObject({
      booking_date: dayText(day),
      region_id: String(region.id),
      skiing_id: '',
      sort_param_list: [{ sort_name: '', sort_order: '' }],
    })
    expect(await stored('searchHistory')).toMatchObject([{ icon: 'skiing', name: town[0], time: dayText(day) }])
    await card().getByRole('button', { name: resort.name[0] }).click()
    await at(resortDetail)
    const offer = shown(resortDetail).locator('.offer').filter({ hasText: ticket.kind.name[0] }).first()
    await offer.getByRole('button', { name: 'Book' }).click()

    await at(orderForm)
    await button('+1').click()
    await button('Pay', { exact: true }).click()
    await page.getByText('Enter the contact person’s name').waitFor()
    expect(asked('SUBMIT_SKIING_ORDER')).toEqual([])
    await field('Contact person').fill('Lin Yue')
    await field('Phone number').fill('13800000001')
    await button(/^Coupons/).click()
    await page.getByRole('radio', { name: /CNY 100 off/ }).click()
    await at(orderForm)
    await button('Don’t use points').click()
    await page.getByRole('radio', { name: /^Use 2,000/ }).click()
    await button('Done').click()
    const due = (ticket.price * 2 - 120).toLocaleString('en')
    await shown(orderForm).locator('.paybar').getByText(due).waitFor()
    await button('Pay', { exact: true }).click()

    await at(checkoutPages.skiPay)
    await page.getByText(due).first().waitFor()
    await payFromBalance()
    await at(checkoutPages.skiPaid)
    await shown(checkoutPages.skiPaid).getByRole('main').getByText('Payment successful').waitFor()
    await button('Continue booking').click()
    await at(resortDetail)
    expect(asked('GET_SKIING_INFO').at(-1)).toMatchObject({ skiing_id: String(resort.id), booking_date: dayText(day) })
    await back()
    await button('View booking').click()
    await at(orderDetail)
    await shown(orderDetail).getByText(resort.name[0]).waitFor()
    await shown(orderDetail).getByText(`${ticket.kind.name[0]} × 2`).waitFor()
  },
)

story(
  'a new date hides the old prices at once, and guests must sign in to book',
  { at: addressOf(resortDetail, { skiing_id: resort.id, booking_date: dayText(day) }) },
  async () => {
    const heading = shown(resortDetail).getByText(dayText(day))
    await heading.waitFor()
    await shown(resortDetail)
      .getByRole('button', { name: /^Book,/ })
      .first()
      .click()
    await button('Log in now').waitFor()
    await button('Cancel').click()

    const other = comingDays().find(found => +found !== +day && openTickets(resort, found).length)!
    const late = hold('GET_SKIING_INFO')
    await heading.click()
    await dayButton(other).click()
    await shown(resortDetail).getByText(dayText(other)).waitFor()
    expect(
      await shown(resortDetail)
        .getByRole('button', { name: /^Book,/ })
        .count(),
    ).toBe(0)
    await late()
    await shown(resortDetail)
      .getByRole('button', { name: /^Book,/ })
      .first()
      .click()
    await button('Log in now').click()
    await at(signInPages.phoneSignIn)
  },
)

story(
  'the resort list and its map can be sorted, and a resort opens from the map',
  {
    member: 'Lin',
    at: addressOf(resortList, region),
    stored: { _sel_skiing_date: dayText(day) },
  },
  async () => {
    await shown(resortList).locator('.resort').first().waitFor()
    await button('Sort and filter').click()
    await page.getByRole('radio', { name: 'Price: low to high' }).click()
    await button('Confirm').click()
    const order = [{ sort_name: 'prcie', sort_order: 'asc' }]
    await expect.poll(() => asked('GET_SKIING_LIST').at(-1)).toMatchObject({ sort_param_list: order })
    await shown(resortList).locator('.resort').first().waitFor()
    await button('Map').click()
    await at(mapsPages.skiMap)
    await page.getByText(/^Ski resorts shown: \d/).waitFor()
    await button('Filter').click()
    await page.getByRole('radio', { name: 'Rating: high to low' }).click()
    await button('Confirm').click()
    await expect
      .poll(() => asked('GET_SKIING_LIST').at(-1))
      .toMatchObject({ sort_param_list: [{ sort_name: 'skiing_score' }], page_param: { page_number: '1' } })
    await shown(mapsPages.skiMap).locator('.bubble').first().click()
    await shown(mapsPages.skiMap).locator('article button').click()
    await at(resortDetail)
    await back()
    await at(mapsPages.skiMap)
    expect(await shown(mapsPages.skiMap).locator('article').count()).toBe(0)
  },
)

story(
  'a sold-out ticket closes its order form, but not a page opened above it',
  { member: 'Lin', at: resortList },
  async () => {
    const answer = { succeed: 0, code: 20009, reason: '' }
    const late = hold('BEFORE_SKIING_ORDER', { answer })
    await open(addressOf(orderForm, planOf(ticket)))
    await open(skiHome)
    await late()
    await at(skiHome)
    await back()
    await shown(orderForm).getByText('This ski resort is sold out').waitFor()
    switches({ BEFORE_SKIING_ORDER: { answer } })
    await button('Try again').click()
    await page.getByRole('dialog').getByText('This ski resort is sold out').waitFor()
    await button('Confirm').click()
    await at(resortList)
  },
)
