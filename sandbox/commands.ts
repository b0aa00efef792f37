import type { AnswerTo, Commands, Sends } from '@/service/requests'
import { memberOf, type Member } from './members'
import type { CommandKey, SecondKey } from './which-command'
import { sayIn, type Words } from './words'

/** Fields as the sandbox receives them: numbers are always strings, as in a form. */
export type Arrived<Fields> = {
  [Name in keyof Fields]: Fields[Name] extends string | number | boolean | undefined ? string : Fields[Name]
}

/** The request without the command's own fields. */
export interface Caller {
  token: string
  /** Language code, "1" to "14". */
  language: string
  currency: string
  method: string
  header: Record<string, string>
  /** The path after the endpoint's address, such as the hotel's identifier. */
  path: string
}

/** The answers for all commands of a domain in the app, with the types that the app expects. */
export type Answers<C extends Commands> = {
  [Key in Exclude<keyof C, SecondKey>]-?: (
    fields: Arrived<Sends<C, Key>>,
    caller: Caller,
  ) => AnswerTo<C, Key> | Promise<AnswerTo<C, Key>>
}

type AnyAnswer = (fields: never, caller: Caller) => unknown
export type Handlers = Partial<Record<CommandKey, AnyAnswer>>

export const refuse = (reason: string, code = 0) => ({ succeed: 0, reason, code, data: [] as never })

export const isMember = (caller: Caller) => memberOf(caller) !== undefined

const signInFirst: Words = [
  'Please log in first.',
  '请先登录。',
  'Bitte melden Sie sich zuerst an.',
  '先にログインしてください。',
  '먼저 로그인해 주세요.',
  'กรุณาเข้าสู่ระบบก่อน',
  'Connectez-vous d’abord.',
  'Inicie sesión primero.',
  'Logga in först.',
  'Log eerst in.',
  'Vui lòng đăng nhập trước.',
  'Sila log masuk dahulu.',
  'Silakan login dulu.',
]
const sessionOver: Words = [
  'Your session has ended. Please log in again.',
  '登录已过期，请重新登录。',
  'Ihre Sitzung ist abgelaufen. Bitte melden Sie sich erneut an.',
  'セッションの有効期限が切れました。もう一度ログインしてください。',
  '세션이 만료되었습니다. 다시 로그인해 주세요.',
]
export const refuseGuest = ({ language, token }: Pick<Caller, 'language' | 'token'> = { language: '', token: '' }) =>
  refuse(sayIn(language)(token ? sessionOver : signInFirst), 2001)

/** Answers members only, and refuses guests. */
export const forMembers =
  <Fields, Body>(answer: (fields: Fields, member: Member, caller: Caller) => Body) =>
  (fields: Fields, caller: Caller) => {
    const member = memberOf(caller)
    return member ? answer(fields, member, caller) : refuseGuest(caller)
  }
