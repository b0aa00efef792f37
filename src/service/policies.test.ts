import { expect, it } from 'vitest'
import { systemInfo } from '@/locales/interface-settings'
import { $getAgreementUrl } from './policies'

it.each<[type: string | undefined, language: string | undefined, page: string | undefined]>([
  ['1', '3', 'service-terms-zh-hk'],
  ['2', '2', 'booking-policy-ja-jp'],
  ['2', '9', 'booking-policy-en-us'],
  [undefined, undefined, 'service-terms-en-us'],
  ['3', '1', undefined],
])('type %s in language %s is the page %s', (type, language, page) => {
  if (language) systemInfo.set({ language, currency: '', currency_val: '' })
  else systemInfo.remove()
  expect($getAgreementUrl(type)).toBe(page && `/vantoro_wap/policy/${page}.html`)
})
