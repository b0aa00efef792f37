import { expect, it } from 'vitest'
import { signInProof } from './sign-in-proof'

/** Calculated by hand. The first is the MD5 of the Base64 of "861320260314 07:40482915vantoro-app8000". */
it.each([
  ['8613800138000', '0d9a13a043a9502547d8028d8b409a56'],
  ['1234567', '27541a5ecc832a47a770d14fa15e619b'],
  ['1234', 'cc37440d833954b62709a41ecf8c25b2'],
])('signs the code sent to %s', (phone, proof) => {
  expect(signInProof(phone, '482915', new Date(2026, 2, 14, 7, 40))).toBe(proof)
})
