/*
 * Tests grouping and searching countries, and writing a chosen country into a form. Groups from
 * `fromAToZ` are what `findCountries` searches; `fillIn` changes the form it is given.
 */
import { expect, it } from 'vitest'
import { fillIn, findCountries, fromAToZ, type CountryForm } from './countries'

const country = (first_word: string, country_name: string) => ({
  first_word,
  country_name,
  phone_code: '1',
  country_code: '',
})

it('files countries under their letters and finds them by any part of their names', () => {
  // Only capital A to Z count as letters, so Atlantis, Avalon and Nowhere are left out.
  const groups = fromAToZ([
    country('J', '日本'),
    country('#', 'Atlantis'),
    country('A', 'Austria'),
    country('a', 'Avalon'),
    country('', 'Nowhere'),
    country('A', 'Australia'),
  ])
  expect(groups.map(({ letter, countries }) => [letter, ...countries.map(({ country_name }) => country_name)])).toEqual(
    [
      ['A', 'Austria', 'Australia'],
      ['J', '日本'],
    ],
  )
  // Case matters here: "aus" misses Austria. The dot is plain text, not a pattern that matches
  // everything.
  expect(['tr', 'aus', '本', '.'].map(text => findCountries(groups, text).length)).toEqual([2, 0, 1, 0])
})

// The car form gets its code with a plus sign in its own field, and `phoneCode` stays untouched.
it.each<[Partial<CountryForm>, 'car' | undefined, Partial<CountryForm>]>([
  [{ countryName: 'China', phoneCode: '86' }, undefined, { countryName: 'Japan', phoneCode: '81' }],
  [{ countryName: '', phoneCode: '86' }, undefined, { countryName: '', phoneCode: '81' }],
  [{ mobile_local_area_code: '+86', phoneCode: '86' }, 'car', { mobile_local_area_code: '+81', phoneCode: '86' }],
])('fills %j in, for %s', (form, type, filled) => {
  fillIn(form, { country_name: 'Japan', phone_code: '81' }, type)
  expect(form).toEqual(filled)
})
