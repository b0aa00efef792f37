import { expect, it } from 'vitest'
import { clampAmount } from './clamp-amount'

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
