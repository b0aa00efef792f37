import { createHmac } from 'node:crypto'
import type { MemberFinance } from '@/service/finance'
import type { UserInfo } from '@/service/session'
import type { Caller } from './commands'
import { samples } from './member/samples'

export interface Account {
  /** Dialling code and number in one, as people sign in with it. */
  phone: string
  email: string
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
}

const asSampled = (sample: (typeof samples)[0], position: number): Member => ({
  id: position + 1,
  favourites: new Set(),
  viewed: [],
  wrongPins: { count: 0, latest: 0 },
  ...structuredClone(sample),
})

export const members = samples.map(asSampled)

/** Nothing of what they did since the start has happened. */
export const restoreMembers = () =>
  members.forEach((member, position) => Object.assign(member, asSampled(samples[position]!, position)))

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
  return holds(token, parts) ? members.find(({ id }) => String(id) === parts[1]) : undefined
}

const most = 20

export const noteViewed = (member: Member, thing: string) => {
  member.viewed = [thing, ...member.viewed.filter(other => other !== thing)].slice(0, most)
}
