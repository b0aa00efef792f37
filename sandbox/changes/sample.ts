import type { ChangingKey } from '@/service/endpoints'
import type { SecondKey } from '../which-command'
import { members } from '../members'
import type { About } from '@/service/lost-changes'

export type Shown = { reason?: string; msg?: string } | undefined
type Make = (fields: never, about?: About) => Promise<object | undefined>

/** A change, to be made in a test with its answer lost. */
export interface Sample {
  /** Opens the form. */
  open: (show: (answer: Shown) => unknown) => Make
  fields: () => object | Promise<object>
  about?: () => About
  /** What the service holds of it, without identifiers, which differ from run to run. */
  held: () => Promise<unknown>
  /** An entry that reads the same is there already. */
  alike?: true
  /** It may have arrived although the service doesn't show it. */
  hidden?: true
  /** The service refuses the second request, so the result is only that it may have been made. */
  once?: true
}

export const lin = members[0]!

/** Without second names of other commands, and commands that the app doesn't send. */
export type ChangeKey = Exclude<ChangingKey, SecondKey | 'CLEAR_COMMUNITY_MSG_REMIND' | 'DELETE_QUESTION'>
export type Samples = Partial<Record<ChangeKey, Sample>>
