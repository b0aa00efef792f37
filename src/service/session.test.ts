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
  ['an empty record', { succeed: 1, data: [] }, 'noNetwork'],
  ['no record', { succeed: 1 }, 'noNetwork'],
  ['no sense', 'Bad gateway', 'noNetwork'],
])('%s signs nobody in, and takes nothing from the guest', async (_, answer, reason) => {
  contacts.set(['Cleo'])
  answers(answer)
  expect(await completeSignIn('new')).toBe(false)
  expect([isSignedIn(), ...session(), contacts.get()]).toEqual([false, '', '', '', ['Cleo']])
  expect(fault.value?.text).toBe(reason)
})

it('the same member finds their things again, another one finds nothing', async () => {
  const signIn = async (member: object, given: string) => {
    answers({ succeed: 1, data: member })
    await completeSignIn(given)
    return [...session(), contacts.get()]
  }
  contacts.set(['Cleo'])
  expect(await signIn(ann, 'a')).toEqual(['a', 'Ann', 1, ['Cleo']])
  expect(await signIn(ann, 'b')).toEqual(['b', 'Ann', 1, ['Cleo']])
  expect(await signIn(bo, 'c')).toEqual(['c', 'Bo', 1, ''])
  contacts.set(['Dan'])
  token.remove()
  expect(await signIn(ann, 'd')).toEqual(['d', 'Ann', 1, ''])
})

it('a record that comes after the sign-out is too late', async () => {
  token.set('a')
  answers({ succeed: 1, data: ann })
  const refreshed = refreshUserInfo()
  endSession()
  await refreshed
  expect(session()).toEqual(['', '', ''])
})
