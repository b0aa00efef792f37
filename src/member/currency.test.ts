import { expect, it, vi } from 'vitest'
import { systemInfo } from '@/locales/interface-settings'
import { adoptAccountCurrency } from './currency'
import { changeMember } from './service'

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

it('takes over the currency of the account after a change whose answer was lost', async () => {
  const settings = { language: '4', currency: 'CNY', currency_val: 1 }
  systemInfo.set(settings)
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('offline')))
  await changeMember('CHANGE_CURRENCY', {}, () => {})({ currency_type: 'JPY' })
  vi.stubGlobal('fetch', () => Promise.resolve(Response.json({ succeed: 1, currency_code: 'JPY' })))
  await adoptAccountCurrency()
  expect(systemInfo.get()).toMatchObject({ currency: 'JPY' })

  // Once the change can't arrive any more, the chosen one counts.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 60_000 })
  await adoptAccountCurrency()
  vi.useRealTimers()
  systemInfo.set(settings)
  await adoptAccountCurrency()
  expect(systemInfo.get()).toEqual(settings)
})
