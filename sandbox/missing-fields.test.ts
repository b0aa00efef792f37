// @vitest-environment happy-dom
import { beforeAll, expect, it, vi } from 'vitest'
import { createApp, h } from 'vue'
import { carRentalPages } from '@/car-rental/pages'
import { carServicePages } from '@/car-service/pages'
import { clubMarketPages } from '@/club-market/pages'
import { cardPages } from '@/card/pages'
import { checkoutPages } from '@/checkout/pages'
import { communityPages } from '@/community/pages'
import { golfPages } from '@/golf/pages'
import { updateHomeCache } from '@/home/home-cache'
import { homePages } from '@/home/pages'
import { hotelsPages } from '@/hotels/pages'
import { invoicesPages } from '@/invoices/pages'
import { setUpTexts } from '@/locales'
import { mapsPages } from '@/maps/pages'
import { mallPages } from '@/mall/pages'
import { memberPages } from '@/member/pages'
import { ordersPages } from '@/orders/pages'
import { LivePage, type AnyPage } from '@/phone/page-stack'
import { livePageKey } from '@/phone/pages'
import { addDays, dayText, today } from '@/service/days'
import { loginStatus, userInfo } from '@/service/session'
import { skiPages } from '@/ski/pages'
import { travelPages } from '@/travel/pages'
import { preventReClick } from '@/ui/prevent-re-click'
import { allOrders, type Vertical } from './booking/order'
import { purchaseWish } from './club-market/for-tests'
import { wantedRide } from './car-service/for-tests'
import { keysOf } from './car-rental/for-tests'
import { findCar } from './car-rental/order/for-tests'
import { findPlan, reachSandbox } from './for-tests'
import type { Pay } from './golf/offers'
import { chosenPlan } from './hotels/order/for-tests'
import { nextTicket, planOf } from './ski/for-tests'
import { mapDeep, type Change } from './varying-format'
import { asStrings, paidInPart, poorer } from './poor-answers'

/** The real service may leave out fields that the sandbox sends. Pages must still show everything else. */

const asNumber: Change = value =>
  typeof value === 'string' && /^(0|[1-9]\d{0,14})(\.\d+)?$/.test(value) ? Number(value) : value
/**
 * Takes three capital letters for a currency, so a code such as "AGP" is dropped along with "CNY".
 */
const isCurrency = (value: unknown) => /^[A-Z]{3}$/.test(String(value))
/**
 * The typeof null is "object", so a null isn't a leaf and stays as it is.
 */
const isLeaf = (value: unknown) => typeof value !== 'object'
/**
 * Judges a list by its first item. An empty list fails, as its first item is undefined, and so
 * does a list of plain texts or numbers.
 */
const ofRecords = (value: unknown): value is object[] => Array.isArray(value) && typeof value[0] === 'object'

/** Faults that requests caught and took for an outage. */
const reported = vi.hoisted((): unknown[] => [])
// Vitest moves this call above the imports, so the pages get the replaced module too. That is why
// the array it fills has to come from vi.hoisted: an ordinary constant wouldn't exist yet.
vi.mock('@/phone/faults', async original => ({
  ...((await original()) as object),
  report: (fault: unknown) => reported.push(fault),
}))

/** With stored values that have only the required fields, as earlier versions of the app may have left them. */
const storedSparsely: Change = value => value
/**
 * An object and not a plain variable, as the hoisted mock below and the function that shows a page
 * have to share one flag that changes between two renders.
 */
const storage = vi.hoisted(() => ({ isSparse: false }))
vi.mock('@/phone/storage', async original => {
  const { stored, ...others } = (await original()) as typeof import('@/phone/storage')
  // Wraps the making of a key, not its reading. A key may be made long before the flag is set, so
  // the flag has to be looked up at each get and not here.
  const sparse: typeof stored = (name, kind, sample) => {
    const key = stored(name, kind, sample)
    // While the flag is set, a read gives the sample, whatever has been stored. The other
    // properties of the key are kept, so writing works as before.
    return { ...key, get: () => (storage.isSparse ? (sample as never) : key.get()) }
  }
  return { ...others, stored: sparse }
})

