// @vitest-environment happy-dom
import { beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { cardPages } from '@/card/pages'
import { rememberCarContact } from '@/booking/form/car-contact'
import { carRentalPages } from '@/car-rental/pages'
import { carServicePages } from '@/car-service/pages'
import { checkoutPages } from '@/checkout/pages'
import { askOrders } from '@/booking/order/service'
import { rememberContact } from '@/golf/order-form/contact'
import { askGolfOrder } from '@/golf/order/service'
import { golfPages } from '@/golf/pages'
import { rememberContact as rememberGuest } from '@/hotels/order-form/contact'
import { askHotelOrder } from '@/hotels/order/service'
import { hotelsPages } from '@/hotels/pages'
import { playInfo } from '@/golf/tee-times/play-info'
import { amountText } from '@/locales/amounts'
import { rememberRecipient } from '@/mall/order-form/recipient'
import { homePages } from '@/home/pages'
import { mallPages } from '@/mall/pages'
import { rememberContact as rememberSkier } from '@/ski/order-form/contact'
import { rememberContact as rememberHolder } from '@/club-market/order-form/contact'
import { clubMarketPages } from '@/club-market/pages'
import { purchaseForm } from '@/club-market/order-form/purchase-form'
import { askClubMarket, type PurchaseRequest } from '@/club-market/service'
import { ordersPages } from '@/orders/pages'
import { skiPages } from '@/ski/pages'
import { memberPages } from '@/member/pages'

import { wait } from '@/phone/idle'
import { pressSystemBack, showAgain, switchTab, type AnyPage } from '@/phone/pages'
import { simulatedApp, type SimulatedApp } from '@/phone/simulated-app'
import { addDays, dayText, today } from '@/service/days'
import { askMemberFinance } from '@/service/finance'
import { endSession } from '@/service/session'
import { signInPages } from '@/sign-in/pages'
import { rememberContact as rememberBuyer } from '@/travel/combo/combo-form'
import { askCombo } from '@/travel/combo/service'
import { rememberContact as rememberPackager } from '@/travel/golf-package/travellers-contact'
import { packageForm } from '@/travel/golf-package/package-form'
import { travelPages } from '@/travel/pages'
import { askTrip } from '@/travel/trip/service'
import { rememberContact as rememberTraveller } from '@/travel/trip/trip-form'
import { at, resetApp, buttonNamed, open, see, startApp, tap, type } from './app-for-tests'
import { accept, cancel, orderByNumber, acceptPart } from './booking/lifecycle'
import { openOffer, purchaseWish } from './club-market/for-tests'
import { allOrders, type Order } from './booking/order'
import { costOf } from './car-rental/cost'
import { keysOf } from './car-rental/for-tests'
import { findCar } from './car-rental/order/for-tests'
import { wantedRide } from './car-service/for-tests'
import { comboWish, filledForm, findPlan, orderRound, packageWish, reachSandbox, tripWish } from './for-tests'
import { isGolf } from './golf/order/booking'
import { nextTicket, ticketWish } from './ski/for-tests'
import { goodsForBoth, recipient } from './mall/for-tests'
import { isStay } from './hotels/order/booking'
import { chosenPlan, filledStay } from './hotels/order/for-tests'
import { members } from './members'
import { convert } from './money'
import { requests, setSwitch } from './switches'
import { golfPackages, holidayOf } from './travel/catalogue'
import { depositOf as packageDeposit } from './travel/golf-package/booking'
import { partyOf } from './travel/golf-package/party'
import { depositOf } from './travel/trip/terms'
import type { CommandKey } from './which-command'

/** No duplicate orders or payments, whatever happens between two taps. */

beforeAll(startApp, 60_000)
// Comes after the reset, so that the first member starts each test with this balance. The tests
// compare with it to see whether money was taken, and whether it came back.
beforeEach(async () => {
  await resetApp()
  members[0]!.finance.user_money = 50_000
})

/**
 * Counts the requests the sandbox has recorded for a command. This is how the tests tell one
 * payment from two, as the screen would look the same.
 */
const sent = (key: string) => requests.filter(request => request.key === key).length

/**
 * Makes the order directly in the sandbox and returns its live record. Tests can therefore change
 * the price or cancel it behind the page's back, and read the stage without asking the service.
 */
const toPay = async () => {
  const order = orderByNumber((await orderRound()).ordersId!)!
  open(checkoutPages.golfPay, { order_id: order.id })
  await see('Pay now')
  return order
}
/**
 * Works on whichever pay page is in front, so one has to be open already.
 */
const payFromBalance = async () => {
  await tap('Account balance')
  await tap('Pay now')
}

it('charges a changed sum only after the user has seen it', async () => {
  const order = await toPay()
  // The page has loaded the old price by now. The first tap may therefore only bring up the new
  // sum, without a payment request, and the second tap pays it.
  order.price += 100.5
  await payFromBalance()
  await see('The amount has changed')
  expect([order.stage, sent('ASK_PAYMENT_S')]).toEqual(['unpaid', 0])
  await tap('Pay now')
  await at(checkoutPages.golfPaid)
  await see('Payment successful')
  expect(members[0]!.finance.user_money).toBe(50_000 - order.price)
})

it('pays once after a double tap, and not for a cancelled order', async () => {
  await toPay()
  await tap('Account balance')
  const button = await buttonNamed('Pay now')
  // Both clicks happen in the same task, before Vue can render the button as disabled. The page's
  // own guard has to stop the second one.
  button.click()
  button.click()
  await at(checkoutPages.golfPaid)
  expect(sent('ASK_PAYMENT_S')).toBe(1)

  // Cancelled only once its pay page is open, so the page still takes it for payable when the
  // button is tapped. The count stays at the 1 of the first payment.
  cancel(await toPay())
  await tap('Pay now')
  await see('Cancelled')
  expect(sent('ASK_PAYMENT_S')).toBe(1)
})

it('pays an order whose pay page was opened below another one', async () => {
  const below = await toPay()
  const above = await toPay()
  await payFromBalance()
  await see('Payment successful')
  await tap('View booking')
  await at(golfPages.orderDetail)
  // The pay page of the first order was opened earlier and then covered by the second one. What
  // was kept from paying the upper order must not stop this payment.
  open(checkoutPages.golfPay, { order_id: below.id })
  await payFromBalance()
  await vi.waitFor(() => expect([above.stage, below.stage]).toEqual(['received', 'received']))
})

it('asks before paying again if only the payment app has reported the payment', async () => {
  const order = await toPay()
  await tap('WeChat Pay')
  await tap('Pay now')
  const app = (await vi.waitUntil(() => simulatedApp.value)) as Extract<SimulatedApp, { app: 'pay' }>
  // Fixes the service's answer at the unpaid state. From here on only the payment app says that
  // the money was sent, and the page gets no confirmation however often it asks.
  setSwitch('COURSE_ORDER_DETAIL', { answer: await askGolfOrder('COURSE_ORDER_DETAIL', { order_id: order.id }) })
  // Only timeouts are faked, so the date runs on normally. The loop takes the page through 20
  // seconds of waiting, and the async steps let answers come in between two of them.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  app.answer('pay')
  for (let second = 0; second < 20; second++) await vi.advanceTimersByTimeAsync(1000)
  vi.useRealTimers()
  await see('Payment made')
  await see(`Paid CNY ${amountText(order.price)}`)
  expect(document.querySelector('[data-page]:not([aria-hidden]) .paybar')!.textContent).not.toMatch(/Pay/)
  // Opening the pay page afresh mustn't forget the unconfirmed payment. The question comes before
  // anything is sent, so after "Cancel" the count is still 1.
  open(checkoutPages.golfPay, { order_id: order.id })
  await tap('Pay now')
  await see('An earlier payment may still be processing')
  await tap('Cancel')
  expect(sent('ASK_PAYMENT_S')).toBe(1)
})

/**
 * Ends with the tap and doesn't wait for the bank's page, as one of the tests leaves before that
 * page can open.
 */
const payByForeignCard = async () => {
  await tap('International credit card')
  const card = { 'Debit or credit card number': '4111111111111111', 'Name on card': 'Ann', 'Expiry date': '12/2049' }
  for (const [field, entry] of Object.entries({ ...card, 'Security code': '737' })) await type(field, entry)
  await tap('Pay now')
}

it('shows a payment that arrives after the bank’s page was closed', async () => {
  const order = await toPay()
  await payByForeignCard()
  await at(checkoutPages.bankPage)
  await tap('Got it')
  // Going back from the bank's page must make the pay page look at the order again. The payment is
  // accepted only after that look has been counted, so it takes a later one to find it.
  const asked = sent('COURSE_ORDER_DETAIL')
  pressSystemBack()
  await vi.waitFor(() => expect(sent('COURSE_ORDER_DETAIL')).toBe(asked + 1), 10_000)
  // The field counts hundredths although it's called yuan, while the price is in whole yuan: a
  // price of 850 is accepted as 85,000.
  accept(order, [{ from: 'outside', yuan: order.price * 100 }])
  await see('Payment successful')
  // The fee is rounded up to a whole yuan. For a price of 850, 3% is 25.5, so the fee is 26 and
  // the total 876.
  const fee = Math.ceil(order.price * 0.03)
  await see(`Paid +3% handling fee CNY ${amountText(fee)}CNY ${amountText(order.price + fee)}`)
})

it.each([{ refuse: 'Busy' }, { drop: true }])(
  'pays by foreign card although its surcharge is unknown (%o), and shows the sum from the record',
  async outage => {
    setSwitch('GET_FOREIGN_CARD_CHARGE', outage)
    const order = await toPay()
    await tap('International credit card')
    // Without an answer about the surcharge the page can announce a fee but no amount. The result
    // page likewise shows only the price of the order, and no fee that nobody has confirmed.
    await see('+ handling fee')
    await payByForeignCard()
    await at(checkoutPages.bankPage)
    accept(order, [{ from: 'outside', yuan: order.price * 100 }])
    open(checkoutPages.golfPaid, { order_id: order.id, order_type: 'golf' })
    await see('Payment successful')
    await see(`Paid CNY ${amountText(order.price)}`)
  },
)

it('sends no payment after the user has left the page while its key was on the way', async () => {
  const order = await toPay()
  setSwitch('SECRET_TRADE_KEY', { delay: 1500 })
  await payByForeignCard()
  // The switch may be reset only after the request has arrived, as it would otherwise be answered
  // without the delay. Once it's reset, the second payment gets its key at once.
  await vi.waitFor(() => expect(sent('SECRET_TRADE_KEY')).toBe(1))
  setSwitch('SECRET_TRADE_KEY', {})
  pressSystemBack()
  await at(ordersPages.myOrders)
  open(checkoutPages.golfPay, { order_id: order.id })
  await payFromBalance()
  await see('An earlier payment may still be processing')
  await tap('Cancel')
  // Outlasts the delay, so the first key has arrived by now. If the page that was left still sent
  // its payment, the count at the end would be 2.
  await new Promise(resolve => setTimeout(resolve, 1500))
  await tap('Pay now')
  await see('Payment successful')
  expect(sent('ASK_PAYMENT_S')).toBe(1)
})

it('asks before paying a membership twice, under either of its numbers, but not before paying its balance', async () => {
  await askClubMarket('M_SUBMIT_MEMBERSHIP_ORDER', purchaseForm.request(purchaseWish()) as PurchaseRequest)
  const [order] = allOrders() as [Order]
  open(checkoutPages.clubPay, { order_id: order.id })
  await tap('LAKALA')
  await tap('Pay now')
  await at(checkoutPages.cashierPage)
  pressSystemBack()
  await at(ordersPages.myOrders)
  // The first payment was started under the order's id, and this page is opened with its other
  // number. The reminder of the unfinished payment has to be found under both.
  open(checkoutPages.clubPay, { order_id: order.sn })
  await tap('Pay now')
  await see('An earlier payment may still be processing')
  await tap('Cancel')

  const { price, balance } = order
  // Settles the first part, so that only the balance is left. That is a payment of its own, and
  // the unfinished attempt at the first part must not raise the question again.
  accept(order, [{ from: 'outside', yuan: price * 100 }])
  open(checkoutPages.clubPay, { order_id: order.sn, order_type: 'balance' })
  await see(`CNY ${amountText(balance)}`)
  await tap('WeChat Pay')
  await payInApp()
  await see(`Paid CNY ${amountText(balance)}`)
})

it('shows what was paid for an order that was cancelled during the payment', async () => {
  const order = await toPay()
  await tap('WeChat Pay')
  await tap('Pay now')
  const app = (await vi.waitUntil(() => simulatedApp.value)) as Extract<SimulatedApp, { app: 'pay' }>
  // Slows down the page's look at the order. This leaves time to cancel it after the payment has
  // been received, but before the page learns of either.
  setSwitch('COURSE_ORDER_DETAIL', { delay: 500 })
  app.answer('pay')
  await vi.waitFor(() => expect(order.stage).toBe('received'))
  cancel(order)
  await see('Cancelled')
  // The payment did arrive, so the page has to show the sum and not just the cancellation.
  await see(`Paid CNY ${amountText(order.price)}`)
})

it('refunds the paid part of a hotel order that was cancelled before the rest was paid', async () => {
  const { request } = await filledStay()
  const { order_id } = (await askHotelOrder('HOTEL_CREATE_ORDER', request)).data
  const order = orderByNumber(String(order_id))!
  // Pays CNY 300 of the price, as 30,000 counts hundredths. The pay page then asks for the price
  // less 300, and the refund covers those 300, which brings the balance back to 50,000.
  acceptPart(order, [{ from: 'balance', yuan: 30_000 }])
  open(checkoutPages.hotelPay, { order_id: order.id })
  await see(`CNY ${amountText(order.price - 300)}`)
  cancel(order)
  open(hotelsPages.orderDetail, { order_id: order.id })
  await tap('Request refund')
  await see('CNY 300')
  await tap('Submit')
  await see('Your refund request has been sent')
  expect(members[0]!.finance.user_money).toBe(50_000)
})

it('offers guests to sign in, and shows members only their own orders', async () => {
  const { id } = await toPay()
  endSession()
  open(checkoutPages.golfPay, { order_id: id })
  await see('Please log in first')
  await tap('Log in now')
  await at(signInPages.phoneSignIn)
  // Signs in as another member than the one who made the order. On the way back the pay page has
  // to load the order again, and mustn't show what it had loaded for the first member.
  reachSandbox('member-2')
  pressSystemBack()
  await see('This order does not exist')
})

it('reloads the order list when the time to pay an order is over', async () => {
  const page = await askOrders('GET_ORDER_LISTS', { page: 1, rows: 20, order_types: 'HOTEL_ORDER' })
  // Uses a row from the sandbox as the pattern, so that it has the fields of a real order. Its
  // time is then cut to one second, as the test can't wait for the real deadline.
  const unpaid = page.data.list.find(row => 'remaining_time' in row && Number(row.remaining_time) > 0)!
  setSwitch('GET_ORDER_LISTS', { answer: { ...page, data: { list: [{ ...unpaid, remaining_time: 1 }] } } })
  switchTab(ordersPages.myOrders)
  await see('00:01')
  // Counted while the countdown is still running, so that the reload at its end is what raises the
  // number.
  const before = sent('GET_ORDER_LISTS')
  await vi.waitUntil(() => sent('GET_ORDER_LISTS') > before, 5000)
})

it('refreshes the order list only while it is open, and not for deadlines that are past or weeks away', async () => {
  // One deadline has passed and the other is 30 days away. Those are 2,592,000,000 ms, more than
  // the 2,147,483,647 that setTimeout can hold, and a longer delay fires at once. A timer set to
  // the plain value would reload the list over and over.
  const list = [0, 30 * 86_400].map((remaining_time, index) => ({
    ...{ order_types: 'HOTEL_ORDER', order_id: String(index), hotel_order_status: 1 },
    remaining_time,
  }))
  setSwitch('GET_ORDER_LISTS', { answer: { succeed: 1, data: { list } } })
  switchTab(ordersPages.myOrders)
  await see('00:00')
  // Thirty days are 43,200 minutes, so the countdown reads 43199 as soon as it has started to run.
  await see('43199:')
  const before = sent('GET_ORDER_LISTS')
  await wait(300)
  switchTab(homePages.home)
  await at(homePages.home)
  // The list now lies behind the home page, so showing the app again mustn't make it ask for
  // orders.
  showAgain()
  await wait(300)
  expect(sent('GET_ORDER_LISTS')).toBe(before)
})

it('offers to cancel cars in the order list unless the service forbids it, and no refunds', async () => {
  // Only the first row may get a button. A missing button_cancel counts as permission and a 0
  // forbids cancelling, while the third row has a status for which the list offers nothing.
  const rows = [{ order_status: 3 }, { order_status: 3, button_cancel: 0 }, { order_status: 4 }]
  const list = rows.map((row, index) => ({ order_types: 'CAR_ORDER', order_id: String(index), ...row }))
  setSwitch('GET_ORDER_LISTS', { answer: { succeed: 1, data: { list } } })
  switchTab(ordersPages.myOrders)
  await buttonNamed('Cancel booking')
  const buttons = document.querySelectorAll('[data-page]:not([aria-hidden]) article .actions > button')
  expect([...buttons].map(({ textContent }) => textContent.trim())).toEqual(['Cancel booking'])
})

/**
 * Returns the button without tapping it, so that a test can click it twice in a row.
 */
const toTopUp = async () => {
  open(memberPages.topUp, {})
  await tap('CNY 1,000')
  return buttonNamed('Top up now')
}
/**
 * The payment app opens some time after the tap, so this waits for it before answering. It doesn't
 * wait for the page to react.
 */
const payInApp = async () => {
  await tap('Pay now')
  const app = (await vi.waitUntil(() => simulatedApp.value)) as Extract<SimulatedApp, { app: 'pay' }>
  app.answer('pay')
}

it('tops up once after a double tap, and shows success once the money has arrived', async () => {
  const button = await toTopUp()
  button.click()
  button.click()
  await at(checkoutPages.topUpPay)
  await see('Top-up amount CNY 1,000')
  await payInApp()
  await see('Top-up successful')
  expect([members[0]!.finance.user_money, sent('RECHARGE_ORDER_SUBMIT')]).toEqual([51_000, 1])
  pressSystemBack()
  await at(memberPages.topUp)
  // Topping up again makes a new order.
  ;(await toTopUp()).click()
  // The first top-up is complete, so the number of orders rises to 2. This is the opposite of the
  // next test, where the payment is still open.
  await at(checkoutPages.topUpPay)
  expect(sent('RECHARGE_ORDER_SUBMIT')).toBe(2)
})

it('continues with the same top-up while its payment may still arrive', async () => {
  ;(await toTopUp()).click()
  await see('Top-up amount')
  // Closes both ways to see the money arrive: the balance stays at its value before the payment,
  // and the log is refused. The page has to give up waiting without calling the top-up failed.
  setSwitch('MEMBER_FINANCE_INFO', { answer: await askMemberFinance('1') })
  setSwitch('BALCNE_LOG', { refuse: 'Busy' })
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  await payInApp()
  for (let second = 0; second < 20; second++) await vi.advanceTimersByTimeAsync(1000)
  vi.useRealTimers()
  await see('Your balance will be updated shortly')
  ;(await toTopUp()).click()
  await at(checkoutPages.topUpPay)
  // Still 1, as the page returns to the order it has already made. A new order could be paid in
  // addition to the first.
  expect(sent('RECHARGE_ORDER_SUBMIT')).toBe(1)
  // The service refuses a second payment, so the first one has arrived.
  await tap('Pay now')
  await see('may still be processing')
  ;[...document.querySelectorAll<HTMLElement>('[role=dialog] button')].at(-1)!.click()
  await see('Top-up successful')
  // It's 51,000 and not 52,000, so the money was added once although "Pay now" was tapped twice.
  expect(members[0]!.finance.user_money).toBe(51_000)
})

it('sells plans and cards, each at its price', async () => {
  // The third member, who is the one that "member-3" signs in below.
  const [, , emma] = members
  for (const [kind, wish] of [
    ['buy', { plan_id: '2', first_price: '1680', renew_price: '1344' }],
    ['renewal', { plan_id: '2', first_price: '1680', renew_price: '1344' }],
    ['apply', { card_id: '2', recharge_amount: '10000', plan_name: 'Q.L.M Gold' }],
  ] as const) {
    reachSandbox('member-3')
    open(cardPages.holderForm, { type: kind, ...wish })
    await type('Name on card', 'Emma Stone')
    await tap('Next')
    await at(checkoutPages.cardPay)
    await tap('Submit')
    const app = (await vi.waitUntil(() => simulatedApp.value)) as Extract<SimulatedApp, { app: 'pay' }>
    app.answer('pay')
    await see('Your membership is active')
  }
  const { qlm, qlm_entitlement_card: plan } = emma!.finance
  expect([qlm.qmx_balance, plan.real_name]).toEqual([10_000, 'Emma Stone'])
  // Buying and renewing add up to two terms of 365 days. If the renewal counted from today instead
  // of from the end of the first term, the plan would end after 365.
  expect(plan.expire_date).toBe(dayText(addDays(today(), 730)))
  // The first purchase costs first_price and the renewal renew_price. There is no third entry, as
  // the card's 10,000 is not paid through this command.
  expect(requests.filter(({ key }) => key === 'PAYMENT').map(({ fields }) => fields.due_amount)).toEqual([
    '1680',
    '1344',
  ])
})

/**
 * Takes an index into members, so 1 stands for the member with id 2. The time limit leaves out
 * older rounds and counts those the test has just made.
 */
const roundsOf = (member: number) =>
  allOrders().filter(order => isGolf(order) && order.member === members[member] && order.made > Date.now() - 60_000)

/** Fills in the order form, and returns its button. */
const toBook = async () => {
  const { id, offer } = findPlan(1, 'ahead')
  const { playInfo: players, ...contact } = (await filledForm()).entries
  rememberContact({ ...contact, linkEmail: 'ann@example.com' })
  open(golfPages.orderForm, { combo_id: String(id), time_begin: offer.from, time_to: offer.to ?? offer.from })
  await see('Choose a tee time')
  // The players are put into playInfo while the remark page covers the form. Going back has to
  // bring them into the form, and waiting for "Bo" makes sure of that before the button is used.
  open(golfPages.remark, {})
  await at(golfPages.remark)
  playInfo.set(players)
  pressSystemBack()
  await at(golfPages.orderForm)
  await see('Bo')
  return buttonNamed('Book now')
}

it('makes one order after a double tap, and reports it if the user has left the form', async () => {
  reachSandbox('member-2')
  // Holds back the first answer, so that the second click and the step back both happen while the
  // booking is under way. Later bookings aren't delayed.
  setSwitch('GOLF_BEFORE_ORDER', { delay: 300, times: 1 })
  const button = await toBook()
  button.click()
  button.click()
  pressSystemBack()
  await see('Booking submitted')
  expect(roundsOf(1).length).toBe(1)
  const again = await toBook()
  again.click()
  // The same booking is already there, so the form asks before it sends anything. The count at the
  // end shows that GOLF_BEFORE_ORDER was sent only once.
  await see('You may have made this booking already')
  setSwitch('COURSE_ORDER_DETAIL', { delay: 300, times: 1 })
  await tap('View booking')
  // Clicks the form's button while the existing booking is still loading. This must neither send a
  // second order nor keep the pay page from opening.
  again.click()
  await at(checkoutPages.golfPay)
  expect([roundsOf(1).length, sent('GOLF_BEFORE_ORDER')]).toEqual([1, 1])
})

/**
 * The price for two people in 20 days, in hundredths, so callers divide it by 100. Package, date
 * and number have to match the wish that the form is filled with.
 */
const priceOfPackage = () => partyOf(golfPackages[4]!, addDays(today(), 20), 2).price

const chooseRide = async () => {
  const { trip, cars, address } = wantedRide()
  rememberCarContact({ name: 'Ann', code: '86', number: '13800000001' })
  open(carServicePages.orderForm, {
    ...trip,
    date_list: JSON.stringify(trip.date_list),
    route_car_list: JSON.stringify(cars),
    days: '1',
    place_name: 'Sanya',
  })
  await tap('Pick-up time on day 1')
  // Confirms the time that the picker has already selected, as the test needs some time but no
  // particular one.
  await tap('Confirm')
  await type('Pick-up location', address)
}

it('orders a car once after a double tap, and refunds it once', async () => {
  await chooseRide()
  const button = await buttonNamed('Book now')
  button.click()
  button.click()
  await at(checkoutPages.carPay)
  await payFromBalance()
  await tap('View booking')
  await see('Phoenix Airport')
  expect([sent('SUBMIT_ROUTE_CAR_ORDER'), members[0]!.finance.user_money < 50_000]).toEqual([1, true])

  // The newest order comes first, so this is the ride that was just booked.
  const order = allOrders()[0]!
  cancel(order)
  pressSystemBack()
  open(carServicePages.orderDetail, { order_id: order.id })
  await tap('Request refund')
  const submit = await buttonNamed('Submit')
  submit.click()
  submit.click()
  // The full price is back, and the count shows that the second click sent no further request.
  await vi.waitFor(() => expect(members[0]!.finance.user_money).toBe(50_000))
  expect(sent('SUBMIT_REFUND_ORDER')).toBe(1)
})

const rememberRenter = () => {
  const local = { localCode: '', localNumber: '' }
  rememberCarContact({ name: 'Ann', code: '86', number: '13800000001', email: 'ann@example.com', ...local })
}
/**
 * One car for each booking form. A price in dollars has to be converted before it can be paid,
 * while a price in yuan is due as it stands.
 */
const inDollars = findCar({ currency: 'USD' })
const inYuan = findCar({ currency: 'CNY' })

it('offers the refund of a cancelled holiday again after the sheet was closed, even if its amount is unknown', async () => {
  const trip = (await askTrip('CREATE_TRIP_ORDER', { ...tripWish(), order_from: 1 })).data.order_id
  const golf = await packageForm.make(await packageWish())
  // The third entry marks the order whose sheet asks for a reason. The other row has none, so it's
  // undefined there and that check is skipped.
  for (const [row, order_id, reason] of [
    [travelPages.plainPackageOrder, trip],
    [travelPages.golfPackageOrder, 'id' in golf ? golf.id : '', true],
  ] as const) {
    const order = orderByNumber(order_id)!
    accept(order, [{ from: 'balance', yuan: order.price * 100 }])
    // Refuses the amount once only. The sheet then falls back on a general sentence about the
    // cancellation policy, but the cancellation itself still goes through.
    setSwitch('REFUND_INFO_OTHER', { refuse: 'Not for holidays', times: 1 })
    open(row, { order_id })
    await tap('Cancel booking')
    if (reason) await see('Why do you want to cancel?')
    await see('as far as the cancellation policy allows')
    const [field] = document.querySelectorAll<HTMLTextAreaElement>('[role=dialog] textarea')
    // Setting the value alone goes unnoticed by Vue, which listens for the input event. A sheet
    // without the field skips this step.
    if (field) Object.assign(field, { value: 'Rain' }).dispatchEvent(new Event('input', { bubbles: true }))
    await tap('Confirm')
    await see('Refund method')
    await see('Cancelled, refund open')
    await tap('Close')
    await tap('Request refund')
    await tap('Submit')
    // Both rounds start and end with the full balance, so a refund of the first order that is too
    // small or given twice would show up here.
    await vi.waitFor(() => expect(members[0]!.finance.user_money).toBe(50_000))
    expect(order.stage).toBe('cancelled')
  }
})

/**
 * Each row has the command that may be sent only once, a way to open the filled form, the pay page
 * and the sum it must show. The sum is worked out from the sandbox's own catalogue and not from
 * the form's query, so the test can tell which of the two is shown. Rows without a last entry use
 * a button called "Submit".
 */
const holidays: [
  name: string,
  order: CommandKey,
  openForm: () => unknown,
  payPage: AnyPage,
  due: string,
  submit?: string,
][] = [
  [
    'a package',
    'CREATE_TRIP_ORDER',
    () => {
      rememberTraveller({ name: 'Ann', code: '86', number: '13800000001', email: 'ann@example.com' })
      const asked = { title: 'Old towns', play_ball_price: '99999', book_amount: '0.50' }
      return open(travelPages.plainPackageForm, { ...asked, tourism_id: tripWish().tourism_id })
    },
    checkoutPages.tripPay,
    amountText(depositOf(holidayOf(tripWish().tourism_id)!)),
  ],
  [
    'a package of golf and hotel',
    'TRAVEL_FOUR',
    async () => {
      const { tourism_id, day: time, name, phone, email, area_code: code } = await packageWish()
      rememberPackager({ name, number: phone, email, code })
      const asked = { title: 'Dunes', travel_sn: '', num: '2', time, price_type: '2' }
      // The query wants whole yuan, so the price is divided by 100. It agrees with the catalogue,
      // and no notice about a changed price is expected for this row.
      open(travelPages.travellers, { ...asked, total_price: String(priceOfPackage() / 100), tourism_id })
      await type('1. Name', 'Ann')
      await type('2. Name', 'Bo')
    },
    checkoutPages.packagePay,
    amountText(packageDeposit(priceOfPackage()) / 100),
    'Book now',
  ],
  [
    'a combo',
    'COMBO_SUBMIT_ORDER',
    () => {
      rememberBuyer({ name: 'Ann', code: '86', number: '13800000001' })
      // The minimum of 2 sets the quantity, which is why twice the catalogue's price is due. The
      // special_price in the query plays no part in that sum.
      const asked = { combo_name: 'Dunes', start_time: '', start_vaild_time: '', end_vaild_time: '', min_quantity: '2' }
      return open(travelPages.comboOrderForm, { ...asked, special_price: '0.1', combo_id: comboWish().combo_id })
    },
    checkoutPages.comboPay,
    amountText(2 * holidayOf(comboWish().combo_id)!.price),
  ],
  [
    'a ski ticket',
    'SUBMIT_SKIING_ORDER',
    () => {
      rememberSkier(ticketWish().contact)
      return open(skiPages.orderForm, ticketWish().plan)
    },
    checkoutPages.skiPay,
    amountText(nextTicket().price),
    'Pay',
  ],
  [
    'a membership with a deposit',
    'M_SUBMIT_MEMBERSHIP_ORDER',
    () => {
      rememberHolder(purchaseWish().contact)
      // The sum due at first is a fifth of the plan's price: for a plan at 10,000 that would be
      // 2,000.
      const { membership: id, plan: price_id } = purchaseWish()
      return open(clubMarketPages.orderForm, { id, price_id })
    },
    checkoutPages.clubPay,
    amountText(openOffer().plan.price / 5),
    'Buy',
  ],
  [
    'goods',
    'SUBMIT_ORDER',
    () => {
      rememberRecipient(recipient)
      return open(mallPages.orderForm, { goods_id: String(goodsForBoth().id) })
    },
    checkoutPages.mallPay,
    amountText(goodsForBoth().price + goodsForBoth().postage),
    'Submit order',
  ],
  [
    'a rented car',
    'CREATEORDER',
    async () => {
      rememberRenter()
      open(carRentalPages.bookingForm, keysOf(inDollars).quote)
      // This form starts without a driver, so one has to be picked before it can be sent.
      await tap('Add main driver')
      await tap('林悦')
    },
    checkoutPages.rentalPay,
    amountText(convert(costOf(inDollars).total, 'USD', 'CNY')),
    'Book now',
  ],
  [
    'a rented car of the Chinese channel',
    'ZUCHECREATEORDER',
    async () => {
      rememberRenter()
      open(carRentalPages.bookingFormChina, keysOf(inYuan).package)
      // Here the driver appears without being picked. Waiting for the name keeps the test from
      // submitting before the form has loaded it.
      await see('林悦')
    },
    checkoutPages.rentalPayChina,
    amountText(costOf(inYuan).total),
    'Book now',
  ],
]

it.each(holidays)(
  'makes one order of %s after a double tap, and shows the price from its record',
  async (name, key, openForm, payPage, due, submit = 'Submit') => {
    // Keeps the first request open during both clicks. If the form sent a second one, it would be
    // counted too.
    setSwitch(key, { delay: 300, times: 1 })
    await openForm()
    const button = await buttonNamed(submit)
    button.click()
    button.click()
    await at(payPage)
    await see(`CNY ${due}`)
    expect(sent(key)).toBe(1)
    // These two forms were opened with another price.
    const isOther = document.body.textContent!.includes('The price has changed')
    // Works both ways: the notice must appear for these two, and must not appear for a form whose
    // price hasn't changed.
    expect(isOther).toBe(['a package', 'a combo'].includes(name))
  },
)

it('makes one hotel order while the PIN is entered, and charges the card only at the price shown', async () => {
  const [{ finance }] = members as [(typeof members)[0]]
  // Gives the card enough for the booking, so that a missing charge at the end can only be due to
  // the changed price.
  finance.qlm.qmx_balance = 20_000
  rememberGuest({ contact_name: 'Lin', phone: '13800000001', phone_area_code: '86', email: '' })
  open(hotelsPages.bookingForm, chosenPlan())
  await see('Q.L.M member booking')
  await type('Surname', 'LIN')
  await type('Given name', 'YUE')
  const submit = await buttonNamed('Submit')
  submit.click()
  submit.click()
  // Closing the PIN entry leaves the order unpaid. Submitting again has to go on with that order,
  // as HOTEL_CREATE_ORDER may be sent only once.
  await tap('Cancel')
  await tap('Submit')
  const typePin = async (digits: string) => {
    for (const digit of digits) await tap(digit)
  }
  await typePin('111111')
  await tap('Try again')
  // The price has risen, and the user hasn't agreed to that.
  const order = allOrders().filter(isStay)[0]!
  order.price += 10
  await typePin('202700')
  await at(checkoutPages.hotelPay)
  await see('The price has changed')
  // Two PINs were entered, but just one payment request went out. The right PIN leads to the pay
  // page with the new price instead of a charge, and the card keeps its 20,000.
  expect([sent('HOTEL_CREATE_ORDER'), sent('HOTEL_PAYMENT'), order.stage]).toEqual([1, 1, 'unpaid'])
  expect(finance.qlm.qmx_balance).toBe(20_000)
})

it('counts down the time to pay a combo, and then leaves it to the service whether it can still be paid', async () => {
  const order = await askCombo('COMBO_SUBMIT_ORDER', { ...comboWish(), special_buy: 1, order_from: 1 })
  const { order_id } = order.data
  // Brings the deadline close enough to watch it pass, but leaves time to see the button first.
  orderByNumber(order_id)!.payUntil = Date.now() + 4000
  open(travelPages.comboOrder, { order_id })
  await buttonNamed('Pay')
  await see('Cancelled')
  await vi.waitFor(() => expect(document.querySelector('[data-page]:not([aria-hidden]) .paybar')).toBeNull())

  // The service hasn't cancelled it yet.
  const data = { order_status: 1, order_status_str: 'Unpaid', due_amount: 100, remaining_time: 0 }
  setSwitch('LIMIT_COMBO_ORDER_INFO', { answer: { succeed: 1, data } })
  open(travelPages.comboOrder, { order_id: '7' })
  await see('Unpaid 00:00')
  // Counted after the countdown has reached zero. Each new answer would again say 0 seconds, so a
  // page that reloads at zero would never stop asking.
  const before = sent('LIMIT_COMBO_ORDER_INFO')
  await buttonNamed('Pay')
  await wait(1500)
  expect(sent('LIMIT_COMBO_ORDER_INFO')).toBe(before)
})

it('shows no sums that the record of an order lacks', async () => {
  // Has a total but no sum due, and its currency is null. The page shows the total in CNY, but has
  // to leave the sum due out, as a missing value must not turn into "CNY 0".
  const data = { order_status: 1, order_status_name: 'Unpaid', total_amount: '1,200.50', currency_code: null }
  setSwitch('ORDER_DETAIL', { answer: { succeed: 1, data } })
  open(skiPages.orderDetail, { order_id: '7' })
  await see('Total CNY 1,200.50')
  expect(document.querySelector('[data-page]:not([aria-hidden])')!.textContent).not.toMatch(/Amount due|CNY 0/)
})

it('names a submitted package by the number that its own page shows', async () => {
  const order_id = (await askTrip('CREATE_TRIP_ORDER', { ...tripWish(), order_from: 1 })).data.order_id
  // Accepts the order with an empty list of payments, so it counts as submitted although no money
  // has come in.
  accept(orderByNumber(order_id)!, [])
  open(checkoutPages.packageBooked, { order_id, orderType: 'TRIP' })
  await see(`Booking no.${order_id}`)
})
