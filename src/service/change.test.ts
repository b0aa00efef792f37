/*
 * Sends changes to the sandbox while requests or answers get lost, and checks that the service
 * ends up as if nothing had been lost. The main suite makes each sample's change undisturbed to
 * learn the expected state, then starts over, makes it with a loss and compares. The single tests
 * after it cover secrets, a change of member, parallel calls, edited fields, refusals, slow
 * lookups and closed forms. They share the sandbox, its switches and the automatic answer to
 * questions, which are set back before each test.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { filledStay } from '../../sandbox/hotels/order/for-tests'
import { $t } from '@/locales'
import { nextTick, watch } from 'vue'
import { reachSandbox } from '../../sandbox/for-tests'
import { members } from '../../sandbox/members'
import { resetSandbox } from '../../sandbox/reset'
import { clearSwitches, onRequest, requests, setSwitch } from '../../sandbox/switches'
import { stayForm } from '@/hotels/order-form/submit/stay-form'
import { changeHotelOrder } from '@/hotels/order/service'
import { changeCoupons } from '@/member/coupons/service'
import { questions, toast } from '@/phone/notices'
import { goBack, openPage, page, startAt } from '@/phone/pages'
import { isFavourite, toggleFavourite } from './favourites'
import { changeFriends } from './friends'
import { lostChanges, nameOf } from './lost-changes'
import { endSession, userInfo } from './session'
import { accountChanges, friend, friendNames } from '../../sandbox/changes/account'
import { communityChanges } from '../../sandbox/changes/community'
import { reviewsChanges } from '../../sandbox/changes/reviews'
import { entriesChanges } from '../../sandbox/changes/entries'
import { ordered, ordersChanges } from '../../sandbox/changes/orders'
import { lin, type ChangeKey, type Sample, type Shown } from '../../sandbox/changes/sample'

const samples: Record<ChangeKey, Sample> = {
  ...accountChanges,
  ...communityChanges,
  ...reviewsChanges,
  ...entriesChanges,
  ...ordersChanges,
}

/** After this time, a request that was lost can't arrive any more. */
const later = async <T>(act: () => Promise<T>) => {
  // Only the date is faked, so real timers and promises still run while the clock stands a minute
  // ahead.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 60_000 })
  return act().finally(() => vi.useRealTimers())
}

let asked = 0
let agrees = true
// Plays the user: each question that comes first in the list is counted and answered with the
// current value of agrees. Set agrees before the call that may ask.
watch(questions, ([question]) => {
  if (!question) return
  asked++
  question.answer(agrees)
})

/** The change with which the connection breaks off. */
let lastSent = ''
// Emptying lastSent first makes this strike once per arming. From then on every request is
// dropped, lookups included, until clearSwitches.
onRequest(({ key }) => {
  if (key !== lastSent) return
  lastSent = ''
  setSwitch('*', { drop: true })
})

/**
 * A named function, because some tests call it again halfway to make a second run from the same
 * state.
 */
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
      // The change itself arrives, but the lookup that follows fails too, so the first call can't
      // learn what happened.
      setSwitch(key as ChangeKey, { drop: 'after', times: 1 })
      lastSent = key
    },
  }

  const prepare = async () => {
    const wanted = (await fields()) as never
    // Makes an equal change beforehand, so a lookup has to tell the new entry from one that looks
    // the same.
    if (alike) await open(() => {})(wanted, about?.())
    clearSwitches()
    return wanted
  }

  it.each(Object.entries(losses))('arrives once although %s is lost', async (_, lose) => {
    expect(await open(() => {})(await prepare(), about?.())).toBeTruthy()
    // What the service holds after the undisturbed run. The run with the loss has to end in the
    // same state.
    const expected = await held()

    start()
    const wanted = await prepare()
    const shown: Shown[] = []
    const make = open(answer => shown.push(answer))
    // Must come after prepare, which may send the same key itself and would use up the switch that
    // works only once.
    lose()
    let made = await make(wanted, about?.())
    clearSwitches()
    // Where the service can't show whether the change arrived, the user is asked. Declining has to
    // send nothing: the expected 0 counts requests since clearSwitches, and the expected 1 is the
    // single question.
    if (!made && hidden) {
      agrees = false
      made = await open(() => {})(wanted, about?.())
      expect([asked, sent()]).toEqual([made ? 0 : 1, 0])
      agrees = true
    }
    // As after a restart.
    made ??= await later(() => open(answer => shown.push(answer))(wanted, about?.()))
    // A change that the service accepts only once may be refused when repeated. Then the reason
    // has to carry the doubt that it may be done already.
    if (once && !made) expect(shown.map(answer => answer?.reason).join()).toContain($t('mayBeDoneAlready'))
    else expect(made).toBeTruthy()
    if (!hidden) expect(asked).toBe(0)
    // Fails for a change that is missing as well as for one that was made twice.
    expect(await held()).toEqual(expected)
  })
})