/**
 * Stands in for the whole answer. The fetch below compares with this very function, because it
 * would otherwise put the original succeed back over the 0.
 */
const refused: Change = () => ({ succeed: 0, reason: 'Busy' })
/**
 * Set by show before it mounts a page, and read by fetch when an answer has come. It's undefined
 * until then, so a request through the wrapped fetch before the first show would fail.
 */
let change: Change
/**
 * Turns a change of single values into a change of a whole answer, which is what fetch expects.
 */
const each = (by: Change) => (answer: unknown) => mapDeep(answer, by)
/** The number of pending requests. */
let pending = 0
// The order matters: fetch is wrapped last, around the one that is in place by then. Requests that
// the set-up itself makes are therefore neither changed nor counted.
beforeAll(async () => {
  reachSandbox()
  loginStatus.set(1)
  userInfo.set({ nick_name: 'Lin' })
  await setUpTexts()
  const reach = fetch
  globalThis.fetch = async (...request) => {
    // Counted before the first await, and taken back in finally, so that a failed request or an
    // unreadable answer doesn't keep settled waiting forever.
    pending++
    const answer = (await reach(...request)
      .then(came => came.json())
      .finally(() => pending--)) as Record<string, unknown>
    if (change === refused) return Response.json(refused(answer))
    const { succeed, status, code } = answer
    // The fields that tell success from failure are put back after the change. Without that, a
    // change that drops the leaves would drop succeed too, and the pages would be tested with
    // failures instead of gaps. A field that the answer never had is undefined here, and JSON
    // leaves it out.
    return Response.json({ ...(change(answer) as object), succeed, status, code })
  }
})

/** Waits until no request has been pending for a while, as an answer may lead to another request. */
const settled = async () => {
  // Ends after four rounds of 30 ms in a row without a pending request, about 120 ms. If a request
  // is pending after the third round, quiet falls from 2 to 0 and four more quiet rounds are
  // needed. The page also uses this time to render, as pending already falls before it has the
  // answer.
  for (let quiet = 0; quiet < 4; quiet = pending ? 0 : quiet + 1) await new Promise(done => setTimeout(done, 30))
}

/**
 * Renders one page under one change and returns what two renders can be compared by. The change
 * and the storage flag have to be set before the view is loaded and mounted, as reads and requests
 * may start right then.
 */
