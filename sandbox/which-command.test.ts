import { expect, it } from 'vitest'
import { $apiurl } from '@/service/endpoints'
import { commandOf, secondKeys } from './which-command'

const command = (address: string, method = 'GET', fields = {}) =>
  commandOf({ url: new URL(address, 'http://sandbox'), method, fields })

const ambiguous = [
  ['HOTEL_EVAL', 'POST', {}],
  ['SUBMIT_CANCEL_ORDER', 'POST', { refund_method: '2' }],
] as const

it('finds the command of each request, even if two share an address', () => {
  for (const [key, method, fields] of ambiguous) expect(command($apiurl[key], method, fields)).toBe(key)
  const others = new Set(['APPID', 'HOST', 'WAP_HOST', ...secondKeys, ...ambiguous.map(([key]) => key)])
  for (const [key, address] of Object.entries($apiurl)) if (!others.has(key)) expect(command(address)).toBe(key)
})