it.each([
  ['SET_GC_PWD', '246810'],
  ['BIND_COUPON', 'GOLF50'],
  ['CONVERION_BALANCE_RECHARGE_CARD', 'GIFT-300'],
] as const)('stores no secret of %s', async (key, secret) => {
  const { open, fields } = samples[key]
  // The request never arrives, so an entry stays in lostChanges and can be searched for the plain
  // secret.
  setSwitch(key, { drop: true })
  await open(() => {})((await fields()) as never)
  const kept = lostChanges.get(nameOf(key))
  expect(kept).toBeTruthy()
  expect(JSON.stringify(kept)).not.toContain(secret)
})

it('leaves nothing behind for the next member, who can send the same at once', async () => {
  userInfo.set(lin.user)
  let answer = () => {}
  // The Promise constructor runs its function at once, so answer already releases the held request
  // when the next line runs.
  setSwitch('CREATE_FRIEND', { until: new Promise(resolve => (answer = resolve)), drop: true, times: 1 })
  const made = [changeFriends('CREATE_FRIEND')(friend), changeFriends('CREATE_FRIEND')({ ...friend, email: 'a@b.c' })]
  // The session may end only after the first request is out. Ended earlier, make would stop before
  // sending it, and no late answer would be tested.
  await vi.waitFor(() => expect(requests.at(-1)?.key).toBe('CREATE_FRIEND'))
  endSession()
  reachSandbox('member-2')
  userInfo.set(members[1]!.user)
  expect(await changeFriends('CREATE_FRIEND')(friend)).toBeTruthy()
  // Released only after the next member has finished, to show that the late end of the first
  // request stores nothing in that member's session.
  answer()
  expect(await Promise.all(made)).toEqual([undefined, undefined])
  expect(lostChanges.get(nameOf('CREATE_FRIEND'))).toBeUndefined()
  // One request of the first member and one of the second. The change with the other email was
  // still waiting its turn and is never sent.
  expect(requests.filter(({ key }) => key === 'CREATE_FRIEND')).toHaveLength(2)
})

it('sends the same once while it is under way, also if the form was closed and opened again', async () => {
  // Two separately created functions, as two openings of the form would give. They share one
  // request because the name and the content are equal.
  const made = await Promise.all([changeFriends('CREATE_FRIEND')(friend), changeFriends('CREATE_FRIEND')(friend)])
  expect(made).toMatchObject([{ succeed: 1 }, { succeed: 1 }])
  expect(requests.filter(({ key }) => key === 'CREATE_FRIEND')).toHaveLength(1)
})

it('adds a favourite while the answer for another one is still missing', async () => {
  userInfo.set(lin.user)
  // This answer never comes, so the first toggle can't be awaited. The switch works once and
  // leaves course 12 alone.
  setSwitch('UPDATE_COLLECTION_STATUS', { until: new Promise(() => {}), times: 1 })
  void toggleFavourite('COURSE', 11)
  await toggleFavourite('COURSE', 12)
  expect([isFavourite('COURSE', 11), isFavourite('COURSE', 12)]).toEqual([false, true])
})

it('asks whether to send what was edited after an earlier version had arrived', async () => {
  const edited = { ...friend, friend_name: 'Ann Weaver-Lin' }
  const before = await friendNames()
  // The first version arrives in both rounds, but its lookup fails. Declining keeps just that
  // version and still counts as a success; agreeing adds the edited one beside it. Either way
  // there is one question.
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
  // The first call found nothing and gave no reason. Now the lookup itself is refused, and make
  // passes that refusal on instead of sending again.
  setSwitch('GET_FRIEND_LIST', { answer: { succeed: 0, code: 2001, reason: 'Please sign in' } })
  await add(friend)
  expect(reasons).toMatchObject([undefined, { reason: 'Please sign in' }])
})

it('asks nothing if an order was cancelled for another reason', async () => {
  const { order_id } = await ordered(stayForm, await filledStay())
  // The reason is among the compared fields, so Snow after Rain counts as an edit. It must still
  // raise no question.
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
  // A minute later the first code can't arrive any more, so its entry is dropped and casts no
  // doubt on the second. The reason is compared whole: an added doubt would fail.
  await later(() => add('G0LF50'))
  expect(reasons).toEqual([undefined, expect.objectContaining({ reason: 'This code does not exist.' })])
})

it('waits ten seconds at most for the latest entries', async () => {
  // Has to precede changeFriends, which starts its first look at the entries when it is called.
  // Advancing by 30,000 ms covers that look and the repeated one in make, each limited to 10,000
  // ms.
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
  // The call notes the top page at once, so it has to come before goBack. The toast appears
  // because that page is gone when the answer arrives.
  const made = changeFriends('CREATE_FRIEND')(friend)
  goBack()
  expect(await made).toBeTruthy()
  expect(toast.value).toMatchObject({ text: 'submitSuccess' })
})