const show = async ([row, query]: [AnyPage, Record<string, string>], by: Change) => {
  change = by
  storage.isSparse = by === storedSparsely
  // Empties the lists kept for the home page, so that content from an earlier render can't fill
  // the gaps that this one is meant to have.
  updateHomeCache({ historyList: [], MapGuideList: [], imgList: [] })
  const live = new LivePage(1, row, query)
  const { default: view } = (await row.view!()) as { default: object }
  const box = document.body.appendChild(document.createElement('div'))
  const app = createApp(() => h('div', { class: 'scroller' }, [h(view)])).directive('preventReClick', preventReClick)
  // This is the shared array itself, so faults that requests caught and faults that Vue caught end
  // up in one list. It's emptied in place, since the mock keeps adding to the same array.
  const faults = reported
  faults.length = 0
  app.config.errorHandler = fault => faults.push(fault)
  // Vue's warnings, for instance about a missing prop, don't count as faults.
  app.config.warnHandler = () => {}
  app.provide(livePageKey, live).mount(box)
  // The page is mounted without the stack that would normally show it, so its show hooks are run
  // by hand.
  live.hooks.show.forEach(hook => hook())
  await settled()
  // The text content leaves attributes out, so labels for screen readers are added. Each goes on a
  // line of its own, which keeps the search for raw values below to one label at a time.
  const labels = [...box.querySelectorAll('[aria-label]')].map(element => element.getAttribute('aria-label'))
  const text = [box.textContent, ...labels].join('\n')
  // Has to be taken before unmounting, which empties the box. The faults are copied because the
  // next render clears the array. For a leaked value, raw holds the whole line around it, so that
  // a failure shows where it is. Prices are amounts with a currency, such as "CNY 350.5", or
  // numbers with thousands separators, such as "7,999"; a bare 350 isn't compared.
  const seen = {
    faults: [...faults],
    raw: /.*(undefined|null|NaN|\[object).*/.exec(text)?.[0],
    buttons: box.querySelectorAll('button').length,
    prices: text.match(/(?:CNY|JPY|USD|¥)\s?[\d.,]+|\d{1,3}(?:,\d{3})+(?:\.\d+)?/g),
  }
  app.unmount()
  return seen
}

/**
 * The table below calls this while it's being built, so the sandbox must start with enough unpaid
 * orders of the kind. If the nth is missing, reading its id throws and none of the tests in the
 * table run.
 */
const unpaid = (vertical: Vertical, nth = 0) =>
  allOrders().filter(order => order.vertical === vertical && order.stage === 'unpaid')[nth]!.id

const ownPackage = allOrders().find(({ vertical, member }) => vertical === 'golfAndHotel' && member.id === 1)!.id
/**
 * Counted from today, so that it lies ahead whenever the tests run.
 */
const inThreeWeeks = dayText(addDays(today(), 21))
const golfPackage = { tourism_id: '2', date: inThreeWeeks, num: '2' }

const planQuery = (course: number, pay: Pay) => ({ combo_id: String(findPlan(course, pay).id), time_begin: '07:00' })

const teeTimes = {
  ...{ time_begin: '07:00', time_to: '09:00', time_long: '60', bdate: inThreeWeeks },
  ...{ min_number_of_player: '1', max_number_of_player: '4' },
}

const ride = wantedRide({ days: 2 })
/**
 * A page query holds only strings, so the two lists travel as JSON.
 */
const trip = {
  ...ride.trip,
  date_list: JSON.stringify(ride.trip.date_list),
  route_car_list: JSON.stringify(ride.cars),
  place_name: 'Sanya',
}

/**
 * The wish and the page's query use different names for the same two values.
 */
const { membership: id, plan: price_id } = purchaseWish()
const purchase = { id, price_id }

const rented = keysOf(findCar())
/**
 * A rental from day 21 to day 24, returned where it was picked up.
 */
const carSearch = {
  ...{ pickup_date: inThreeWeeks, pickup_time: '10:00', pickup_iata: 'AGP' },
  ...{ dropoff_date: dayText(addDays(today(), 24)), dropoff_time: '10:00', dropoff_iata: 'AGP' },
}

/**
 * Pairs a pay page with the kind of order it's for. The literal types that "as const" keeps are
 * what lets the names index checkoutPages further down.
 */
const payings = [
  ['golfPay', 'golf'],
  ['comboPay', 'combo'],
  ['tripPay', 'trip'],
  ['hotelPay', 'hotel'],
  ['skiPay', 'ski'],
  ['clubPay', 'club'],
  ['carPay', 'car'],
  ['rentalPay', 'rental'],
  ['mallPay', 'mall'],
] as const

// Each row is a title, a page and its query. The rows are built when the tests are collected,
// before beforeAll runs, so their ids come from the sandbox's initial data. Pay pages get the id
// under both order_id and order_sn, so that one kind of row serves them all.
it.each<[string, AnyPage, Record<string, string>]>([
  ['home', homePages.home, {}],
  ['member centre', memberPages.memberCentre, {}],
  ['travel home', travelPages.travelHome, {}],
  ['travel search', travelPages.search, {}],
  ['holidays of a place', travelPages.holidayList, { region_id: '310', keyword: 'Sanya' }],
  ['theme', travelPages.themeBanner, { trip_banner_id: '101' }],
  ['package of golf and hotel', travelPages.golfPackage, { tourism_id: '2' }],
  ['choices of a package', travelPages.customise, golfPackage],
  [
    'travellers of a package',
    travelPages.travellers,
    { ...golfPackage, title: 'Sanya', travel_sn: 'GH2', time: inThreeWeeks, total_price: '7999.50', price_type: '2' },
  ],
  ['order of a package', travelPages.golfPackageOrder, { order_id: ownPackage }],
  ['package with a deposit', travelPages.plainPackage, { tourism_id: '12' }],
  ['flash-sale combo', travelPages.combo, { wxa_id: '9' }],
  ['holidays of a theme', travelPages.theme, { item: '{"theme_id":101}' }],
  ['golf home', golfPages.golfHome, {}],
  ['popular destinations', golfPages.hotDestinations, {}],
  ['flash sales', golfPages.flashSales, {}],
  ['course list', golfPages.courseList, { region: '310', navtitle: 'Sanya' }],
  ['course', golfPages.courseDetail, { golf_course_id: '1' }],
  ['album', golfPages.album, { id: '1', course_index_id: '1' }],
  ['order form', golfPages.orderForm, planQuery(1, 'ahead')],
  ['tee times', golfPages.teeTimes, teeTimes],
  ['order form for groups', golfPages.orderForm, planQuery(6, 'fee')],
  ['courses on a map', mapsPages.courseMap, {}],
  ['hotel home', hotelsPages.hotelHome, {}],
  ['hotel destinations', hotelsPages.hotDestinations, {}],
  ['hotel list', hotelsPages.hotelList, { region_id: '310', region_name: 'Sanya' }],
  ['hotel', hotelsPages.hotelDetail, { hotel_id: '4' }],
  ['hotels on a map', mapsPages.hotelMap, {}],
  ['hotel filter of the map', hotelsPages.mapFilter, {}],
  ['hotel booking form', hotelsPages.bookingForm, chosenPlan()],
  ['hotel order', hotelsPages.orderDetail, { order_id: unpaid('hotel') }],
  ['cancellation of a hotel order', hotelsPages.cancelOrder, { order_id: unpaid('hotel') }],
  ['ski home', skiPages.skiHome, {}],
  ['ski resorts', skiPages.resortList, { id: '8102', type: 'region', name: 'Niseko' }],
  ['ski resorts on a map', mapsPages.skiMap, {}],
  ['ski resort', skiPages.resortDetail, { skiing_id: '1' }],
  ['ski tickets', skiPages.orderForm, planOf(nextTicket())],
  ['ski order', skiPages.orderDetail, { order_id: unpaid('ski') }],
  ['car home', carServicePages.carHome, { type: 'car' }],
  ['routes of a trip', carServicePages.routes, { id: '310', type: 'region', ...trip }],
  ['cars of a trip', carServicePages.chooseCar, trip],
  ['route', carServicePages.routeDetail, { id: trip.route_id }],
  ['order form of a car', carServicePages.orderForm, trip],
  ['order of a car', carServicePages.orderDetail, { order_id: unpaid('car') }],
  ['cars to drive', carRentalPages.carList, { item1: JSON.stringify(carSearch) }],
  ['cars to drive in China', carRentalPages.carListChina, { clid: rented.package.clid }],
  ['car to drive', carRentalPages.carDetail, { ...rented.quote, daily_price: '20' }],
  ['car to drive in China', carRentalPages.carDetailChina, rented.package],
  ['stores of a car', carRentalPages.storeInfoChina, rented.package],
  ['nationalities', carRentalPages.nationality, {}],
  ['market for memberships', clubMarketPages.marketHome, {}],
  ['memberships', clubMarketPages.cardList, { regionid: '310' }],
  ['membership', clubMarketPages.cardDetail, { id: '1' }],
  ['issuer', clubMarketPages.issuer, { issuerid: '1' }],
  ['order form of a membership', clubMarketPages.orderForm, purchase],
  ['order of a membership', clubMarketPages.orderDetail, { order_id: unpaid('club') }],
  ['offer of a card', clubMarketPages.sellCard, {}],
  ['shops', mallPages.landing, {}],
  ['mall', mallPages.mallHome, {}],
  ['goods of a category', mallPages.productList, { category_id: '1' }],
  ['goods', mallPages.productDetail, { goods_id: '4' }],
  ['order form of goods', mallPages.orderForm, { goods_id: '4' }],
  ['orders of goods', mallPages.myOrders, {}],
  ['order of goods', mallPages.orderDetail, { order_id: unpaid('mall') }],
  ['order form of a car to drive', carRentalPages.bookingForm, rented.quote],
  ['order form of a car to drive in China', carRentalPages.bookingFormChina, rented.package],
  ['driver', carRentalPages.driverFormChina, { index: '0' }],
  ['order of a car to drive', carRentalPages.orderDetail, { order_sn: unpaid('rental') }],
  ['order of a car to drive in China', carRentalPages.orderDetailChina, { order_sn: unpaid('rental', 1) }],
  ['cancellation of a car to drive', carRentalPages.cancelReason, { order_sn: unpaid('rental') }],
  ['rules of a car to drive', carRentalPages.termsChina, rented.package],
  ['orders', ordersPages.myOrders, {}],
  ['order', golfPages.orderDetail, { order_id: unpaid('golf', 1) }],
  ['order in groups', golfPages.orderDetail, { order_id: unpaid('golf') }],
  ['order by its code', golfPages.orderByCode, { short_code: 'abc' }],
  ...payings.map(([name, vertical]): [string, AnyPage, Record<string, string>] => [
    name,
    checkoutPages[name],
    { order_id: unpaid(vertical), order_sn: unpaid(vertical) },
  ]),
  ['community', communityPages.community, {}],
  ['note', communityPages.postDetail, { community_id: '8990' }],
  ['article in blocks', communityPages.postDetail, { community_id: '8993' }],
  ['question', communityPages.questionDetail, { community_id: '8986', relation_type: '6' }],
  ['article', communityPages.articleDetail, { news_id: '310' }],
  ['ranking', { ...communityPages.community, view: () => import('@/community/ranking/Ranking.vue') }, {}],
  ['own posts', communityPages.myPosts, {}],
  ['own questions', communityPages.myQuestions, {}],
  ['likes received', communityPages.likesReceived, {}],
  ['comments received', communityPages.commentsReceived, {}],
  ['own likes', communityPages.myLikes, {}],
  ['card plans', cardPages.plans, {}],
  ['cards held', cardPages.holderHome, { qlm_status: '1', card_status: '1' }],
  ['wallet', memberPages.wallet, {}],
  ['top-up', memberPages.topUp, {}],
  ['points', memberPages.points, {}],
  ['points and tasks', memberPages.pointsTasks, {}],
  ['coupons', memberPages.couponWallet, {}],
  ['profile', memberPages.profile, {}],
  ['friends', memberPages.friends, {}],
  ['friend', memberPages.editFriend, { friend_id: '1' }],
  ['favourites', memberPages.favourites, {}],
  ['level', memberPages.levels, {}],
  ['growth', memberPages.growthLog, {}],
  ['feedback so far', memberPages.feedbackList, {}],
  ['about the app', memberPages.about, {}],
  ['invoices', invoicesPages.invoices, {}],
  ['orders to invoice', invoicesPages.invoiceOrders, { invoicetype: '2' }],
  ['invoice form', invoicesPages.invoiceForm, { money: '350.5', invoice_index_id: '1' }],
  ['invoice titles', invoicesPages.invoiceTitles, {}],
  ['result of a payment', checkoutPages.golfPaid, { order_id: unpaid('golf'), order_type: 'golf' }],
])('%s', async (_, ...page) => {
  // The reference for the comparisons below. It's checked for faults and raw values itself, as two
  // equal renders could otherwise just share the same fault.
  const whole = await show(page, value => value)
  expect(whole).toMatchObject({ faults: [], raw: undefined })
  expect(await show(page, asStrings)).toEqual(whole)
  // Only texts that look like ordinary numbers are converted: "350.5" becomes 350.5, while "007"
  // stays a text because its zeros would be lost. No information is missing, so the page has to
  // come out the same.
  expect(await show(page, each(asNumber))).toEqual(whole)
  // Puts entries that aren't records around the real ones: [a, b] becomes [null, a, b, []]. The
  // pages have to skip both, as the number of buttons and the prices must stay the same.
  expect(
    await show(
      page,
      each(value => (ofRecords(value) ? [null, ...value, []] : value)),
    ),
  ).toEqual(whole)
  // These changes take information away, so the result may differ from the reference. What must
  // still hold is that nothing throws and no raw value reaches the text, even if the service
  // refuses.
  for (const without of [
    each(value => (isLeaf(value) ? undefined : value)),
    each(value => (Array.isArray(value) ? null : value)),
    each(value => (isCurrency(value) ? null : value)),
    answer => poorer(paidInPart(answer)),
    storedSparsely,
    refused,
  ] satisfies Change[])
    expect(await show(page, without)).toMatchObject({ faults: [], raw: undefined })
})
