import { createHmac } from 'node:crypto'
import type { MemberRecord } from '@/service/session-record'
import type { Caller } from './commands'
import type { Finance } from './member/finance'
import { newcomer, samples, type Sample } from './member/samples'
import { diallingCodes } from './pickers/dialling-codes'

export interface Account {
  /** With the dialling code. */
  phone: string
  email: string
  /** Empty until the member sets one; they can also sign in with a code. */
  password: string
  /** The prepaid card's six digits. */
  payPassword?: string
  /** The WeChat identity that is bound to the account. */
  openId?: string
}

export interface Member {
  id: number
  account: Account
  user: MemberRecord
  finance: Finance
  /** The discount of the member's level, as a share of the price. */
  levelDiscount: number
  /** By kind and number: "COURSE 12". */
  favourites: Set<string>
  /** The latest first, in the same form. */
  viewed: string[]
  /** Consecutive wrong pay passwords, and the time of the latest. */
  wrongPins: { count: number; latest: number }
  /** When the member last verified the account's phone number. */
  proven?: number
  /** The phone for push messages. */
  pushClient: string
  /** Used codes of coupons and gift cards. */
  codes: Set<string>
  /** How often each task has earned its points. Daily tasks start again each day. */
  rewarded: Map<string, number>
  closed: boolean
}

const asMember = (sample: Sample, id: number): Member => ({
  id,
  favourites: new Set(),
  viewed: [],
  wrongPins: { count: 0, latest: 0 },
  pushClient: '',
  codes: new Set(),
  rewarded: new Map(),
  closed: false,
  ...structuredClone(sample),
})
const atStart = () => samples.map((sample, position) => asMember(sample, position + 1))

export const members = atStart()

/** Resets the sample members and removes new ones. */
export const restoreMembers = () => {
  members.length = samples.length
  atStart().forEach((member, position) => Object.assign(members[position]!, member))
}

const open = () => members.filter(({ closed }) => !closed)

/** Finds a member by email, or by phone number with its dialling code. */
export const ownerOf = (contact: string) => {
  const sought = contact.trim().toLowerCase()
  return open().find(({ account: { email, phone } }) => sought && [email, phone].includes(sought))
}

/** Also finds a phone number without its dialling code, which is enough to sign in with a password. */
export const findMember = (name: string) =>
  ownerOf(name) ?? open().find(({ user }) => user.mobile_phone && user.mobile_phone === name.trim())

const withoutCode = (phone: string) => {
  const codes = [...diallingCodes.values()].filter(code => phone.startsWith(code))
  return phone.slice(Math.max(0, ...codes.map(code => code.length)))
}

/** Creates an account. Its number is never reused, as tokens contain it and stay valid when the sandbox restarts. */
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

/** Returns the token. It contains the member and its expiry, so that it stays valid when the sandbox restarts. */
export const startSession = ({ id }: Member) => {
  const claim = `member-${id}-${now() + lifetime}`
  return `${claim}-${seal(claim)}`
}

/** Tokens such as "member-1" never expire: they are for tests and for trying commands by hand. */
const isValid = (token: string, [, id, end, sealed]: string[]) =>
  token === `member-${id}` || (Number(end) > now() && sealed === seal(`member-${id}-${end}`))

/** The member of a request, if its token is valid. */
export const memberOf = ({ token }: Pick<Caller, 'token'>) => {
  const parts = token.split('-')
  return isValid(token, parts) ? open().find(({ id }) => String(id) === parts[1]) : undefined
}

const limit = 20

export const noteViewed = (member: Member, thing: string) => {
  member.viewed = [thing, ...member.viewed.filter(other => other !== thing)].slice(0, limit)
}
