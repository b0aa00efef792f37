import { createHmac } from 'node:crypto'
import type { MemberFinance } from '@/service/finance'
import type { UserInfo } from '@/service/session'
import type { Caller } from './commands'
import { newcomer, samples, type Sample } from './member/samples'
import { diallingCodes } from './pickers/dialling-codes'

export interface Account {
  /** Dialling code and number in one, as people sign in with it. */
  phone: string
  email: string
  /** Empty until one is set: with a code people sign in without. */
  password: string
  /** Six digits, for the prepaid card. */
  payPassword?: string
  /** The WeChat identity that is bound to the account. */
  openId?: string
}

export interface Member {
  id: number
  account: Account
  user: UserInfo
  finance: MemberFinance
  /** What their level takes off a price, as a share of it. */
  levelDiscount: number
  /** Things by kind and number, "COURSE 12"; what was viewed last comes first. */
  favourites: Set<string>
  viewed: string[]
  /** Wrong pay passwords in a row, and when the latest was. */
  wrongPins: { count: number; latest: number }
  /** When they last showed that the account's phone is theirs. */
  proven?: number
  /** Codes of coupons and gift cards that they have used up. */
  codes: Set<string>
  /** How often each task has brought its points; those of a day count anew on the next. */
  rewarded: Map<string, number>
  closed: boolean
}

const asMember = (sample: Sample, id: number): Member => ({
  id,
  favourites: new Set(),
  viewed: [],
  wrongPins: { count: 0, latest: 0 },
  codes: new Set(),
  rewarded: new Map(),
  closed: false,
  ...structuredClone(sample),
})
const atStart = () => samples.map((sample, position) => asMember(sample, position + 1))

export const members = atStart()

/** Nothing of what they did since the start has happened, and nobody has joined them. */
export const restoreMembers = () => {
  members.length = samples.length
  atStart().forEach((member, position) => Object.assign(members[position]!, member))
}

const open = () => members.filter(({ closed }) => !closed)

/** Whose address this is, or whose number with its dialling code. */
export const ownerOf = (contact: string) => {
  const sought = contact.trim().toLowerCase()
  return open().find(({ account: { email, phone } }) => sought && [email, phone].includes(sought))
}

/** With a password, people also sign in by their number alone. */
export const findMember = (name: string) =>
  ownerOf(name) ?? open().find(({ user }) => user.mobile_phone && user.mobile_phone === name.trim())

const withoutCode = (phone: string) => {
  const codes = [...diallingCodes.values()].filter(code => phone.startsWith(code))
  return phone.slice(Math.max(0, ...codes.map(code => code.length)))
}

/** Makes an account. Its number never comes again: tokens name their member by it, and outlive the sandbox. */
export const addMember = ({ phone = '', email = '', password = '' }: Partial<Account>) => {
  const user = phone
    ? { nick_name: `Vantoro ${phone.slice(-4)}`, mobile_phone: withoutCode(phone) }
    : { nick_name: email.split('@')[0]!, email }
  const member = asMember(newcomer({ phone, email: email.toLowerCase(), password }, user), Date.now() + members.length)
  members.push(member)
  return member
}

const lifetime = 30 * 24 * 3600
const now = () => Math.floor(Date.now() / 1000)
const seal = (claim: string) => createHmac('sha256', 'sandbox sessions').update(claim).digest('hex').slice(0, 16)

/** Gives the token. It says itself whose it is and until when, so a sign-in outlives the sandbox. */
export const startSession = ({ id }: Member) => {
  const claim = `member-${id}-${now() + lifetime}`
  return `${claim}-${seal(claim)}`
}

/** "member-1" and so on never end: tests begin with them, and people who try a command by hand. */
const holds = (token: string, [, id, end, sealed]: string[]) =>
  token === `member-${id}` || (Number(end) > now() && sealed === seal(`member-${id}-${end}`))

/** Whose session a request comes with, if it has one that still holds. */
export const memberOf = ({ token }: Pick<Caller, 'token'>) => {
  const parts = token.split('-')
  return holds(token, parts) ? open().find(({ id }) => String(id) === parts[1]) : undefined
}

const most = 20

export const noteViewed = (member: Member, thing: string) => {
  member.viewed = [thing, ...member.viewed.filter(other => other !== thing)].slice(0, most)
}
