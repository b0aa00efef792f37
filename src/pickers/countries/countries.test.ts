/*
 * Tests that countries are grouped by letter and that the groups can be searched regardless of
 * case.
 */
import { expect, it } from 'vitest'
import { findCountries, groupByLetter } from './countries'

const country = (first_word: string, country_name: string) => ({
  first_word,
  country_name,
  phone_code: '1',
  country_code: '',
})

it('groups countries by letter and finds them by any part of their names', () => {
  // The country with a null name must be dropped here, because the search calls `toLowerCase` on
  // every name it gets.
  const groups = groupByLetter([
    country('J', '日本'),
    country('#', 'Atlantis'),
    country('A', 'Austria'),
    country('a', 'Avalon'),
    country('', 'Nowhere'),
    country('A', 'Australia'),
    country('A', null!),
  ])
  expect(groups.map(({ letter, countries }) => [letter, ...countries.map(({ country_name }) => country_name)])).toEqual(
    [
      ['A', 'Austria', 'Australia'],
      ['J', '日本'],
    ],
  )
  // "aus" finds Austria and Australia, as both sides are lowercased.
  expect(['tr', 'aus', '本', '.'].map(text => findCountries(groups, text).length)).toEqual([2, 2, 1, 0])
})
