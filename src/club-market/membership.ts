import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'

/** Memberships of golf clubs, as the service tells of them. */

/** One way to buy a membership. */
export interface PricePlan {
  price_id: Flag
  name: string
  currency_type: string
  show_price: Amount
  type_value_name: string[]
  /** How many are left. */
  remain_num: Amount
  /** Rich text. */
  cancel_notice: string
}

interface Membership {
  id: Flag
  name: string
  name_en: string
  price_list: PricePlan[]
}

export interface ListedMembership extends Membership {
  main_img: string
  score: Amount
  /** Pictures of whom it is for. */
  type_value_icon: string[]
  slogan: string
}

export interface Attribute {
  title: string
  value: string
}

export interface MembershipDetail extends Membership {
  media_list: string[]
  relation_type: Attribute[]
  issuer_id: Flag
  /** Spelled so. */
  issuser_name?: string
  brand_name?: string
  /** Whether the card is a new one. */
  slope?: string
  /** Where it comes from. */
  course_style?: string
  /** Rich text, like what follows. */
  other_info: string
  publicity_content: string
}
