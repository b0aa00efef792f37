/*
 * Pins down that null and "" don't equal 0, although `Number` turns both into 0.
 */
import { expect, it } from 'vitest'
import { is, type Flag } from './flags'

it('does not take an empty flag for 0', () => {
  const sent = [0, '0', false, null, '', undefined, 1]
  expect(sent.map(flag => is(flag as Flag, 0))).toEqual([true, true, true, false, false, false, false])
})
