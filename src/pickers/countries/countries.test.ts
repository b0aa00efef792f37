import { expect, it } from 'vitest'
import { findCountries, fromAToZ } from './countries'

const country = (first_word: string, country_name: string) => ({
  first_word,
  country_name,
  phone_code: '1',
  country_code: '',
})

it('files countries under their letters and finds them by any part of their names', () => {
  const groups = fromAToZ([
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
  expect(['tr', 'aus', '本', '.'].map(text => findCountries(groups, text).length)).toEqual([2, 0, 1, 0])
})
