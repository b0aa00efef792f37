import { beforeEach, expect, it, vi } from 'vitest'
import { send } from '@/phone/http'
import { fault } from '@/phone/notices'
import { stored } from '@/phone/storage'
import { completeSignIn, endSession, isSignedIn, loginStatus, refreshUserInfo, token, userInfo } from './session'

vi.mock('@/phone/http', () => ({ send: vi.fn() }))
const answers = (data: unknown) =>
  vi.mocked(send).mockImplementationOnce(async () => ({ statusCode: 200, header: {}, data }))

const contacts = stored<string[]>('contacts', 'personal', [''])
const ann = { nick_name: 'Ann', mobile_phone: '1', email: '' }
const bo = { nick_name: 'Bo', mobile_phone: '2', email: '' }
const session = () => [token.get(), (userInfo.get() || { nick_name: '' }).nick_name, loginStatus.get()]

beforeEach(() => {
  endSession()
  fault.value = undefined
})

it.each<[string, unknown, string]>([
  ['a refusal', { succeed: 0, reason: 'Blocked', data: [] }, 'Blocked'],
  ['a refusal with `msg`', { succeed: 0, msg: 'Closed', data: [] }, 'Closed'],
  ['an empty record', { succeed: 1, data: [] }, 'systemError'],
  ['no record', { succeed: 1 }, 'systemError'],
  ['an error page', 'Bad gateway', 'noNetwork'],
])('%s signs no member in, and removes nothing that the guest has stored', async (_, answer, reason) => {
  contacts.set(['Cleo'])
  answers(answer)
  expect(await completeSignIn('new', () => true)).toBe(false)
  expect([isSignedIn(), ...session(), contacts.get()]).toEqual([false, '', '', '', ['Cleo']])
  expect(fault.value?.text).toBe(reason)
})

it('keeps personal data when the same member signs in again, and removes it for another member', async () => {
  const signIn = async (member: object, given: string | number) => {
    answers({ succeed: 1, data: member })
    await completeSignIn(given, () => true)
    return [...session(), contacts.get()]
  }
  contacts.set(['Cleo'])
  expect(await signIn(ann, 'a')).toEqual(['a', 'Ann', 1, ['Cleo']])
  expect(await signIn({ nick_name: 'Ann', mobile_phone: 1 }, 'b')).toEqual(['b', 'Ann', 1, ['Cleo']])
  expect(await signIn(bo, 'c')).toEqual(['c', 'Bo', 1, ''])
  contacts.set(['Dan'])
  token.remove()
  expect(await signIn(ann, 4)).toEqual(['4', 'Ann', 1, ''])
})

/** A sign-in whose member record arrives when the returned function is called. */
const slowSignIn = (member: object, given: string, isOnTop = () => true) => {
  let arrive = () => {}
  const arrived = new Promise<void>(resolve => (arrive = resolve))
  vi.mocked(send).mockImplementationOnce(async () => {
    await arrived
    return { statusCode: 200, header: {}, data: { succeed: 1, data: member } }
  })
  const done = completeSignIn(given, isOnTop)
  return () => {
    arrive()
    return done
  }
}

it('a sign-in changes nothing if its page was left or another sign-in was faster', async () => {
  expect(await slowSignIn(ann, 'a', () => false)()).toBe(false)
  expect(session()).toEqual(['', '', ''])
  const late = slowSignIn(ann, 'a')
  await slowSignIn(bo, 'b')()
  expect([await late(), ...session()]).toEqual([false, 'b', 'Bo', 1])
})

it('retries the member record once, as the code can’t be used again', async () => {
  vi.mocked(send).mockRejectedValueOnce(new Error('Reset'))
  answers({ succeed: 1, data: ann })
  expect([await completeSignIn('a', () => true), ...session()]).toEqual([true, 'a', 'Ann', 1])
})

it('drops a member record that arrives after signing out', async () => {
  token.set('a')
  answers({ succeed: 1, data: ann })
  const refreshed = refreshUserInfo()
  endSession()
  await refreshed
  expect(session()).toEqual(['', '', ''])
})
