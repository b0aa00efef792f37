import { beforeEach, describe, expect, it, vi } from 'vitest'
import { usualCancellation } from '@/booking/order/cancel-commands'
import type { OrderForm } from '@/booking/order/ordering'
import type { Refund } from '@/booking/order/refund'
import { quoteWish } from '../../sandbox/car-rental/order/for-tests'
import { filledStay } from '../../sandbox/hotels/order/for-tests'
import { goodsWish } from '../../sandbox/mall/for-tests'
import { ticketWish } from '../../sandbox/ski/for-tests'
import { allOrders } from '../../sandbox/booking/order'
import { nextTick, watch } from 'vue'
import { ordersOf, accept, cancel, orderByNumber } from '../../sandbox/booking/lifecycle'
import { driversOf } from '../../sandbox/car-rental/drivers'
import { reachSandbox, orderRound, packageWish } from '../../sandbox/for-tests'
import { isGolf } from '../../sandbox/golf/order/booking'
import { members } from '../../sandbox/members'
import { groups } from '../../sandbox/community/groups/groups'
import { addComment, posts, publish, type Post } from '../../sandbox/community/posts/posts'
import { courseOf } from '../../sandbox/golf/courses'
import { hotelOf } from '../../sandbox/hotels/hotels'
import { resetSandbox } from '../../sandbox/reset'
import { reviewsAbout, type Kind } from '../../sandbox/reviews/reviews'
import { resortOf } from '../../sandbox/ski/resorts'
import { clearSwitches, onRequest, requests, setSwitch } from '../../sandbox/switches'
import type { SecondKey } from '../../sandbox/which-command'
import { changeGroups } from '@/community/groups/service'
import { askOwn, changeOwn } from '@/community/own/service'
import { changePosts, toISO88591 } from '@/community/posts/service'
import { changeReviews } from '@/reviews/service'
import { changeDrivers } from '@/car-rental/driver/service'
import { internationalBooking } from '@/car-rental/order-form/international-booking'
import { changeRental } from '@/car-rental/service'
import { changeCard } from '@/card/service'
import { changeClubMarket } from '@/club-market/service'
import { cancelRound } from '@/golf/order/cancel'
import { changeGolfOrder } from '@/golf/order/service'
import { stayForm } from '@/hotels/order-form/submit/stay-form'
import { changeHotelOrder } from '@/hotels/order/service'
import { askInvoices, changeInvoices, type InvoiceCommands } from '@/invoices/service'
import { askAccount, changeAccount } from '@/member/account/service'
import { changeCoupons } from '@/member/coupons/service'
import { formOf } from '@/member/profile/profile'
import { changeMember } from '@/member/service'
import { changeWallet } from '@/member/wallet/service'
import { $t } from '@/locales'
import { goodsForm } from '@/mall/order-form/goods-form'
import { goodsCancellation } from '@/mall/order/cancel'
import { questions, toast } from '@/phone/notices'
import { goBack, openPage, page, startAt } from '@/phone/pages'
import { ticketsForm } from '@/ski/order-form/tickets-form'
import { skiPay } from '@/ski/order/pay'
import { packageForm } from '@/travel/golf-package/package-form'
import { changeGolfPackage } from '@/travel/golf-package/service'
import type { ChangingKey } from './endpoints'
import { changeFavourites, isFavourite, toggleFavourite } from './favourites'
import { askFriends, changeFriends } from './friends'
import { lostChanges, nameOf, type About } from './lost-changes'
import { sendCommand, type Sends } from './requests'
import { endSession, userInfo } from './session'

type Shown = { reason?: string; msg?: string } | undefined
type Make = (fields: never, about?: About) => Promise<object | undefined>

interface Sample {
  /** Opens the form. */
  open: (show: (answer: Shown) => unknown) => Make
  fields: () => object | Promise<object>
  about?: () => About
  /** What the service holds of it, without identifiers, which differ from run to run. */
  held: () => Promise<unknown>
  /** An entry that reads the same is there already. */
  alike?: true
  /** It may have arrived although the service doesn't show it. */
  hidden?: true
  /** The service refuses the second request, so the result is only that it may have been made. */
  once?: true
}

