/*
 * Puts the order forms through the same mishaps against the sandbox: a lost answer, a failing
 * search, a restart, a refusal. A table pairs each form with the command that makes its order and
 * one that finds it, so that switches can disturb either and the requests can be counted. A second
 * `createOrdering` stands for a restarted app, which knows of earlier attempts only from storage
 * and from the service's lists. The tests after the table use small forms of their own or goods
 * from the mall, and move the clock to check how long an earlier order matters.
 */
import { $t } from '@/locales'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { comboWish, filledForm, packageWish, reachSandbox, tripWish } from '../../../sandbox/for-tests'
import { packageWish as chineseCar, quoteWish } from '../../../sandbox/car-rental/order/for-tests'
import { wantedRide } from '../../../sandbox/car-service/for-tests'
import { purchaseWish } from '../../../sandbox/club-market/for-tests'
import { cancel, orderByNumber } from '../../../sandbox/booking/lifecycle'
import { golfPackages } from '../../../sandbox/travel/catalogue'
import { resetSandbox } from '../../../sandbox/reset'
import { clearSwitches, requests, setSwitch } from '../../../sandbox/switches'
import { chosenPlan, filledStay } from '../../../sandbox/hotels/order/for-tests'
import { chinaBooking } from '@/car-rental/order-form/china-booking'
import { internationalBooking } from '@/car-rental/order-form/international-booking'
import { rideForm } from '@/car-service/order-form/ride-form'
import { purchaseForm } from '@/club-market/order-form/purchase-form'
import { roundForm } from '@/golf/order-form/submit/round-form'
import { stayForm } from '@/hotels/order-form/submit/stay-form'
import type { CommandKey } from '../../../sandbox/which-command'
import { stored } from '@/phone/storage'
import { endSession } from '@/service/session'
import { goodsForm } from '@/mall/order-form/goods-form'
import { ticketsForm } from '@/ski/order-form/tickets-form'
import { ticketWish } from '../../../sandbox/ski/for-tests'
import { goodsWish } from '../../../sandbox/mall/for-tests'
import { comboForm } from '@/travel/combo/combo-form'
import { packageForm, type PackageWish } from '@/travel/golf-package/package-form'
import { tripForm } from '@/travel/trip/trip-form'
import { createOrdering, type OrderForm } from './ordering'

/**
 * `Wish` differs from form to form. Each entry is checked against its own type by `satisfies` and
 * then cast to `Case<never>`, as one array couldn't hold them otherwise.
 */
interface Case<Wish> {
  form: Pick<OrderForm<Wish, object>, 'kind' | 'whatOf' | 'make' | 'find'>
  /** The command that makes the order. */
  make: CommandKey
  /** A command that finds it. */
  find: CommandKey
  /**
   * A function, so that the wish is made within the test, after `beforeEach` has reset the
   * sandbox.
   */
  wish: () => Promise<Wish>
  /** The same order with a change. */
  edited: (wish: Wish) => Wish
  /** Another order. */
  other: () => Promise<Wish>
}

const dayLong = 24 * 3600 * 1000
/** Runs `act` with the clock moved by so many milliseconds. */
const later = async (by: number, act: () => Promise<unknown>) => {
  // Only `Date` is faked: timers still run in real time, so waiting inside `act` works as usual,
  // while stored times look older or, with a negative `by`, newer.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + by })
  // Restores the clock even if `act` fails, or the tests that follow would run at the wrong time.
  await act().finally(() => vi.useRealTimers())
}

const nextSpring = {
  begin: { date: '2040-03-01', time: '12:00' },
  end: { date: '2040-03-02', time: '12:00' },
}

