/*
 * Checks how `coversOf` joins descriptions with coverage details and reads the `include` flag.
 */
import { expect, it } from 'vitest'
import { coversOf } from './covers'

it('shows only the coverage details of a cover without a description', () => {
  // The null description must not show up as text, and "false" must count as excluded although it
  // is a non-empty string.
  const include = [
    { title: 'Theft', desc: null as unknown as string, include: 'false' },
    { title: 'Damage', desc: 'Up to ', include: 1 },
  ]
  const coverage = [{ name: 'Damage', coverage: '<b>1,500</b>' }]
  expect(coversOf({ packageName: 'Basic', include, coverage, illustration: { content: [] } })).toEqual([
    { title: 'Theft', markup: '', excluded: true },
    { title: 'Damage', markup: 'Up to <b>1,500</b>', excluded: false },
  ])
})