/** Without second names of other commands, and commands that the app doesn't send. */
type ChangeKey = Exclude<ChangingKey, SecondKey | 'CLEAR_COMMUNITY_MSG_REMIND' | 'DELETE_QUESTION'>

const friendNames = async () => (await askFriends('GET_FRIEND_LIST', {})).data.map(({ friend_name }) => friend_name)
const firstFriend = async () => (await askFriends('GET_FRIEND_LIST', {})).data[0]!.friend_id
/** The texts have emoji, as the service stores them without. */
const friend = { friend_name: 'Ann 🙂Weaver', area_code: '86', mobile_phone: '1', email: '', is_send_msg: '0' }

const lin = members[0]!
/** A round with a remark. */
const round = () =>
  ordersOf(lin)
    .filter(isGolf)
    .find(({ remarks }) => remarks.length)!

const title = {
  invoice_type: 2,
  rise_name: 'Lin Yue 🙂',
  invoice_num: '',
  is_default: 0,
  address_phone: '',
  invoice_phone: '',
  account: '',
  invoice_account: '',
}
const titles = async () =>
  (await askInvoices('GET_INVOICE_RECORDS', {})).data.map(({ invoice_id: _, ...fields }) => fields)
/** Saves the title, and returns its identifier. */
const savedTitle = async () => {
  await changeInvoices('ADD_INVOICE_RECORDS')(title)
  return (await askInvoices('GET_INVOICE_RECORDS', {})).data[0]!.invoice_id
}
const invoiceRequest = async (): Promise<Sends<InvoiceCommands, 'INVOICE_ADD'>> => {
  const [month] = (await askInvoices('GET_LIST', { invoice_type: 2 })).data
  return {
    invoice_type: 3,
    customer_name: 'Lin',
    email: 'lin@example.com',
    open_content: 1,
    remarks: '',
    order_amount: 10,
    custom_amount: 10,
    open_detail: '',
    'invoice_index_id[]': [String(month!.data[0]!.id)],
  }
}
const savedDrivers = async () => driversOf(lin).map(({ id: _, ...driver }) => driver)

interface Order {
  order_id: string
  refund?: Refund
}
const ordered = async <Wish>({ make }: Pick<OrderForm<Wish, object>, 'make'>, wish: Wish): Promise<Order> => ({
  order_id: ((await make(wish)) as { id: string }).id,
})
const stages = async () => allOrders().map(({ vertical, stage }) => [vertical, stage])

/** A question by the member. */
const ask = () => publish({ kind: '6', author: 1, content: 'Which ball?' })
/** The identifier of the oldest of twelve answers, which is on the second page of lists. */
const answered = (question: Post, author = 2) =>
  Array.from(
    { length: 12 },
    (_, index) => addComment(question, author, [`Number ${index}`, ''], Date.now() + index).id,
  )[0]!
const community = async () =>
  posts.map(({ text, likes, comments, best }) => [text, [...likes.keys()], best, comments.map(({ text }) => text)])
const groupMembers = async () => groups.map(({ name, members }) => [name, [...members]])
const reviewsOf = (kind: Kind, place: number) => reviewsAbout(kind, place).map(({ text }) => text)

