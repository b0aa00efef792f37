import { expect, it } from 'vitest'
import { shareFields, summaryOf, typedTitle, withTitle } from './invoice-fields'

it('compares the invoiced part with the total in hundredths', () => {
  expect(shareFields('350.2', '350.5')).toEqual({ order_amount: '350.2', custom_amount: 2 })
  expect(shareFields('350.50', '350.5').custom_amount).toBe(1)
})

it('replaces all company details with those of the chosen title', () => {
  const before = { invoice_phone: '1', address_phone: 'A', account: 'Bank', invoice_account: '62', remarks: 'Urgent' }
  const now = withTitle(before, { rise_name: 'Harbour Light', address_phone: 'B' })
  expect(summaryOf(now)).toBe('B;Urgent')
})

it('converts missing and numeric fields of a title to text', () => {
  expect(
    [{ rise_name: 'Lin', invoice_num: null }, { invoice_num: 91310000 }].map(row => typedTitle(row as object)),
  ).toEqual([
    { rise_name: 'Lin', invoice_num: '' },
    { rise_name: '', invoice_num: '91310000' },
  ])
})
