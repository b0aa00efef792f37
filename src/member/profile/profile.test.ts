/*
 * Checks that options and stored members are turned into the values that the profile form sends.
 */
import { expect, it } from 'vitest'
import type { UserInfo } from '@/service/session'
import { choiceIn, formOf, profileRows } from './profile'

it('sends codes for fields that have them, and the shown text for others', () => {
  // The first span has the value '-3' and the name '0~3'.
  const [first] = profileRows.golf_age.options!()
  expect(choiceIn('golf_age', first!).sent).toBe('-3')
  expect(choiceIn('skiing_years', first!).sent).toBe(first!.name)
})

it('sends unchanged fields back as they were, including an unknown gender', () => {
  // The empty `sex` has no effect, as `formOf` reads `sex_tem`.
  const member = { sex: '', sex_tem: '0', golf_age: '4~8', golf_age_tem: '4-8', is_hobby_golf: 1 } as UserInfo
  expect(formOf(member)).toMatchObject({ sex: '0', golf_age: '4-8', is_hobby_golf: 1, travel_type: '' })
})
