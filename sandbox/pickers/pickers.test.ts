import { expect, it } from 'vitest'
import { coursesIn } from '../golf/search'
import { areaTree } from './area-tree'
import { countriesIn } from './country-names'

it('lists each country under the right letter of every language', () => {
  const letters = (language: string, ...codes: string[]) =>
    codes.map(code => countriesIn(language).find(({ country_code }) => country_code === code)!.first_word).join('')
  expect(letters('1', 'CN', 'JP', 'PE', 'US', 'AL')).toBe('ZRBMA')
  expect(letters('2', 'CN', 'JP', 'US')).toBe('CJU')
  expect(letters('7', 'AT', 'EG', 'CY')).toBe('OAZ')
  for (const language of ['1', '2', '3', '6', '14'])
    expect(countriesIn(language).every(({ first_word }) => /^[A-Z]$/.test(first_word))).toBe(true)
})

it('has provinces in every area and courses in every city, in every language', () => {
  for (let language = 1; language <= 14; language++) {
    const inLanguage = <T extends { language: string | number }>(rows: T[]) =>
      rows.filter(row => Number(row.language) === language)
    const cities = inLanguage(areaTree.city.region)
    for (const { area_type } of inLanguage(areaTree.area)) {
      const provinces = inLanguage(areaTree.province.region).filter(province => province.area_type === area_type)
      expect(provinces.length).toBeGreaterThan(0)
      expect(provinces.every(province => cities.some(city => city.parent_id === province.region_id))).toBe(true)
    }
    expect(cities.every(city => coursesIn(city.region_id).length > 0)).toBe(true)
  }
})
