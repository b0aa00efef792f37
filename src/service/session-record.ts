import { stored } from '@/phone/storage'
import type { Flag } from './flags'

/** Who is signed in, as the phone remembers it: apart from `session.ts`, because every request reads it. */

/** The entitlement card as far as the member's own record tells of it. */
export interface HeldPlan {
  card_status?: Flag
  plan_id: number
  plan_name: string
  plan_intro: string
  plan_rule: string
  expire_date: string
}

/** The member as the service describes them. Where two fields share a name, the one in `_tem` is the code of the shown text. */
export interface UserInfo {
  /** Tells members apart for outside services. Nobody can guess it. */
  member_key?: string
  nick_name: string
  /** Empty when the member has none. */
  avatar: string
  real_name: string
  mobile_phone: string
  email: string
  sex: string
  /** "1" male, "2" female, "0" not told. */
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
  qlm_pwd: 0 | 1
}

export const token = stored<string>('token', 'personal', '')
export const userInfo = stored<UserInfo>('userInfo', 'personal', {})
/** 1 while a member is signed in. */
export const loginStatus = stored<number>('loginStatus', 'personal', 1)

/** Whose token the service took no longer, and what it said. The phone keeps what it has of the member, who may sign in again. */
let refused: { token: string; reason?: string } | undefined

export const noteSessionRejected = (token: string, reason?: string) => {
  refused = { token, reason }
}

/** Whether a member's session has ended. Guests have none: for them, whether the reason is that they should sign in. */
export const isSessionOver = (reason?: string) =>
  refused?.token === token.get() && (refused.token !== '' || (!!reason && reason === refused.reason))
