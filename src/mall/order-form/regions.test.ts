import { beforeAll, expect, it } from 'vitest'
import { chosenIn, settle, type WheelValue } from '@/ui/form/wheels'
import { loadRegions, placesOf, regionColumns, regionText, type Region } from './regions'

let regions: Region[]
beforeAll(async () => {
  regions = await loadRegions()
})

/** The result when the wheels are turned to these values. */
const choose = (...wanted: WheelValue[]) => regionText(regions, chosenIn(settle(regionColumns(regions), wanted)))
const province = (name: string) => String(regions.findIndex(region => region.name === name))

it('has every province, city and district of China', () => {
  const cities = regions.flatMap(({ inner }) => inner)
  const districts = cities.flatMap(({ inner }) => inner)
  expect([regions.length, cities.length, districts.length]).toEqual([34, 363, 2900])
  expect(districts.filter(({ name }) => !/^\p{Script=Han}+$/u.test(name))).toEqual([])
})

it('returns a complete region or an empty text', () => {
  const [beijing, guangdong, hainan] = [province('北京市'), province('广东省'), province('海南省')]
  expect(choose()).toBe('')
  expect(choose(beijing)).toBe('北京市-北京市-东城区')
  expect(choose(guangdong, `${guangdong}/1`)).toBe('广东省-深圳市-罗湖区')
  // A new province, while the other wheels still have their old values.
  expect(choose(hainan, `${guangdong}/1`, `${guangdong}/1/3`)).toBe('海南省-海口市-秀英区')
})

it.each(['河南省-焦作市-济源市', '海南省-三亚市-三亚市', '香港-香港-离岛区'])('reopens at %s', text => {
  expect(choose(...placesOf(regions, text))).toBe(text)
})
