import type { Id } from './id'
import { stored, type Sparse } from '@/phone/storage'
import type { Flag } from './flags'

/** The stored session. Apart from `session.ts`, because every request reads it. */

/** The entitlement card as the member's own record describes it. */
export interface HeldPlan {
  card_status?: Flag
  plan_id: Id
  plan_name: string
  plan_intro: string
  plan_rule: string
  expire_date: string
}

/** The member's record. Fields in `_tem` hold the code for the text in the field of the same name. */
export interface MemberRecord {
  /** An unguessable identifier for outside services. */
  member_key?: string
  nick_name: string
  /** Empty when the member has none. */
  avatar: string
  real_name: string
  mobile_phone: string
  email: string
  sex: string
  /** "1" male, "2" female, "0" unknown. */
  sex_tem: string
  age_tem: string
  /** The decade of birth, such as "1980~1989". */
  birthday_years: string
  birthday_month: string
  is_hobby_golf: Flag
  is_hobby_skiing: Flag
  is_hobby_travel: Flag
  golf_age: string
  golf_age_tem: string
  /** Average strokes. */
  pole_num: string
  pole_num_tem: string
  play_freq: string
  play_freq_tem: string
  skiing_years: string
  skiing_level: string
  skiing_frequency: string
  travel_frequency: string
  travel_type: string
  travel_every_time_days: string
  member_level_info?: { level_icon: string; level_name: string }
  /** 1 for holders of a stored-value card. */
  qmx_status: Flag
  qlm_entitlement_card: HeldPlan
  /** Whether the card's pay password is set. */
  qlm_pwd: Flag
}

/** The member's record as answers and the phone have it. */
export type UserInfo = Sparse<MemberRecord>

export const token = stored<string>('token', 'personal', '')
export const userInfo = stored<UserInfo>('userInfo', 'personal', {})
/** 1 while a member is signed in. */
export const loginStatus = stored<number>('loginStatus', 'personal', 1)

/** The token that the service rejected, and why. The member's data stays stored, so that they can sign in again. */
let refused: { token: string; reason?: string } | undefined

export const noteSessionRejected = (token: string, reason?: string) => {
  refused = { token, reason }
}

/** Whether the service has rejected the member's session. For guests: whether `reason` is the service's request to sign in. */
export const isSessionOver = (reason?: string) =>
  refused?.token === token.get() && (refused.token !== '' || (!!reason && reason === refused.reason))
