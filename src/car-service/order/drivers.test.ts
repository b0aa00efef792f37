import { expect, it } from 'vitest'
import { driverTexts } from './drivers'

it('shows the readable texts of a driver, and finds the phone number', () => {
  const driver = {
    driver_id: '1234567',
    status: '1',
    name: 'Zhou Wei',
    tel: '+86 139 0765 2210',
    photo: 'https://example.com/a.jpg',
    plate: '琼B 7K219',
    note: null,
  }
  expect(driverTexts(driver).map(({ text, isPhone }) => (isPhone ? `call ${text}` : text))).toEqual([
    'Zhou Wei',
    'call +86 139 0765 2210',
    '琼B 7K219',
  ])
})
