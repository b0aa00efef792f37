/*
 * Lets tests use the app's own services and form logic against the sandbox, in the same process. A
 * test calls reachSandbox first, which sets the member and the currency and replaces fetch; the
 * helpers that ask for offers or send orders rely on that shared state. For a round, filledForm
 * finds an open plan, asks for it like the app and calculates the money, and orderRound turns the
 * result into a request and sends it. The wishes for trips, combos and packages only prepare the
 * fields and leave the ordering to the test.
 */
import { vi } from 'vitest'
import { flashSales, golfPackages, plainPackages } from './travel/catalogue'
import { depositOf, placesLeft } from './travel/trip/terms'
import { playersOnCard, type OrderMethod } from '@/golf/order-form/price/order-methods'
import { orderMoney, type Wish } from '@/golf/order-form/price/order-money'
import type { OfferedPlan } from '@/golf/order-form/order-plan'
import { orderRequest, type OrderEntries, type OrderRequest } from '@/golf/order-form/submit/order-request'
import { askGolfOrder } from '@/golf/order/service'
import type { SingleTeeTime } from '@/golf/tee-times/play-info'
import { systemInfo } from '@/locales/interface-settings'
import { askMemberFinance } from '@/service/finance'
import { addDays, dayText, today } from '@/service/days'
import { token } from '@/service/session-record'
import { initialChoices, customisedPackage, sumOf } from '@/travel/golf-package/choices'
import type { PackageWish } from '@/travel/golf-package/package-form'
import { askGolfPackage } from '@/travel/golf-package/service'
import { courseOf } from './golf/courses'
import type { Pay } from './golf/offers'
import { plansOn } from './golf/plans'
import { service } from './service'

/** Helpers for tests of the app and of the sandbox. */

/** Sends the app's requests to the sandbox without a network. Dropped requests reject. */
export const reachSandbox = (member = 'member-1', currency = 'CNY') => {
  // The session, the settings and the replaced fetch are global, so they last beyond this call.
  // Calling it again with another member switches who asks from then on.
  token.set(member)
  systemInfo.set({ language: '4', currency, currency_val: '' })
  vi.stubGlobal('fetch', async (address: string, options?: RequestInit) => {
    // Request needs an absolute address outside a browser, so relative ones get a made-up host. An
    // address that is already absolute keeps its own.
    const answer = await service.fetch(new Request(new URL(address, 'http://sandbox'), options))
    // A real fetch rejects with a TypeError if no answer arrives, but resolves for error statuses.
    // The header is therefore turned into a rejection here, while other answers pass unchanged,
    // whatever their status.
    if (answer.headers.get('x-sandbox') === 'drop') throw new TypeError('No answer')
    return answer
  })
}

/** The course's next open plan with this kind of payment. */
export const findPlan = (course: number, pay: Pay) =>
  Array.from({ length: 30 }, (_, ahead) => plansOn(courseOf(course)!, addDays(today(), ahead + 10)))
    .flat()
    .find(
      ({ offer, state }) =>
        offer.pay === pay &&
        offer.cancel === (pay === 'ahead' || pay === 'atCourse' ? 'FREE_CANCEL' : 'CONDITION_CANCEL') &&
        state === 'open',
    )!

/**
 * Keeps the count, the joined text and both lists in step with the names. "Ann" and "Bo" give a
 * playPeopleCount of 2, players "Ann,Bo" and two entries in both names and player_pinyins.
 */
const teeTime = (playTeeTime: string, names: string[]): SingleTeeTime => ({
  playTeeTime,
  current: 0,
  playPeopleCount: names.length,
  players: names.join(','),
  names: names.map(name => ({ name, firstPinyin: '', lastPinyin: '' })),
  player_pinyins: names.map(() => '~#~'),
})

/**
 * What a test wants to differ from an ordinary order. Each part acts at another stage: wish before
 * the money is calculated, entries on the filled form, and changes on the finished request.
 * filledForm ignores changes; only orderRound applies them.
 */
export interface TestOrder {
  course?: number
  pay?: Pay
  /**
   * Goes into both the money and the entries. Setting the method only in wish or only in entries
   * would make the two disagree.
   */
  method?: OrderMethod
  /**
   * Their number is also the number of players that the price is calculated for.
   */
  names?: string[]
  /**
   * Overrides what orderMoney gets, so the price follows these changes.
   */
  wish?: Partial<Wish>
  /**
   * Replaces entries after the money is calculated, so a coupon_no given here doesn't change the
   * price.
   */
  entries?: Partial<OrderEntries>
  /** Changes to the request, such as a forged price. */
  changes?: Partial<OrderRequest>
}