const samples: Record<ChangeKey, Sample> = {
  UPDATE_COLLECTION_STATUS: {
    open: show => changeFavourites('UPDATE_COLLECTION_STATUS', {}, show),
    fields: () => ({ is_collection: 1, collection_id: 1, collection_type: 'COURSE' }),
    held: async () => [...lin.favourites],
  },
  HTOTEL_ISCOLLECT: {
    open: show => changeFavourites('HTOTEL_ISCOLLECT', {}, show),
    fields: () => ({ is_collection: 1, collection_id: 1, collection_type: 'HOTEL' }),
    held: async () => [...lin.favourites],
  },
  CREATE_FRIEND: {
    open: show => changeFriends('CREATE_FRIEND', {}, show),
    fields: () => friend,
    held: friendNames,
    alike: true,
  },
  UPDATE_FRIEND: {
    open: show => changeFriends('UPDATE_FRIEND', {}, show),
    fields: async () => ({ ...friend, friend_id: await firstFriend(), friend_name: 'Bo' }),
    held: friendNames,
  },
  DELETE_FRIEND: {
    open: show => changeFriends('DELETE_FRIEND', {}, show),
    fields: async () => ({ friend_id: await firstFriend() }),
    held: friendNames,
  },

  // The community.
  COMMUNITY_LIKE: {
    open: show => changePosts('COMMUNITY_LIKE', {}, show),
    fields: () => ({ community_id: ask().id, like_type: '1' }),
    held: community,
  },
  BEST_ANSWER: {
    open: show => changePosts('BEST_ANSWER', {}, show),
    fields: () => ({ question_id: ask().id, answer_id: answered(posts[0]!) }),
    held: community,
  },
  CANCEL_BEST_ANSWER: {
    open: show => changePosts('CANCEL_BEST_ANSWER', {}, show),
    fields: () => {
      const question = ask()
      question.best = answered(question)
      return { question_id: question.id, answer_id: question.best }
    },
    held: community,
  },
  ARTICLETRAVELS_WORD_ADD: {
    open: show => changePosts('ARTICLETRAVELS_WORD_ADD', {}, show),
    fields: () => ({
      content: { title: toISO88591('三亚'), travel_content: toISO88591('Fog 🌫 – é') },
      upload_img_list: ['/fog.png'],
      is_uni: 1,
    }),
    held: community,
    alike: true,
  },
  ADD_QUESTION: {
    open: show => changePosts('ADD_QUESTION', {}, show),
    fields: () => ({ video_url: '', content: 'Which ball? 🏌️', image_list: [] }),
    held: community,
    alike: true,
  },
  ADD_COMMUNITY_COMMENT: {
    open: show => changePosts('ADD_COMMUNITY_COMMENT', {}, show),
    fields: () => ({ community_id: ask().id, content: 'Saved.' }),
    held: community,
    alike: true,
  },
  ANSWER_QUESTION: {
    open: show => changePosts('ANSWER_QUESTION', { id: posts[0]!.id }, show),
    fields: () => ({ question_id: ask().id, content: 'The yellow one 🙂.' }),
    held: community,
    alike: true,
  },
  ARTICLE_DEL: {
    open: show => changeOwn('ARTICLE_DEL', {}, show),
    fields: async () => {
      ask()
      const { data } = await askOwn('ARTICLETRAVELS_WORK_PERSONAL_LIST', { page: 1, page_size: 10 })
      return { travel_notes_id: data[0]!.id }
    },
    held: community,
  },
  DEL_COMMUNITY_COMMENT: {
    open: show => changeOwn('DEL_COMMUNITY_COMMENT', { index: 11 }, show),
    fields: () => ({ comment_id: answered(ask(), 1) }),
    held: community,
  },
  DELETE_COMMENT_ON_ME: {
    open: show => changeOwn('DELETE_COMMENT_ON_ME', { index: 11 }, show),
    fields: () => ({ comment_id: answered(ask()), user_id: 2 }),
    held: community,
  },
  JOIN_CIRCLES: {
    open: show => changeGroups('JOIN_CIRCLES', {}, show),
    fields: () => ({ circles_id: groups.find(({ members }) => !members.has(1))!.id }),
    held: groupMembers,
  },
  QUIT_CIRCLES: {
    open: show => changeGroups('QUIT_CIRCLES', {}, show),
    fields: () => ({ circles_id: groups.find(({ owner, members }) => owner !== 1 && members.has(1))!.id }),
    held: groupMembers,
  },
  ADD_CIRCLES: {
    open: show => changeGroups('ADD_CIRCLES', {}, show),
    fields: () => ({
      circles_name: 'Rain players',
      logo: '/rain.png',
      introduction: 'Bring a towel',
      owner_name: 'Lin',
      owner_phone: '13800000001',
      circles_type: '1',
      area_id: '2',
    }),
    held: groupMembers,
    hidden: true,
    once: true,
  },

  // Reviews.
  SUBMIT_COURSE_EVAL: {
    open: show => changeReviews('SUBMIT_COURSE_EVAL', {}, show),
    fields: () => ({ course_id: '1', eval: 'Windy 💨', general_eval: 5 }),
    about: () => ({ name: courseOf('1')!.name[0] }),
    held: async () => reviewsOf('course', 1),
    alike: true,
  },
  HOTEL_EVAL: {
    open: show => changeReviews('HOTEL_EVAL', {}, show),
    fields: () => ({ hotel_id: '3', content: 'Quiet 😴', rating_overall: 4 }),
    about: () => ({ name: hotelOf('3')!.name[0] }),
    held: async () => reviewsOf('hotel', 3),
    alike: true,
  },
  CREATE_REVIEW: {
    open: show => changeReviews('CREATE_REVIEW', {}, show),
    fields: () => ({ skiing_id: '1', content: 'Good snow 🎿', rating_overall: 4 }),
    about: () => ({ name: resortOf('1')!.name[0] }),
    held: async () => reviewsOf('resort', 1),
    alike: true,
    hidden: true,
  },
  SUBMIT_ROUTE_EVAL: {
    open: show => changeReviews('SUBMIT_ROUTE_EVAL', {}, show),
    fields: () => ({ route_id: '1', eval: 'On time', general_eval: 4 }),
    held: async () => reviewsOf('route', 1),
    hidden: true,
  },

  // Invoices, drivers, rounds of golf and cards.
  INVOICE_ADD: {
    open: show => changeInvoices('INVOICE_ADD', {}, show),
    // Another part of the same order was invoiced before.
    fields: async () => {
      await changeInvoices('INVOICE_ADD')(await invoiceRequest())
      return invoiceRequest()
    },
    held: async () => (await askInvoices('INVOICE_LIST', {})).data.map(({ money_due }) => money_due),
  },
  ADD_INVOICE_RECORDS: {
    open: show => changeInvoices('ADD_INVOICE_RECORDS', {}, show),
    fields: async () => {
      await savedTitle()
      return title
    },
    held: titles,
  },
  EDIT_INVOICE_RECORDS: {
    open: show => changeInvoices('EDIT_INVOICE_RECORDS', {}, show),
    fields: async () => ({ ...title, rise_name: 'Lin Xiao', invoice_id: await savedTitle() }),
    held: titles,
  },
  DEL_INVOICE_RECORDS: {
    open: show => changeInvoices('DEL_INVOICE_RECORDS', {}, show),
    fields: async () => ({ invoice_id: await savedTitle() }),
    held: titles,
  },
  CREATEDRIVER: {
    open: show => changeDrivers('CREATEDRIVER', {}, show),
    fields: () => {
      const { id: _, ...driver } = driversOf(lin)[0]!
      return driver
    },
    held: savedDrivers,
  },
  UPDATEDRIVER: {
    open: show => changeDrivers('UPDATEDRIVER', {}, show),
    fields: () => ({ ...driversOf(lin)[0]!, first_name: 'MEI' }),
    held: savedDrivers,
  },
  ADD_ORDER_REMARK: {
    open: show => changeGolfOrder('ADD_ORDER_REMARK', { id: round().id }, show),
    fields: () => ({ order_id: round().id, remark_detail: round().remarks[0]! }),
    held: async () => round().remarks,
  },
  EDIT_PARTICIPATOR: {
    open: show => changeGolfOrder('EDIT_PARTICIPATOR', {}, show),
    fields: () => ({ order_id: round().id, player_name: ['Ann,Bo'] }),
    held: async () => round().groups.map(({ names }) => names),
  },
  SET_GC_PWD: {
    open: show => changeCard('SET_GC_PWD', {}, show),
    fields: () => {
      lin.proven = Date.now()
      return { gc_pwd: '246810', gc_pwd_c: '246810' }
    },
    held: async () => lin.account.payPassword,
    once: true,
  },
  M_SELL_CARD: {
    open: show => changeClubMarket('M_SELL_CARD', {}, show),
    fields: () => ({ agree: '1', brand_id: 1, card_type: 1, from: 1, 'dynamic[11]': 110, 'dynamic[12]': 120 }),
    held: async () => undefined,
    hidden: true,
  },

  // The member's account.
  SUBMIT_USER_INFO: {
    open: show => changeAccount('SUBMIT_USER_INFO', {}, show),
    fields: () => ({ ...formOf(lin.user), nick_name: 'Links Walker' }),
    held: async () => lin.user,
  },
  BINDCID: {
    open: show => changeMember('BINDCID', {}, show),
    fields: () => ({ cid: 'phone-1' }),
    held: async () => lin.pushClient,
  },
  CHANGE_CURRENCY: {
    open: show => changeMember('CHANGE_CURRENCY', {}, show),
    fields: () => ({ currency_type: 'JPY' }),
    held: () => sendCommand('CHANGE_CURRENCY', { currency_type: '' }),
  },
  FEEDBACK: {
    open: show => changeAccount('FEEDBACK', {}, show),
    fields: () => ({ content: 'The map stays grey', image_list: [], video_url: '' }),
    held: async () => (await askAccount('GET_FEEDBACK_LIST', { page: 1, page_size: 9 })).data.map(({ note }) => note),
  },
  BIND_COUPON: {
    open: show => changeCoupons('BIND_COUPON', {}, show),
    fields: () => ({ type: '0', coupon_no: 'GOLF50', course_id: '0' }),
    held: async () => lin.finance.coupon_list.map(({ amount_show }) => amount_show),
  },
  CONVERION_BALANCE_RECHARGE_CARD: {
    open: show => changeWallet('CONVERION_BALANCE_RECHARGE_CARD', {}, show),
    fields: () => ({ card_secret: 'GIFT-300-AB12' }),
    held: async () => lin.finance.user_money,
  },

  // Cancellations and refunds.
  CANCEL_ORDERS: {
    open:
      () =>
      ({ order_id }: Order) =>
        cancelRound(order_id).cancel('Rain'),
    fields: async () => ({ order_id: (await orderRound()).ordersId! }),
    held: stages,
  },
  CANCEL_SKIING_ORDER: {
    open:
      () =>
      ({ order_id }: Order) =>
        usualCancellation(order_id, skiPay).cancel('Rain'),
    fields: () => ordered(ticketsForm, ticketWish()),
    held: stages,
  },
  CANCEL_RULE: {
    open: show => changeGolfPackage('CANCEL_RULE', {}, show),
    fields: async () => ({ ...(await ordered(packageForm, await packageWish())), cancel_remark: 'Rain' }),
    held: stages,
  },
  SUBMIT_CANCEL_ORDER: {
    open:
      () =>
      ({ order_id }: Order) =>
        goodsCancellation(order_id).cancel(''),
    fields: () => ordered(goodsForm, goodsWish()),
    held: stages,
  },
  HOTEL_CANCLE: {
    open: show => changeHotelOrder('HOTEL_CANCLE', {}, show),
    fields: async () => ({ ...(await ordered(stayForm, await filledStay())), cancel_reason: 'Rain' }),
    held: stages,
  },
  BOOKINGCANCEL: {
    open: show => changeRental('BOOKINGCANCEL', {}, show),
    fields: async () => {
      const { order_id: order_sn } = await ordered(internationalBooking.form, await quoteWish())
      return { order_sn, reason_id: '1', other_reason: '' }
    },
    held: stages,
  },
  SUBMIT_REFUND_ORDER: {
    open:
      () =>
      ({ order_id, refund }: Order) =>
        cancelRound(order_id).askForRefund(refund),
    fields: async () => {
      const { ordersId } = await orderRound()
      const order = orderByNumber(ordersId!)!
      accept(order, [{ from: 'balance', yuan: order.price * 100 }])
      cancel(order)
      return { order_id: order.id, refund: await cancelRound(order.id).loadRefund() }
    },
    held: stages,
    hidden: true,
  },
}

