import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { $t, setUpTexts } from '@/locales'
import { systemInfo } from '@/locales/interface-settings'
import { fault, questions } from '@/phone/notices'
import { goBack, openPage, page, startAt, topPage } from '@/phone/pages'
import { refreshUserInfo, token, userInfo, type UserInfo } from './session'
import { $isLogin, forMember, setUpSignIn, showAnswerFault, showFaultOrSignIn } from './sign-in'
import { $errorCodeTips } from './tips'

const [home, list, order] = [page('home', { tab: true }), page('list'), page('order')]
const currentPage = async () => {
  await Promise.resolve()
  return topPage.value?.row.address
}

beforeEach(async () => {
  systemInfo.set({ language: '4', currency: '', currency_val: '' })
  await setUpTexts()
  vi.useFakeTimers()
  fault.value = undefined
})
afterEach(() => {
  vi.useRealTimers()
})

it.each<[unknown, string | undefined]>([
  [2000, 'Something went wrong'],
  [1, 'Wrong payment PIN. Please try again.'],
  [3010, 'Wrong payment PIN. Please try again.'],
  ['Code:70001', 'You are not a Q.L.M member yet'],
  ['2000', undefined],
  [2003, undefined],
  ['Code:1', undefined],
  [undefined, undefined],
])('explains the failure code %j: %s', (code, text) => {
  $errorCodeTips(code)
  expect(fault.value?.text).toBe(text)
})

it('goes back after a failure that ends the page, unless the user has left it already', async () => {
  startAt(home)
  openPage(list)
  openPage(order)
  await currentPage()
  $errorCodeTips(40001)
  vi.advanceTimersByTime(1400)
  expect(await currentPage()).toBe('order')
  vi.advanceTimersByTime(100)
  expect(await currentPage()).toBe('list')

  openPage(order)
  await currentPage()
  $errorCodeTips(2001)
  goBack()
  await currentPage()
  vi.advanceTimersByTime(5000)
  expect(await currentPage()).toBe('list')
})

it('offers guests to sign in without waiting for the answer', async () => {
  const opened = vi.fn()
  setUpSignIn(opened, () => false)
  expect([$isLogin('', true), questions.value]).toEqual([false, []])
  expect($isLogin('Golf booking')).toBe(false)
  expect(questions.value[0]).toMatchObject({
    content: 'Golf booking: You need to log in for this. Log in now?',
    confirmText: 'Log in now',
  })
  questions.value[0]!.answer(true)
  await currentPage()
  expect(opened).toHaveBeenCalled()
  userInfo.set({} as UserInfo)
  expect($isLogin()).toBe(true)
})

it('gives the reason of a refusal, but never that of a success', () => {
  const shown = [{ succeed: 0, reason: 'Closed' }, { succeed: 1, reason: 'Ordered' }, undefined].map(answer => {
    void showAnswerFault(answer)
    return fault.value?.text
  })
  expect(shown).toEqual(['Closed', $t('systemError'), $t('noNetwork')])
})

it('offers to sign in again once the session has ended, one question at a time', async () => {
  userInfo.set({} as UserInfo)
  token.set('old')
  vi.stubGlobal('fetch', () => Promise.resolve(Response.json({ succeed: 0, code: 2001, data: [] })))
  const refreshed = refreshUserInfo()
  await vi.runAllTimersAsync()
  await refreshed
  const book = vi.fn()
  void showFaultOrSignIn('It is over')
  void forMember('Members book', book)
  expect(questions.value).toMatchObject([{ content: 'It is over', confirmText: 'Log in now' }])
  questions.value[0]!.answer(false)
  await currentPage()
  void forMember('Members book', book)
  expect(questions.value).toMatchObject([{ content: 'Members book' }])

  setUpSignIn(vi.fn(), () => true)
  void showFaultOrSignIn('Too many codes')
  expect(fault.value?.text).toBe('Too many codes')

  token.set('new')
  void showFaultOrSignIn('Sold out')
  void forMember('Members book', book)
  expect([fault.value?.text, book.mock.calls.length]).toEqual(['Sold out', 1])
})
