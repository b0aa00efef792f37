import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import type {} from '../src/phone/play'
import { askMemberFinance } from '../src/service/finance'
import { dayText } from '../src/service/days'
import { atService, choosePlayers, contact, openPlan, orderForm, paidPage, payPage, teeTimes, typePin } from './booking'
import { at, button, member, shown, story, type Story } from './phone'

const chen = { token: 'member-2', userInfo: { nick_name: 'Chen' }, loginStatus: 1 }

const due = (page: Page) => shown(page, orderForm).locator('.paybar .price').last()

const planFrom = (ahead: number, from = '07:00') => {
  const { id, offer } = openPlan(1, from, ahead)
  return `${orderForm}?combo_id=${id}&time_begin=${from}&time_to=${offer.to}`
}

const ordersSent = async (asked: Story['asked']) =>
  (await asked('GOLF_BEFORE_ORDER')).map(({ body }) =>
    body.startsWith('{')
      ? (JSON.parse(body) as Record<string, unknown>)
      : Object.fromEntries(new URLSearchParams(body)),
  )

story(
  'a round is chosen, made cheaper and ordered; then it can be paid',
  async ({ page, asked }) => {
    await page.locator('.offer', { hasText: '18 holes in the morning' }).getByRole('button', { name: 'Book' }).click()
    await choosePlayers(page, '07:30-08:00', 'Lin, Yue', 'Ann')
    await page.getByText('Lin Yue, Ann').waitFor()
    await page.getByRole('checkbox', { name: 'Cool box' }).click()

    await button(page, /^Order Method/).click()
    await page.getByRole('radio', { name: 'Guest reservation' }).click()
    await button(page, 'Complete').click()
    await button(page, /^Coupon/).click()
    await page.getByRole('radio', { name: 'CNY 100 off a round' }).click()
    await button(page, /^−CNY \d+$/).click()
    await page.getByRole('radio', { name: 'Do not use points' }).click()
    await button(page, 'Complete').click()
    await button(page, /^Remarks/).click()
    await page.getByPlaceholder('Please fill in your requirement').fill('Two left-handed sets')
    await button(page, 'Complete').click()

    await button(page, 'Book Now').click()
    await page.getByText('Enter contact name').waitFor()
    await page.getByRole('textbox', { name: 'Contact Person' }).fill('Lin Yue')
    await page.getByRole('textbox', { name: 'Phone number' }).fill('13800000001')
    await page.getByRole('textbox', { name: 'Email' }).fill('lin@example.com')
    const shownDue = await due(page).textContent()
    await button(page, 'Book Now').click()
    await at(page, payPage)
    const [order] = await ordersSent(asked)
    expect(order).toMatchObject({
      players: 'Lin Yue,Ann',
      playTeeTime: '07:30-08:00',
      coupon_no: '880120260101',
      points: 0,
      comments: 'Two left-handed sets',
      surcharge: [12, 13, 14],
      contactTel: '8613800000001',
      linkEmail: 'lin@example.com',
    })
    expect(await shown(page, payPage).locator('.price').first().textContent()).toBe(shownDue)
  },
  {
    stored: chen,
    at: `pagesB/golf/ball-lists/index?keyword=Moon%20Bay%20Cliffs&playDate=${dayText(openPlan(1, '07:00', 30).day)}`,
  },
)

