import { expect, it } from 'vitest'
import { is, type Flag } from './flags'

it('takes what is left empty for no 0', () => {
  const sent = [0, '0', false, null, '', undefined, 1]
  expect(sent.map(flag => is(flag as Flag, 0))).toEqual([true, true, true, false, false, false, false])
})
