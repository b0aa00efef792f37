import { stored, type Sparse } from './storage'

/** Type tests: a stored value's type must not promise more than the sample checks. */
interface Friend {
  name: string
  rounds: { course: string }[]
  home?: { city: string }
}
stored<Sparse<Friend, 'name'>[]>('friends', 'kept', [{ name: '' }])
stored<Pick<Friend, 'name' | 'rounds'>>('friend', 'kept', { name: '', rounds: [{ course: '' }] })

// @ts-expect-error The name isn't checked.
stored<{ name: string }>('friend', 'kept', {})
// @ts-expect-error The course of a round isn't checked.
stored<{ rounds: { course: string }[] }>('friend', 'kept', { rounds: [{}] })
// @ts-expect-error If there is a home, its city isn't checked.
stored<{ home?: { city: string } }>('friend', 'kept', {})
