import { expect, it } from 'vitest'
import { issueKey, openSecret } from '../../../sandbox/booking/trade-keys'
import { cardNumberText, expiryText, missingIn, shortExpiry } from './foreign-card'
import { cardSecret, passwordSecret } from './payment-secret'

const card = { number: '4111111111111111', holder: 'Ann Weaver', expiry: '12/29', code: '737' }

it('can be read by the service once', () => {
  const secret = passwordSecret('012345', issueKey('7'))!
  expect(openSecret(secret, '7')).toEqual(['012345'])
  expect(openSecret(secret, '7')).toBeUndefined()
  for (const holder of ['Ann Weaver', 'Zoë Müller-Østergård', '欧阳晓明']) {
    expect(openSecret(cardSecret({ ...card, holder }, issueKey('7'))!, '7')).toEqual([
      holder,
      card.number,
      '12',
      '29',
      '737',
    ])
  }
})

it('is invalid for another order or after a change', () => {
  expect(openSecret(passwordSecret('012345', issueKey('7'))!, '8')).toBeUndefined()
  const [one, other] = [passwordSecret('012345', issueKey('7'))!, passwordSecret('543210', issueKey('7'))!]
  expect(openSecret({ ...one, password_enc: other.password_enc }, '7')).toBeUndefined()
})

it('is not made if the key is invalid, or the text too long or impossible to encode', () => {
  expect(passwordSecret('012345', { ...issueKey('7'), public_key: 'none' })).toBeUndefined()
  for (const holder of ['晓'.repeat(80), 'Ann 🏌️'])
    expect(cardSecret({ ...card, holder }, issueKey('7'))).toBeUndefined()
})

it('formats a card while it is typed', () => {
  expect(['4111-1111 1111x11112222', '41111', '4111'].map(cardNumberText)).toEqual([
    '4111 1111 1111 1111',
    '4111 1',
    '4111',
  ])
  expect(['1', '12', '122', '12/25', '12/', '12/256'].map(expiryText)).toEqual([
    '1',
    '12',
    '12/2',
    '12/25',
    '12',
    '12/25',
  ])
  const pasted = ['12/2029', '3/29', '3 / 2029', '03.29', '3/', '12/2', '12/20', '12/202', '1229']
  expect(pasted.map(shortExpiry).map(expiryText)).toEqual([
    '12/29',
    '03/29',
    '03/29',
    '03/29',
    '03',
    '12/2',
    '12/20',
    '12/2',
    '12/29',
  ])
  expect([missingIn(card), missingIn({ ...card, holder: '', code: '' })]).toEqual([[], ['holder', 'code']])
})