/** All order forms. */
const forms: [name: string, form: Case<never>][] = [
  [
    'a round of golf',
    {
      form: roundForm,
      make: 'GOLF_BEFORE_ORDER',
      find: 'GET_ORDER_LISTS',
      wish: filledForm,
      // Changes only the email and keeps the round and its players, whereas `other` below has
      // different players.
      edited: wish => ({ ...wish, entries: { ...wish.entries, linkEmail: 'ann@example.com' } }),
      other: () => filledForm({ names: ['Ann'] }),
    } satisfies Case<Awaited<ReturnType<typeof filledForm>>> as unknown as Case<never>,
  ],
  [
    'a package with a deposit',
    {
      form: tripForm,
      make: 'CREATE_TRIP_ORDER',
      find: 'GET_ORDER_LISTS',
      wish: async () => tripWish(),
      edited: wish => ({ ...wish, order_remark: 'A room with a view' }),
      other: async () => ({ ...tripWish(), adult_num: 3 }),
    } satisfies Case<ReturnType<typeof tripWish>> as unknown as Case<never>,
  ],
  [
    'a package of golf and hotel',
    {
      form: packageForm,
      make: 'TRAVEL_FOUR',
      find: 'GET_ORDER_LISTS',
      wish: packageWish,
      edited: wish => ({ ...wish, remarks: 'Left-handed clubs, please' }),
      other: () => packageWish(golfPackages[5]),
    } satisfies Case<PackageWish> as unknown as Case<never>,
  ],
  [
    'a flash-sale combo',
    {
      form: comboForm,
      make: 'COMBO_SUBMIT_ORDER',
      find: 'GET_ORDER_LISTS',
      wish: async () => comboWish(),
      edited: wish => ({ ...wish, tel: '13800000002' }),
      other: async () => ({ ...comboWish(), quantity: 5 }),
    } satisfies Case<ReturnType<typeof comboWish>> as unknown as Case<never>,
  ],
  [
    'a stay in a hotel',
    {
      form: stayForm,
      make: 'HOTEL_CREATE_ORDER',
      find: 'GET_ORDER_LISTS',
      wish: filledStay,
      edited: wish => ({ ...wish, request: { ...wish.request, email: 'ann@example.com' } }),
      other: () => filledStay({ plan: chosenPlan({ rooms: 2 }) }),
    } satisfies Case<Awaited<ReturnType<typeof filledStay>>> as unknown as Case<never>,
  ],
  [
    'tickets for a ski resort',
    {
      form: ticketsForm,
      make: 'SUBMIT_SKIING_ORDER',
      find: 'GET_ORDER_LISTS',
      wish: async () => ticketWish(),
      edited: wish => ({ ...wish, contact: { ...wish.contact, contact_email: 'ann@example.com' } }),
      other: async () => ticketWish({ count: 5 }),
    } satisfies Case<ReturnType<typeof ticketWish>> as unknown as Case<never>,
  ],
  [
    'a car with a driver',
    {
      form: rideForm,
      make: 'SUBMIT_ROUTE_CAR_ORDER',
      find: 'GET_ORDER_LISTS',
      wish: async () => wantedRide(),
      edited: wish => ({ ...wish, message: 'Two bags' }),
      other: async () => wantedRide({ days: 2, time: '14:00' }),
    } satisfies Case<ReturnType<typeof wantedRide>> as unknown as Case<never>,
  ],
  [
    'memberships of a club',
    {
      form: purchaseForm,
      make: 'M_SUBMIT_MEMBERSHIP_ORDER',
      find: 'GET_ORDER_LISTS',
      wish: async () => purchaseWish(),
      edited: wish => ({ ...wish, remarks: 'A locker by the window' }),
      other: async () => purchaseWish({ quantity: 1 }),
    } satisfies Case<ReturnType<typeof purchaseWish>> as unknown as Case<never>,
  ],
  [
    'goods from the mall',
    {
      form: goodsForm,
      make: 'SUBMIT_ORDER',
      find: 'SHOP_ORDER_LIST',
      wish: async () => goodsWish(),
      edited: wish => ({ ...wish, recipient: { ...wish.recipient, remark: 'Ring twice' } }),
      other: async () => goodsWish({ count: 1 }),
    } satisfies Case<ReturnType<typeof goodsWish>> as unknown as Case<never>,
  ],
  [
    'a rented car',
    {
      form: internationalBooking.form,
      make: 'CREATEORDER',
      find: 'ORDERLIST',
      wish: quoteWish,
      // An edit can be more than text: the counts become zero, while the rest of the wish stays as
      // it was.
      edited: wish => ({ ...wish, counts: [0, 0, 0] }),
      other: () => quoteWish(nextSpring),
    } satisfies Case<Awaited<ReturnType<typeof quoteWish>>> as unknown as Case<never>,
  ],
  [
    'a rented car of the Chinese channel',
    {
      form: chinaBooking.form,
      make: 'ZUCHECREATEORDER',
      find: 'ZUCHEORDERLIST',
      wish: chineseCar,
      edited: wish => ({ ...wish, renter: { ...wish.renter, remark: 'Two bags' } }),
      other: () => chineseCar(nextSpring),
    } satisfies Case<Awaited<ReturnType<typeof chineseCar>>> as unknown as Case<never>,
  ],
]

