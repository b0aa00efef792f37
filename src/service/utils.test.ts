import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { regPhone } from './phone-rules'
import { $ut, $utils } from './utils'

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2024, 4, 1, 6, 5), toFake: ['Date'] })
})
afterEach(() => {
  vi.useRealTimers()
})

describe('tee times', () => {
  it.each<[string, string, string | number, string[]]>([
    ['06:00', '07:00', 20, ['06:00-06:20', '06:20-06:40', '06:40-07:00']],
    ['06:45', '07:10', '30', ['06:45-07:10']],
    ['06:00', '07:30', 60, ['06:00-07:00', '07:00-07:30']],
    ['07:00', '07:00', 10, []],
    ['08:00', '07:00', 10, []],
  ])('from %s to %s in steps of %s', (start, end, step, times) => {
    expect($ut.renderTeeTime(start, end, step, '2024-05-02')).toEqual(times.map(time => ({ select: 1, time })))
  })

  it('can be chosen until 15 minutes before', () => {
    expect($ut.renderTeeTime('06:00', '07:00', 20, '2024-05-01').map(({ select }) => select)).toEqual([0, 1, 1])
  })
})

it('maps services to their icons', () => {
  expect($ut.formateServiceIcon('wifi/bar/spa', 'a.png/b.png')).toEqual({ wifi: 'a.png', bar: 'b.png', spa: undefined })
  expect([$ut.formateServiceIcon('wifi/bar'), $ut.formateServiceIcon('')]).toEqual([{ wifi: 'wifi', bar: 'bar' }, {}])
})

it('splits a phone number from its dialling code, and hides its middle', () => {
  expect(['8613800138000', 85261234567, '886912345678'].map($ut.slicePhoneNumber)).toEqual([
    { code: '86', phone: '13800138000' },
    { code: '852', phone: '61234567' },
    { code: '886', phone: '912345678' },
  ])
  expect($utils.hideTelephone('13800138000')).toBe('138****8000')
})

it('finds and removes elements of a list', () => {
  expect([$utils.inArray('5', [1, 5]), $utils.inArray('6', [1, 5])]).toEqual([true, false])
  expect($utils.removeArr<unknown>([1, '1', '1'], '1')).toEqual([1, '1'])
})

describe('phone numbers', () => {
  it.each<[string, string[], string[]]>([
    ['+86', ['13800138000', '-13800138000'], ['12800138000', '1380013800', '138001380001']],
    ['853', ['61234567'], ['6123456', '612345678']],
    ['1', ['2025550123'], ['202555012']],
    ['1242', ['1234567', '1234567 ext 8'], ['123456', '']],
    ['++86', [], ['13800138000']],
    ['', [], ['13800138000']],
  ])('with the dialling code "%s"', (code, good, bad) => {
    expect([good, bad].map(numbers => numbers.map(number => regPhone(number, code)))).toEqual([
      good.map(() => true),
      bad.map(() => false),
    ])
  })
})