story(
  'the card pays at once; where it cannot, the order waits on its pay page',
  async ({ page, asked, switches }) => {
    await choosePlayers(page, '07:00-07:30', 'Lin Yue')
    await button(page, 'Book Now').click()
    await typePin(page, '111111')
    await button(page, 'Try again').click()
    await switches({ ASK_PAYMENT_S: { refuse: 'Closed for tonight' } })
    await typePin(page, '202700')
    await page.getByText('Closed for tonight').waitFor()
    await at(page, payPage)
    await switches({ ASK_PAYMENT_S: {} })
    await page.getByRole('checkbox', { name: 'Vantoro Club' }).click()
    await button(page, 'Pay now').click()
    await typePin(page, '202700')
    await at(page, paidPage)
    expect((await ordersSent(asked)).map(({ gift_card_pwd }) => gift_card_pwd)).toEqual(['111111', '202700'])
    expect(await page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toContain('202700')
  },
  { stored: { ...member, _golf_input: contact }, at: planFrom(40) },
)

story(
  'a card that does not reach can be topped up or left out; extras are for as many players as they were ticked for',
  async ({ page, asked, switches }) => {
    const { data } = await atService(() => askMemberFinance('0'))
    await switches({
      MEMBER_FINANCE_INFO: { answer: { succeed: 1, data: { ...data, qlm: { ...data.qlm, qmx_balance: 500 } } } },
    })
    const coolBox = page.getByRole('checkbox', { name: 'Cool box' })
    await choosePlayers(page, '07:00-07:30', 'Lin Yue')
    await coolBox.click()
    await button(page, /Lin Yue/).click()
    await shown(page, teeTimes)
      .getByRole('button', { name: /^Number of Players/ })
      .click()
    await page.getByRole('dialog').getByRole('button', { name: '4' }).click()
    await button(page, 'Confirm').click()
    await expect.poll(() => coolBox.getAttribute('aria-checked')).toBe('false')

    for (const way of ['Recharge', /^Continue to place an order/]) {
      await button(page, 'Book Now').click()
      await typePin(page, '202700')
      await page.getByRole('radio', { name: way }).click()
      await button(page, 'Submit').click()
      if (way !== 'Recharge') continue
      await at(page, 'pagesA/user/chongzhi/index')
      await page.goBack()
    }
    await at(page, payPage)
    expect(await ordersSent(asked)).toMatchObject([{ playPeopleCount: 4, surcharge: [12, 13] }])
  },
  { stored: { ...member, _golf_input: contact }, at: planFrom(70) },
)

story(
  'nothing is lost with the network, and an order whose answer got lost is not made again',
  async ({ page, asked }) => {
    await choosePlayers(page, '08:00-08:30', 'Lin Yue')
    await button(page, /^Order Method/).click()
    await page.getByRole('radio', { name: 'Guest reservation' }).click()
    await button(page, 'Complete').click()
    await page.context().setOffline(true)
    await button(page, 'Book Now').click()
    await page.getByText('Poor network connection').waitFor()
    await page.context().setOffline(false)

    await page.route(
      /cmd=SUBMIT_ORDERS/,
      async route => {
        await route.fetch()
        await route.abort()
      },
      { times: 1 },
    )
    await button(page, 'Book Now').click()
    await page.getByRole('dialog').getByRole('button', { name: 'View Booking' }).click()
    await at(page, payPage)
    expect((await ordersSent(asked)).length).toBe(1)
  },
  { stored: { ...chen, _golf_input: contact }, at: planFrom(50) },
)

story(
  'groups start one after another, each player with both names',
  async ({ page, asked }) => {
    const fields = shown(page, teeTimes).getByRole('textbox')
    await button(page, 'Choose a tee time').click()
    await button(page, 'West 16:00').click()
    await button(page, 'Add Tee Time & Player').click()
    expect(await button(page, 'West 16:00').isDisabled()).toBe(true)
    await button(page, 'East 16:10').click()
    for (const [place, name] of ['Li', 'Si 1', 'Wu', 'Mei'].entries()) await fields.nth(place).fill(name)
    await button(page, 'Confirm').click()
    await page.getByText('Li Si').waitFor()
    await button(page, 'Book Now').click()
    await at(page, payPage)
    expect((await ordersSent(asked))[0]).toMatchObject({
      playPeopleCount: '2',
      'player_list[0][play_time]': 'West-16:00',
      'player_list[1][player_pinyins][0]': 'Wu~#~Mei',
      'pinyin[1]': 'Yue',
    })
  },
  { stored: { ...chen, _golf_input: contact }, at: planFrom(60, '16:00') },
)