/** After this time, a request that was lost can't arrive any more. */
const later = async <T>(act: () => Promise<T>) => {
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 60_000 })
  return act().finally(() => vi.useRealTimers())
}

let asked = 0
let agrees = true
watch(questions, ([question]) => {
  if (!question) return
  asked++
  question.answer(agrees)
})

/** The change with which the connection breaks off. */
let lastSent = ''
onRequest(({ key }) => {
  if (key !== lastSent) return
  lastSent = ''
  setSwitch('*', { drop: true })
})

const start = () => {
  resetSandbox()
  endSession()
  reachSandbox()
  clearSwitches()
  asked = 0
  agrees = true
}
beforeEach(start)

describe.each(Object.entries(samples))('%s', (key, { open, fields, about, held, alike, hidden, once }) => {
  const sent = () => requests.filter(request => request.key === key).length
  const losses = {
    'its answer': () => setSwitch(key as ChangeKey, { drop: 'after', times: 1 }),
    'the request': () => setSwitch(key as ChangeKey, { drop: true, times: 1 }),
    'its answer and all after it': () => {
      setSwitch(key as ChangeKey, { drop: 'after', times: 1 })
      lastSent = key
    },
  }

  const prepare = async () => {
    const wanted = (await fields()) as never
    if (alike) await open(() => {})(wanted, about?.())
    clearSwitches()
    return wanted
  }

  it.each(Object.entries(losses))('arrives once although %s is lost', async (_, lose) => {
    expect(await open(() => {})(await prepare(), about?.())).toBeTruthy()
    const expected = await held()

    start()
    const wanted = await prepare()
    const shown: Shown[] = []
    const make = open(answer => shown.push(answer))
    lose()
    let made = await make(wanted, about?.())
    clearSwitches()
    if (!made && hidden) {
      agrees = false
      made = await open(() => {})(wanted, about?.())
      expect([asked, sent()]).toEqual([made ? 0 : 1, 0])
      agrees = true
    }
    // As after a restart.
    made ??= await later(() => open(answer => shown.push(answer))(wanted, about?.()))
    if (once && !made) expect(shown.map(answer => answer?.reason).join()).toContain($t('mayBeDoneAlready'))
    else expect(made).toBeTruthy()
    if (!hidden) expect(asked).toBe(0)
    expect(await held()).toEqual(expected)
  })
})

