import { beforeEach, expect, it } from 'vitest'
import { reachSandbox } from '../../../sandbox/for-tests'
import { setSwitch } from '../../../sandbox/switches'
import { hasAccount } from './has-account'

beforeEach(() => reachSandbox(''))

it.each([
  ['registered', { data: { is_reg: '1' } }, true],
  ['not registered', { data: { is_reg: 0 } }, false],
  ['no flag', { data: {} }, false],
  ['success without a flag', { succeed: 1, reason: 'OK', data: [] }, false],
  ['an empty response', {}, undefined],
  ['a refusal', { succeed: 0, reason: 'Closed', data: [] }, undefined],
])('knows whether a number has an account from %s', async (_, answer, registered) => {
  setSwitch('CHECK_REGISTER_STATUS', { answer })
  expect(await hasAccount({ phone: '8613800000001' })).toBe(registered)
})
