import { beforeEach, expect, it } from 'vitest'
import { reachSandbox } from '../../../sandbox/for-tests'
import { setSwitch } from '../../../sandbox/switches'
import { hasAccount } from './has-account'

beforeEach(() => reachSandbox(''))

it.each([
  ['has one', { data: { is_reg: '1' } }, true],
  ['has none', { data: { is_reg: 0 } }, false],
  ['has none, as nothing says', { data: {} }, false],
  ['has none, which is granted in words', { succeed: 1, reason: 'OK', data: [] }, false],
  ['cannot be told', {}, undefined],
  ['cannot be told for a reason', { succeed: 0, reason: 'Closed', data: [] }, undefined],
])('a number %s', async (_, answer, known) => {
  setSwitch('CHECK_REGISTER_STATUS', { answer })
  expect(await hasAccount({ phone: '8613800000001' })).toBe(known)
})
