import { expect, it, vi } from 'vitest'
import { systemInfo } from '@/locales/interface-settings'
import { adoptAccountCurrency } from './currency'

it.each<[string, () => Promise<Response>, number]>([
  ['its position', async () => Response.json({ succeed: 0, data: [{ symbol: 'CNY' }, { symbol: 'JPY' }] }), 2],
  ['position 0 if it is not offered', async () => Response.json({ succeed: 0, data: [{ symbol: 'CNY' }] }), 0],
  ['position 0 if the list is refused', async () => Response.json({ succeed: 0, reason: 'Busy', data: {} }), 0],
  ['position 0 if the list does not load', () => Promise.reject(new TypeError('offline')), 0],
])('takes over the currency of the account, with %s', async (_, list, currency_val) => {
  systemInfo.set({ language: '4', currency: '', currency_val: '' })
  vi.stubGlobal('fetch', (address: string) =>
    address.includes('GET_SYSTEM_CURRENCY') ? list() : Promise.resolve(Response.json({ currency_code: 'JPY' })),
  )
  await adoptAccountCurrency()
  expect(systemInfo.get()).toEqual({ language: '4', currency: 'JPY', currency_val })
})