it.each([
  ['SET_GC_PWD', '246810'],
  ['BIND_COUPON', 'GOLF50'],
  ['CONVERION_BALANCE_RECHARGE_CARD', 'GIFT-300'],
] as const)('stores no secret of %s', async (key, secret) => {
  const { open, fields } = samples[key]
  setSwitch(key, { drop: true })
  await open(() => {})((await fields()) as never)
  const kept = lostChanges.get(nameOf(key))
  expect(kept).toBeTruthy()
  expect(JSON.stringify(kept)).not.toContain(secret)
})

it('leaves nothing behind for the next member, who can send the same at once', async () => {
  userInfo.set(lin.user)
  let answer = () => {}
  setSwitch('CREATE_FRIEND', { until: new Promise(resolve => (answer = resolve)), drop: true, times: 1 })
  const made = [changeFriends('CREATE_FRIEND')(friend), changeFriends('CREATE_FRIEND')({ ...friend, email: 'a@b.c' })]
  await vi.waitFor(() => expect(requests.at(-1)?.key).toBe('CREATE_FRIEND'))
  endSession()
  reachSandbox('member-2')
  userInfo.set(members[1]!.user)
  expect(await changeFriends('CREATE_FRIEND')(friend)).toBeTruthy()
  answer()
  expect(await Promise.all(made)).toEqual([undefined, undefined])
  expect(lostChanges.get(nameOf('CREATE_FRIEND'))).toBeUndefined()
  expect(requests.filter(({ key }) => key === 'CREATE_FRIEND')).toHaveLength(2)
})

