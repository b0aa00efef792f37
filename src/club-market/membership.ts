import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'

/** The service's records of golf club memberships. */

/** One way to buy a membership. */
export interface PricePlan {
  price_id: Flag
  name: string
  currency_type: string
  show_price: Amount
  type_value_name: string[]
  /** The number in stock. */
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
  /** Icons of the kinds of members that it is for. */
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
  /** The service spells it this way. */
  issuser_name?: string
  brand_name?: string
  /** New or used. */
  slope?: string
  /** From the club or from a member. */
  course_style?: string
  /** Rich text, like the next field. */
  other_info: string
  publicity_content: string
}
