import type { EndpointKey } from '@/service/endpoints'
import type { AnswerTo, Commands, Sends } from '@/service/requests'

/** Fields as they arrive: a form knows only text, so numbers come as text whatever carried them. */
export type Arrived<Fields> = { [Name in keyof Fields]: Fields[Name] extends string | number | boolean | undefined ? string : Fields[Name] }

/** What came with the request, beside the command's own fields. */
export interface Caller {
  token: string
  /** Language code, "1" to "14". */
  language: string
  currency: string
  method: string
  header: Record<string, string>
  /** What follows the endpoint's own address, such as the hotel's identifier. */
  path: string
}

/** A domain's side of the service: an answer for every command that the app's domain sends, of the type that it reads. */
export type Answers<C extends Commands> = {
  [Key in keyof C]-?: (fields: Arrived<Sends<C, Key>>, caller: Caller) => AnswerTo<C, Key> | Promise<AnswerTo<C, Key>>
}

type AnyAnswer = (fields: never, caller: Caller) => unknown
export type Handlers = Partial<Record<EndpointKey, AnyAnswer>>

export const refuse = (reason: string, code = 0) => ({ succeed: 0, reason, code, data: [] as never })

/** For now a session is any token that begins like one. */
export const isMember = ({ token }: Caller) => token.startsWith('member-')
export const refuseGuest = () => refuse('Please sign in first.', 2001)
