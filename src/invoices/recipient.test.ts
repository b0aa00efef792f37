import { nextTick } from 'vue'
import { beforeEach, expect, it } from 'vitest'
import { removePersonal } from '@/phone/storage'
import { noDetails, summaryOf } from './invoice-fields'
import { useRecipient } from './recipient'
import type { InvoiceTitle } from './service'

const harbour = { nsrmc: 'Harbour Light', nsrsbh: 'H-1' }
const moon = { nsrmc: 'Moon Bay', nsrsbh: 'M-1' }
const lin = { rise_name: 'Lin Yue', invoice_phone: '138' }

/** What an invoice would say about the recipient. */
const shown = ({ kind, typed, more }: ReturnType<typeof useRecipient>) => [
  kind.value,
  typed.value.rise_name,
  summaryOf(more.value),
]
const withHarbour = () => {
  const form = useRecipient()
  form.takeCompany(harbour)
  form.setMore({ ...noDetails, account: 'Bank', remarks: 'Urgent' })
  return form
}

beforeEach(removePersonal)

it('keeps the details of a company only for that company', () => {
  const form = withHarbour()
  form.takeCompany(harbour)
  expect(shown(form)).toEqual([1, 'Harbour Light', 'Bank;Urgent'])
  form.typed.value.invoice_num = ''
  form.takeCompany(moon)
  expect(shown(form)).toEqual([1, 'Moon Bay', 'Urgent'])
})

it('keeps details that were entered before the company', () => {
  const form = useRecipient()
  form.setMore({ ...noDetails, account: 'Bank' })
  form.takeCompany(moon)
  expect(shown(form)).toEqual([1, 'Moon Bay', 'Bank'])
})

it('keeps the details of companies and people apart, and opens with the recipient chosen last', async () => {
  const form = withHarbour()
  form.kind.value = 2
  await nextTick()
  expect(shown(form)).toEqual([2, 'Harbour Light', 'Urgent'])
  form.take(lin)
  expect(shown(useRecipient())).toEqual([2, 'Lin Yue', '138;Urgent'])
  form.kind.value = 1
  await nextTick()
  expect(shown(form)).toEqual([1, 'Lin Yue', 'Bank;Urgent'])
  form.takeCompany(moon)
  expect(shown(useRecipient())).toEqual([1, 'Moon Bay', 'Urgent'])
})

it('suggests the default title of each kind, but neither replaces nor remembers anything', async () => {
  const saved = (rise_name: string, is_default: 0 | 1) => ({ rise_name, is_default, account: 'Bank' }) as InvoiceTitle
  const form = useRecipient()
  form.suggest([saved('Moon Bay', 0), saved('Harbour Light', 1)])
  expect(shown(form)).toEqual([1, 'Harbour Light', 'Bank'])
  form.kind.value = 2
  await nextTick()
  expect(shown(form)).toEqual([2, '', ''])
  form.suggest([saved('Lin Yue', 1)])
  form.suggest([saved('Ann', 1)])
  expect(shown(form)).toEqual([2, 'Lin Yue', 'Bank'])
  expect(shown(useRecipient())).toEqual([1, '', ''])
})
