import { beforeEach, expect, it, vi } from 'vitest'
import { device } from '@/phone/device'
import { $t, applyLanguage, setUpTexts } from '.'
import { changeSystemInfo, systemInfo } from './interface-settings'
import { getLocale, systemLanguage } from './languages'

vi.mock('./ja.json', () => ({ default: { month: '月', ATotalOf: '' } }))
beforeEach(() => systemInfo.remove())

it.each([
  ['zh-CN', '1', 'zh-Hans'],
  ['zh-Hans-HK', '1', 'zh-Hans'],
  ['zh-MO', '3', 'zh-HK'],
  ['zh-Hant', '3', 'zh-HK'],
  ['en-GB', '4', 'en'],
  ['de', '7', 'german'],
  ['de-AT', '7', 'german'],
  ['nl-BE', '11', 'dutch'],
  ['eu-ES', '4', 'en'],
  ['C', '4', 'en'],
])('on a phone set to %s, the app starts in language %s', (tag, code, catalogue) => {
  device.languageTag = tag
  expect([systemLanguage(), getLocale()]).toEqual([code, catalogue])
})

it('prefers the chosen language, and takes unknown codes for Chinese', () => {
  device.languageTag = 'ja-JP'
  expect(
    ['3', '15', '0', ''].map(language => {
      changeSystemInfo({ language })
      return getLocale()
    }),
  ).toEqual(['zh-HK', 'zh-Hans', 'zh-Hans', 'ja'])
})

it('falls back to English for missing texts, but not for empty ones', async () => {
  changeSystemInfo({ language: '2' })
  await setUpTexts()
  expect([$t('month'), $t('ATotalOf'), $t('AI_TEXT')]).toEqual(['月', '', 'AI assistant'])
})

it('chooses between singular and plural', async () => {
  changeSystemInfo({ language: '4' })
  await applyLanguage()
  expect([1, '1', 2, '1.000', '1,236', undefined].map(nights => $t('night', nights))).toEqual([
    ...['night', 'night'],
    ...['nights', 'nights', 'nights', 'nights'],
  ])
  expect($t('tripDay', 1)).toBe('Day 1')
  changeSystemInfo({ language: '8' })
  await applyLanguage()
  expect([0, 1, 2, undefined].map(children => $t('children', children))).toEqual([
    ...['Enfant', 'Enfant'],
    ...['Enfants', 'Enfants'],
  ])
})
