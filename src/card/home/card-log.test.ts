import { beforeAll, expect, it } from 'vitest'
import { systemInfo } from '@/locales/interface-settings'
import { setUpTexts } from '@/locales'
import type { CardMovement } from '../service'
import { movementText } from './card-log'

beforeAll(async () => {
  systemInfo.set({ language: '4', currency: 'CNY', currency_val: '' })
  await setUpTexts()
})

it.each<[Partial<CardMovement>, object]>([
  [
    { class_type: 1, money_number: -12.5 },
    { sign: '-', code: 'CNY', amount: '12.50', left: '' },
  ],
  [
    { class_type: '4', money_number: '3' },
    { sign: '', amount: '3.00' },
  ],
  [
    { class_type: '1', money_number: 0 },
    { sign: '', amount: '0.00' },
  ],
  [
    { class_type: '1', money_number: -880, saving_amount: 100, last_money: 12400 },
    { saved: 'You saved CNY\u00a0100.00', left: 'Balance: CNY\u00a012,400.00' },
  ],
  [
    { class_type: 2, money: 100, saving_amount: '0', symbol: '+', currency: 'CNY' },
    { sign: '+', code: 'CNY', amount: '100.00', left: '' },
  ],
  [
    { class_type: '3', money: '100', saving_amount: 5, last_money: 6300 },
    { saved: '', left: 'Balance: CNY\u00a06,300.00' },
  ],
  [
    { class_type: 9, money: 100, money_number: 100 },
    { saved: '', left: '' },
  ],
])('describes the log row %j', (row, text) => {
  expect(movementText(row as CardMovement)).toMatchObject(text)
})
