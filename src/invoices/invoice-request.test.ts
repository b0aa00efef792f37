import { expect, it } from 'vitest'
import { shareFields, summaryOf, typedTitle, withTitle } from './invoice-request'

it('tells a part from the whole by the last hundredth', () => {
  expect(shareFields('350.2', '350.5')).toEqual({ order_amount: '350.2', custom_amount: 2 })
  expect(shareFields('350.50', '350.5').custom_amount).toBe(1)
})

it('leaves nothing of the company before under a new title', () => {
  const before = { invoice_phone: '1', address_phone: 'A', account: 'Bank', invoice_account: '62', remarks: 'Urgent' }
  const now = withTitle(before, { rise_name: 'Harbour Light', address_phone: 'B' })
  expect(summaryOf(now)).toBe('B;Urgent')
})

it('takes titles as if they had been typed, whatever the service writes them as', () => {
  expect(
    [{ rise_name: 'Lin', invoice_num: null }, { invoice_num: 91310000 }].map(row => typedTitle(row as object)),
  ).toEqual([
    { rise_name: 'Lin', invoice_num: '' },
    { rise_name: '', invoice_num: '91310000' },
  ])
})
