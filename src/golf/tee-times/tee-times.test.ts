import { expect, it, vi } from 'vitest'
import { dayText, today } from '@/service/days'
import { changeSystemInfo } from '@/locales/interface-settings'
import { noteLongitude } from '../course-clock'
import type { Contact } from '../order-form/contact'
import { faultsIn } from '../order-form/submit/order-check'
import type { OrderPlan } from '../order-form/order-plan'
import { isComplete, partiesIn, resized, singleTeeTime, teeTimeGroup } from './party'
import { plainLetters } from './plain-letters'
import { namesIn } from './players'
import { useTeeTimeForm } from './tee-time-form'
import { isPast, slotsIn } from './tee-time-slots'

vi.setSystemTime(new Date(2027, 4, 20, 12))
const day = dayText(today())
const player = (name: string, firstPinyin = '', lastPinyin = '') => ({ name, firstPinyin, lastPinyin })

it.each([
  ['07:00', '09:10', 60, ['07:00-08:00', '08:00-09:10']],
  ['07:00', '08:00', 30, ['07:00-07:30', '07:30-08:00']],
  ['07:00', '07:20', 30, []],
  ['06:24', '06:24', 0, ['06:24']],
])('splits %s to %s into steps of %i minutes', (from, to, step, slots) => {
  expect(slotsIn(from, to, step)).toEqual(slots)
})

it('recognises past tee times, but leaves a time without an end to the course', () => {
  expect(['00:00-00:00', 'West-00:00', '00:00', '23:00-23:59'].map(time => isPast(time, day))).toEqual([
    true,
    true,
    false,
    false,
  ])
})

it.each([
  ['12:00', '13:00', 0],
  ['10:00', '11:00', undefined],
])('preselects the only tee time, from %s to %s, unless it is past', (time_begin, time_to, slot) => {
  const players = { min_number_of_player: '1', max_number_of_player: '4' }
  const { parties } = useTeeTimeForm({ time_begin, time_to, time_long: '60', bdate: day, ...players })
  expect(parties.value[0]!.slot).toBe(slot)
})

it('uses the time at the course if the phone is far away', () => {
  const zone = -new Date().getTimezoneOffset() / 60
  noteLongitude('near', (zone + 2) * 15)
  noteLongitude('behind', (zone - 7) * 15)
  // 0 would be an unknown position.
  noteLongitude('ahead', (zone + 7) * 15 || 1)
  const past = (time: string) => ['near', 'behind', 'ahead'].map(course => isPast(time, day, course))
  // It is noon on the phone. At the courses, it can be as early as 02:00 and 16:00.
  expect(['01:00-01:50', '11:00-11:50', '15:00-15:50', '16:00-16:10'].map(past)).toEqual([
    [true, true, true],
    [true, false, true],
    [false, false, true],
    [false, false, false],
  ])
})

it('converts names to plain letters', () => {
  expect(['Müller', 'Strauß', 'Øst-Łódź', 'de la Peña', '李Li'].map(plainLetters)).toEqual([
    'Muller',
    'Strauss',
    'OstLodz',
    'delaPena',
    'Li',
  ])
})

it('converts players for storage and back, alone or in groups', () => {
  const alone = { slot: 1, players: [player(''), player('Tom')] }
  const single = singleTeeTime(alone, ['07:00-07:30', '07:30-08:00'])
  expect(single).toMatchObject({
    playTeeTime: '07:30-08:00',
    playPeopleCount: 2,
    players: ',Tom',
    player_pinyins: ['~#~', '~#~'],
  })
  const group = teeTimeGroup({ slot: 0, players: [player('', 'Li', 'Si'), player('', 'Wu', 'Mei')] }, ['West-16:00'])
  expect(group).toMatchObject({
    playTeeTime: 'West-16:00',
    players: '(Li,Si),(Wu,Mei)',
    names: ['', ''],
    pinyins: ['Li~#~Si', 'Wu~#~Mei'],
  })
  expect([partiesIn(single), partiesIn([group])[0]!.players[1]]).toEqual([[alone], player('', 'Wu', 'Mei')])
  expect([namesIn(single), namesIn(group)]).toEqual([['Tom'], ['Li Si', 'Wu Mei']])
  expect(resized(resized(alone.players, 1), 2)).toEqual([player(''), player('')])
})

it('requires one name, or the full names of all players', () => {
  const complete = (wantsLatin: boolean, slot: number | undefined, ...players: ReturnType<typeof player>[]) =>
    !!isComplete([{ slot, players }], ['07:00'], wantsLatin)
  expect([
    complete(false, undefined, player('Tom')),
    complete(false, 1, player('Tom')),
    complete(false, 0, player(' ')),
    complete(false, 0, player(''), player('Tom')),
    complete(true, 0, player('', 'Li', 'Si'), player('', 'Wu')),
    complete(true, 0, player('', 'Li', 'Si')),
  ]).toEqual([false, false, false, true, false, true])
})

const plan = { bdate: Date.UTC(2027, 4, 20, -8) / 1000, is_fee: 0, sync_platform_code: '' } as OrderPlan
const contact: Contact = {
  linkMan: 'Ann',
  phoneCode: '86',
  contactTel: '1',
  linkEmail: 'ann@example.com',
  firstPinyin: '',
  lastPinyin: '',
}

it.each<[string, Partial<OrderPlan>, Partial<Contact>, string?]>([
  ['23:00-23:59', {}, {}],
  ['00:00-00:00', {}, { linkMan: '' }, 'Theselectiontimehasexpired'],
  ['07:00', {}, { linkMan: '' }, 'pleaseEnterContactName'],
  ['07:00', {}, { contactTel: '' }, 'pleaseEnterConfirmMethod'],
  ['', {}, {}, 'pleaseSelectTeeTime'],
  ['07:00', { sync_platform_code: 'DEEMPLES' }, { linkMan: '' }, 'PleaseFillInTheNamePinyin'],
  ['07:00', { is_fee: 1 }, { lastPinyin: 'Li' }, 'PleaseFillInTheSurnamePinyin'],
  ['07:00', {}, { linkEmail: '' }, 'Pleaseenteryouremailaddress'],
  ['07:00', {}, { linkEmail: 'ann@example.c' }, 'CARRENTAL_SUBMITORDER_JS7'],
])('checks an order at "%s", %j, %j', (time, ofPlan, ofContact, text) => {
  changeSystemInfo({ language: '4' })
  const info = time && singleTeeTime({ slot: 0, players: [player('Ann')] }, [time])
  expect(Object.values(faultsIn({ ...plan, ...ofPlan }, info, { ...contact, ...ofContact }))[0]).toBe(text)
})

it('requires no email address in simplified Chinese', () => {
  changeSystemInfo({ language: '1' })
  const info = singleTeeTime({ slot: 0, players: [player('Ann')] }, ['07:00'])
  expect(faultsIn(plan, info, { ...contact, linkEmail: '' })).toEqual({})
})
