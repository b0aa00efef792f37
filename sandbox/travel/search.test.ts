/*
 * Checks that the sandbox catalogue has something to show behind banners, themes and ski sales,
 * and that search finds a known holiday. The tests run on the real sandbox data, so a change to a
 * filter, a banner or the catalogue can make them fail.
 */
import { expect, it } from 'vitest'
import { askCombo } from '@/travel/combo/service'
import { reachSandbox } from '../for-tests'
import { banners } from '../home/banners'
import { holidayOf, numberOf, skiSales } from './catalogue'
import { findHolidays, holidaysNamed, holidaysOf } from './search'
import { discoveries, leading, short, themeOf } from './themes'

it('has holidays for every banner of the home tab and the travel pages', () => {
  const behind = banners
    .filter(({ to }) => /^(travel_(list|detail)|banner_detail)$/.test(to))
    .map(({ region, info }) => {
      // Uses the narrowest region the banner names: city, then province, then country.
      if (region) return findHolidays(String(region.city || region.province || region.country), region.name[0]).length
      if (info?.banner_id) return holidaysOf(themeOf(info.banner_id)!.has).length
      // A banner for a single holiday counts as 1 only if that holiday exists and has the kind the
      // banner states.
      return holidayOf(info!.travel_id!)?.kind === info!.combo_type ? 1 : 0
    })
  // Must come before the minimum is checked: Math.min of an empty list is Infinity and would pass.
  expect(behind.length).toBeGreaterThan(8)
  expect(Math.min(...behind)).toBeGreaterThan(0)
  for (const { has } of [...leading, ...short, ...discoveries]) expect(holidaysOf(has).length).toBeGreaterThan(5)
})

it('has a page for every sale of the ski resorts', async () => {
  reachSandbox()
  for (const { id, price } of skiSales) {
    const { data } = await askCombo('COMBO_DETAIL', { combo_id: String(id) })
    expect([data.special_price, data.combo_detail]).toEqual([price, expect.stringContaining('<li>')])
  }
})

it('finds a holiday by its number, and by its town and country in any language', () => {
  const fuji = holidayOf(5)!
  for (const keyword of [numberOf(fuji), '御殿場', 'gotemba', 'Japan']) expect(holidaysNamed(keyword)).toContain(fuji)
  expect(findHolidays('81', '')).toContain(fuji)
  // An unknown region finds nothing, even though the keyword alone would match.
  expect(findHolidays('999999', 'Japan')).toEqual([])
})