it('sends the same once while it is under way, also if the form was closed and opened again', async () => {
  const made = await Promise.all([changeFriends('CREATE_FRIEND')(friend), changeFriends('CREATE_FRIEND')(friend)])
  expect(made).toMatchObject([{ succeed: 1 }, { succeed: 1 }])
  expect(requests.filter(({ key }) => key === 'CREATE_FRIEND')).toHaveLength(1)
})

it('adds a favourite while the answer for another one is still missing', async () => {
  userInfo.set(lin.user)
  setSwitch('UPDATE_COLLECTION_STATUS', { until: new Promise(() => {}), times: 1 })
  void toggleFavourite('COURSE', 11)
  await toggleFavourite('COURSE', 12)
  expect([isFavourite('COURSE', 11), isFavourite('COURSE', 12)]).toEqual([false, true])
})

it('asks whether to send what was edited after an earlier version had arrived', async () => {
  const edited = { ...friend, friend_name: 'Ann Weaver-Lin' }
  const before = await friendNames()
  for (const [yes, added] of [
    [false, ['Ann Weaver']],
    [true, ['Ann Weaver', 'Ann Weaver-Lin']],
  ] as const) {
    start()
    setSwitch('CREATE_FRIEND', { drop: 'after', times: 1 })
    lastSent = 'CREATE_FRIEND'
    expect(await changeFriends('CREATE_FRIEND')(friend)).toBeUndefined()
    clearSwitches()
    agrees = yes
    expect(await changeFriends('CREATE_FRIEND')(edited)).toMatchObject({ succeed: 1 })
    expect([asked, await friendNames()]).toEqual([1, [...before, ...added]])
  }
})

