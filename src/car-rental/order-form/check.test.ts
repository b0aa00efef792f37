import { expect, it, vi } from 'vitest'
import { systemInfo } from '@/locales/interface-settings'
import { addDays, dayText, today } from '@/service/days'
import { ageOf } from '../driver/driver'
import type { Driver } from '../driver/service'
import { ageFault, faultsIn } from './check'
import { extrasSum, type Renter } from './offer'
import { withFullNumbers } from './renter'

vi.setSystemTime(new Date(2027, 2, 14))

const born = (years: number, days = 0) => {
  const day = addDays(today(), days)
  return { date_of_birth: dayText(new Date(day.getFullYear() - years, day.getMonth(), day.getDate())) } as Driver
}

it('calculates a driver’s age, and checks it against the supplier’s limits', () => {
  const ages = ['1990-03-14', '1990-3-15', '1990/4/1', 'soon'].map(date_of_birth => ageOf({ date_of_birth }))
  expect(ages).toEqual([37, 36, 36, undefined])
  const limits = { min: '21', max: 70 }
  const faults = [born(21), born(21, 1), born(70), born(71, 1), born(71)].map(driver => !!ageFault(driver, limits))
  expect(faults).toEqual([false, true, false, false, true])
  expect(ageFault(born(20), limits)).toMatch(/21~70$/)
  expect([ageFault(born(90), { min: 21 }), ageFault(born(20))]).toEqual([undefined, undefined])
})

const renter: Renter = {
  title: 'Ms',
  name: 'Ann',
  email: 'ann+golf@mail.example.com',
  code: '86',
  number: '13800000001',
  localCode: '',
  localNumber: '',
  flight: '',
  remark: '',
}

it.each<[wrong: string[], entered: Partial<Renter>, needsFlight?: boolean]>([
  [[], {}],
  [['name'], { name: ' ' }],
  [[], { email: "ann.o'brien@mail.example.com" }],
  [['email'], { email: 'ann@example.c' }],
  [['email'], { email: 'ann at example.com' }],
  [['number'], { number: '138' }],
  [['localNumber'], { localNumber: '0123456789' }],
  [[], { localNumber: '612345678', localCode: '34' }],
  [[], { number: '01512345678', code: '49', localNumber: '07911123456', localCode: '44' }],
  // A country without a rule for phone numbers.
  [[], { number: '12345678', code: '975' }],
  [['flight'], {}, true],
])('finds errors in %j for %j', (wrong, entered, needsFlight) => {
  systemInfo.set({ language: '4', currency: 'CNY', currency_val: '' })
  const faults = faultsIn({ ...renter, ...entered }, born(30), { needsFlight }, false)
  expect(Object.entries(faults).flatMap(([field, fault]) => (fault ? [field] : []))).toEqual(wrong)
})

it('sends phone numbers as they are dialled from abroad', () => {
  const sent = withFullNumbers({
    ...renter,
    number: '07911123456',
    code: '44',
    localNumber: '09012345678',
    localCode: '81',
  })
  expect(sent).toMatchObject({ number: '7911123456', localNumber: '09012345678' })
})

it('adds up extras for all days', () => {
  const seat = { id: '1', name: 'Child seat', price: { code: 'EUR', amount: '8.7' }, maxCount: 3 }
  const extras = { hint: '', unit: '', days: 3, list: [seat, { ...seat, id: '2', name: 'GPS' }] }
  expect([extrasSum(extras, [2, 0]), extrasSum(extras, [0, 0])]).toEqual([52.2, 0])
})