// The tests count requests and search for orders, so anything left over from the test before would
// change their results.
beforeEach(() => {
  resetSandbox()
  endSession()
  reachSandbox()
  clearSwitches()
})

describe.each(forms)('%s', (_, { form, make, find, wish, edited, other }) => {
  // Counts only the command that makes the order; searches for it are in the same log.
  const sent = () => requests.filter(({ key }) => key === make).length

  it('is ordered once, even if the answer is lost, the app closed and the form corrected', async () => {
    const wanted = await wish()
    setSwitch(make, { drop: 'after', times: 1 })
    const first = await createOrdering(form).order(wanted)
    // The order was made although its answer was lost. It is found by searching, hence `exists`
    // and not `id`.
    expect(first).toEqual({ exists: expect.any(String) })

    // The app was closed, and the form is filled in again.
    const again = createOrdering(form)
    // Until the found order is settled, even a different wish is answered with it, and nothing
    // more is sent.
    expect([await again.order(edited(wanted)), await again.order(await other())]).toEqual([first, first])
    expect(sent()).toBe(1)
    // Tells the ordering that the user knows of this order, so that the next wish is sent and not
    // answered with it.
    again.settle((first as { exists: string }).exists)
    // The user wants another one: if its request is lost, the first order is no answer.
    setSwitch(make, { drop: true, times: 1 })
    // The second request never arrives. The first order is still in the list and looks the same,
    // but it was known before and so proves nothing.
    expect(await again.order(wanted)).toEqual({ unknown: true })
    // The third request: one made the first order, one was lost, and this one succeeds after the
    // minute in which the lost one could still have arrived.
    await later(60_000, async () =>
      expect([await again.order(wanted), sent()]).toMatchObject([{ id: expect.any(String) }, 3]),
    )
  })

  it('is not sent again while it is unknown whether it exists', async () => {
    const wanted = await wish()
    const { order } = createOrdering(form)
    // No answer, an error page and a refused search: none of them shows that the order is missing,
    // so each must leave it unknown.
    for (const silence of [{ drop: true }, { answer: '<h1>Bad gateway</h1>', status: 502 }, { refuse: 'Later' }]) {
      setSwitch(make, { drop: true })
      setSwitch(find, silence)
      expect(await order(wanted)).toEqual({ unknown: true })
    }
    // Only the first round sent the order; the other two just searched for it.
    expect(sent()).toBe(1)
    // After a minute, the first order can no longer arrive.
    clearSwitches()
    await later(60_000, async () => expect(await order(wanted)).toMatchObject({ id: expect.any(String) }))
  })

  it('is found when the same order is sent again after a restart, unless it was cancelled', async () => {
    const wanted = await wish()
    const made = (await createOrdering(form).order(wanted)) as { id: string }
    const { order } = createOrdering(form)
    // Nothing was lost here, yet the equal order in the list is reported first, so that a repeated
    // tap after a restart doesn't order twice.
    expect(await order(wanted)).toEqual({ exists: made.id })
    cancel(orderByNumber(made.id)!)
    // The anchors compare the whole number, as a new number could contain the old one.
    expect(await order(wanted)).toMatchObject({ id: expect.not.stringMatching(`^${made.id}$`) })
  })

  it('does not count as refused if the answer has no order number', async () => {
    // The service reports success, so an order may exist even though its number is missing.
    // Calling this a refusal would invite a second order.
    setSwitch(make, { answer: { succeed: 1 }, times: 1 })
    expect(await createOrdering(form).order(await wish())).toMatchObject({ unknown: true, reason: $t('systemError') })
  })

  it('is not blocked by an earlier one that was stored without its fields', async () => {
    // Has to be stored before `createOrdering` runs. The record has neither times nor a wish, and
    // must not be taken for an order that may still arrive.
    stored<object>('_wishes_under_way', 'personal', {}).set({ [form.kind]: {} })
    expect(await createOrdering(form).order(await wish())).not.toHaveProperty('unknown')
  })

  it('can be sent again after a refusal', async () => {
    const wanted = await wish()
    const { order } = createOrdering(form)
    setSwitch(make, { refuse: 'Sold out', times: 1 })
    expect(await order(wanted)).toMatchObject({ refused: { reason: 'Sold out' } })
    // A refusal is a definite answer, so the second attempt needs no waiting: the clock isn't
    // moved here.
    expect(await order(wanted)).toMatchObject({ id: expect.any(String) })
  })
})