it('says why a lost change cannot be looked up, so that members sign in again', async () => {
  setSwitch('CREATE_FRIEND', { drop: true, times: 1 })
  const reasons: Shown[] = []
  const add = changeFriends('CREATE_FRIEND', {}, answer => reasons.push(answer))
  await add(friend)
  setSwitch('GET_FRIEND_LIST', { answer: { succeed: 0, code: 2001, reason: 'Please sign in' } })
  await add(friend)
  expect(reasons).toMatchObject([undefined, { reason: 'Please sign in' }])
})

it('asks nothing if an order was cancelled for another reason', async () => {
  const { order_id } = await ordered(stayForm, await filledStay())
  const cancelFor = (cancel_reason: string) =>
    changeHotelOrder('HOTEL_CANCLE', { id: order_id })({ order_id, cancel_reason })
  setSwitch('HOTEL_CANCLE', { drop: 'after', times: 1 })
  lastSent = 'HOTEL_CANCLE'
  expect(await cancelFor('Rain')).toBeUndefined()
  clearSwitches()
  expect([await cancelFor('Snow'), asked]).toMatchObject([{ succeed: 1 }, 0])
})

it('expresses no doubt about a refusal if only another code was lost', async () => {
  const reasons: Shown[] = []
  const add = (coupon_no: string) =>
    changeCoupons('BIND_COUPON', {}, answer => reasons.push(answer))({ type: '0', coupon_no, course_id: '0' })
  setSwitch('BIND_COUPON', { drop: true, times: 1 })
  await add('GOLF5O')
  await later(() => add('G0LF50'))
  expect(reasons).toEqual([undefined, expect.objectContaining({ reason: 'This code does not exist.' })])
})

it('waits ten seconds at most for the latest entries', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  setSwitch('GET_FRIEND_LIST', { until: new Promise(() => {}) })
  const made = changeFriends('CREATE_FRIEND')(friend)
  await vi.advanceTimersByTimeAsync(30_000)
  vi.useRealTimers()
  expect(await made).toBeTruthy()
})

it('tells of a success after the form was closed', async () => {
  const [list, form] = [page('list', { tab: true }), page('form')]
  startAt(list)
  await nextTick()
  openPage(form)
  await nextTick()
  const made = changeFriends('CREATE_FRIEND')(friend)
  goBack()
  expect(await made).toBeTruthy()
  expect(toast.value).toMatchObject({ text: 'submitSuccess' })
})
