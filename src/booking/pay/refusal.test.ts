import { expect, it } from 'vitest'
import { fault } from '@/phone/notices'
import { showPaymentRefusal } from './refusal'

it.each([
  [{ reason: 'Closed for tonight', code: 30607 }, 'Closed for tonight'],
  [{ reason: 'Code:70002' }, 'errorCode70002'],
  [{ reason: 'Code:1' }, 'payFailedPleaseAgain'],
  [{ reason: '', code: 2000 }, 'errorCode2000'],
  [{ code: 0 }, 'payFailedPleaseAgain'],
  [undefined, 'payFailedPleaseAgain'],
])('always shows a reason: %j', (refusal, said) => {
  showPaymentRefusal(refusal)
  expect(fault.value?.text).toBe(said)
})