it.each([
  ['after a restart', () => new Promise<never>(() => {})],
  ['when the connection has broken', () => Promise.reject(new Error('No answer'))],
])('waits for an order that the service may still create %s', async (_, make) => {
  // Stands for the service's list of orders: while it is empty, `find` gives undefined.
  const arrived: string[] = []
  const form = { kind: 'test', whatOf: () => ({}), make, find: async () => arrived[0] }
  vi.useFakeTimers()
  // Not awaited, as with the first `make` this promise never ends.
  void createOrdering(form).order({})
  // Lets the pending promises run, so that the first attempt is under way before the second one
  // starts.
  await vi.advanceTimersByTimeAsync(0)
  const again = createOrdering(form).order({})
  await vi.advanceTimersByTimeAsync(3000)
  // The order turns up three seconds into the wait. A single search at the start would miss it, so
  // `find` must be repeated within the next three seconds.
  arrived.push('1')
  await vi.advanceTimersByTimeAsync(3000)
  vi.useRealTimers()
  expect(await again).toEqual({ exists: '1' })
})

it('waits no longer than ten seconds for an order that was under way when the app ended', async () => {
  const find = vi.fn(async () => undefined)
  const form = { kind: 'test', whatOf: () => ({}), make: async () => ({ id: '1' }), find }
  // After 11 seconds, 49 of the 60 in `mayArriveUntil` are still left. As the record says
  // `isSending`, the wait ends after ten all the same.
  const sent = { what: {}, known: [], sentAt: Date.now(), mayArriveUntil: Date.now() + 60_000, isSending: true }
  stored<object>('_wishes_under_way', 'personal', {}).set({ test: sent })
  await later(11_000, async () => expect(await createOrdering(form).order({})).toEqual({ id: '1' }))
  // One search before sending is enough by then, without repeating it.
  expect(find).toHaveBeenCalledOnce()
})

it('does not wait if the clock has been set back', async () => {
  const form = {
    kind: 'test',
    whatOf: () => ({}),
    make: vi.fn(() => Promise.reject(new Error())),
    find: async () => undefined,
  }
  await createOrdering(form).order({})
  // The first attempt now seems to lie a day ahead. Going by its times alone, the wait would last
  // a day and a minute.
  await later(-dayLong, () => createOrdering(form).order({}))
  expect(form.make).toHaveBeenCalledTimes(2)
})

it('does not take goods ordered last week for an order whose answer was lost', async () => {
  const wanted = goodsWish()
  await createOrdering(goodsForm).order(wanted)
  setSwitch('SUBMIT_ORDER', { drop: true })
  // The list has an equal order from a week before. Reporting it as `exists` would make the user
  // believe that the lost order was made.
  await later(7 * dayLong, async () => expect(await createOrdering(goodsForm).order(wanted)).toEqual({ unknown: true }))
})

it('treats the same goods as a new order after a day', async () => {
  const wanted = goodsWish()
  await createOrdering(goodsForm).order(wanted)
  // Within the day, the same goods count as a repeated attempt, although the first order was
  // answered properly.
  expect(await createOrdering(goodsForm).order(wanted)).toMatchObject({ exists: expect.any(String) })
  // One millisecond past the day is enough for the same goods to be ordered anew.
  await later(dayLong + 1, async () =>
    expect(await createOrdering(goodsForm).order(wanted)).toMatchObject({ id: expect.any(String) }),
  )
})
