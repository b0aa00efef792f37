import { expect, it } from 'vitest'
import { clampAmount } from './clamp-amount'
import { typedAmount } from './typed-amount'

it.each([
  ['600', 500, '500'],
  ['500.5', 500, '500'],
  ['499.99', 500, '499.99'],
  ['0', 500, '0'],
  ['-20', 500, '500'],
  ['1280.2', '1280.50', '1280.2'],
  ['1280.5', '1280.50', '1280.50'],
  ['1280.51', '1280.50', '1280.50'],
  ['', 500, ''],
  ['about 600', 500, 'about 600'],
  ['18 holes, back at 4', undefined, '18 holes, back at 4'],
  ['-20', undefined, '-20'],
  ['-20', '', '-20'],
])('takes "%s" with the maximum %s as "%s"', (entry, max, taken) => expect(clampAmount(entry, max)).toBe(taken))

it.each([
  ['200,50', '200.50'],
  ['1.000', '1000'],
  ['1.280,5', '1280.5'],
  ['1,280.50', '1280.50'],
  ['1 280,50', '1280.50'],
  ['1.234.567', '1234567'],
  ['350.2', '350.2'],
])('reads the amount "%s" as %s', (entry, amount) => expect(typedAmount(entry)).toBe(amount))