/** A completed order form. */
export const filledForm = async ({
  course = 1,
  pay = 'ahead',
  method = 'normal',
  names = ['Ann', 'Bo'],
  wish,
  entries: more,
}: TestOrder = {}) => {
  // findPlan looks 10 to 39 days ahead and takes the first open plan with the fitting cancel type.
  // If there is none, the next line fails on found.id.
  const found = findPlan(course, pay)
  // Asks for the plan as the app does instead of using the sandbox's own object, so the form works
  // with what a customer would receive.
  const { data: offered } = (await askGolfOrder('COURSE_COMBO_DETAIL', { combo_id: String(found.id) })) as {
    data: OfferedPlan
  }
  const { data: finance } = await askMemberFinance('0')
  const plan = offered.data
  // The wish comes last, so it can replace each default, even the number of players.
  const money = orderMoney(plan, {
    method,
    players: names.length,
    onCard: playersOnCard(method, finance),
    usePoints: false,
    ticked: [],
    ...wish,
  })
  const entries: OrderEntries = {
    method,
    playInfo: teeTime(found.offer.from, names),
    linkMan: 'Ann',
    phoneCode: '86',
    contactTel: '13800000001',
    linkEmail: '',
    firstPinyin: '',
    lastPinyin: '',
    comments: '',
    is_wechat_addable: '',
    coupon_no: '',
    check_type: '',
    cardPassword: '',
    ...more,
  }
  return { plan, entries, money }
}

/** Orders a round like the order form. */
export const orderRound = async (order: TestOrder = {}) => {
  // Everything is sent as filledForm made it, except for the changes, which are laid over the
  // finished fields. A forged price thus reaches the sandbox, while the returned money still holds
  // what the form calculated, and a test can compare the two.
  const { plan, entries, money } = await filledForm(order)
  const [fields, way] = orderRequest(plan, entries, money)
  const taken = await askGolfOrder('GOLF_BEFORE_ORDER', { ...fields, ...order.changes }, { way })
  return { ...taken, money, plan }
}

/** Requests for holidays for two that aren't ordered yet. */
export const tripWish = () => ({
  tourism_id: String(plainPackages.slice(2).find(trip => depositOf(trip) && !placesLeft(trip))!.id),
  begin_date: dayText(addDays(today(), 20)),
  adult_num: 2,
  player_name: 'Ann',
  player_phone: '13800000001',
  area_code: '86',
  player_email: 'ann@example.com',
  order_remark: '',
  deposit: 1,
})
/**
 * Takes the fifth flash sale, so the catalogue needs at least five. Each call makes a new object
 * that a test may alter freely.
 */
export const comboWish = () => ({
  combo_id: String(flashSales[4]!.id),
  quantity: 2,
  linker_name: 'Ann',
  tel: '13800000001',
  area_code: '86',
  order_remark: '',
})

/** A package of golf and hotel for two, customised with the first tee times and ready to be ordered. */
export const packageWish = async ({ id } = golfPackages[4]!): Promise<PackageWish> => {
  const [tourism_id, day] = [String(id), dayText(addDays(today(), 20))]
  // Asks for two travellers, which has to match the two names returned below.
  const { data: offer } = await askGolfPackage('TRAVEL_ONE', { tourism_id, date: day, num: '2', uuid: '1' })
  // One time for each course, in the order of course_list. A course without tee times would make
  // this fail.
  const teeTimes = offer.course_list.map(({ tee_time }) => tee_time[0]!.time_name)
  const choices = { ...initialChoices(offer), teeTimes }
  // Sends the customised package before the wish is returned. The total_price below is summed from
  // the same offer and choices, so it belongs to exactly what was sent here.
  await askGolfPackage('TRAVEL_TWO', customisedPackage(tourism_id, offer, choices))
  return {
    tourism_id,
    day,
    names: ['Ann', 'Bo'],
    countrys: [],
    remarks: '',
    serial_num: '',
    name: 'Ann',
    phone: '13800000001',
    area_code: '86',
    email: 'ann@example.com',
    total_price: sumOf(offer, choices),
    use_points: 0,
  }
}
