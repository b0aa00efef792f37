import { createChange } from '@/service/change'
import type { Flag } from '@/service/flags'
import { raises } from '@/service/lost-changes'
import type { Amount } from '@/service/money'
import { createAsk, type Answer } from '@/service/requests'

/** The commands for the member's account, except for money. */

/** The profile as it is sent: codes instead of texts for fields that have codes. */
export interface ProfileFields {
  avatar: string
  nick_name: string
  real_name: string
  sex: string
  age: string
  golf_age: string
  pole_num: string
  play_freq: string
  birthday_years: string
  birthday_month: string
  is_hobby_golf: Flag
  is_hobby_skiing: Flag
  is_hobby_travel: Flag
  skiing_years: string
  skiing_level: string
  skiing_frequency: string
  travel_frequency: string
  travel_type: string
  travel_every_time_days: string
}

export interface Favourite {
  collect_type: string
  collect_id: string | number
  collect_name: string
  image?: string
  review_total_point?: Amount
  review_total_count?: Amount
  price?: Amount
}

export interface MemberLevel {
  level_name: string
  level_icon?: string
  background_img?: string
  member_level_growth_score: number | string
  /** The benefits of the level, as markup. */
  level_intro?: string
  /** Null at the highest level. */
  upgrade_to?: {
    level_name: string
    level_growth_score: number | string
    level_growth_diff: number | string
    background_img?: string
  } | null
}

/** An order that earned growth points. */
interface Growth {
  order_sn: string
  operation_ym: string
  operation_date: string
}

export interface SentFeedback {
  /** 1 and 2: in review. 3: accepted. 4: refused. */
  feedback_status: Flag
  status_name: string
  create_time: string
  note: string
  video_list: { snapshot_url: string; url: string }[]
  img_list: string[]
  is_reward_points?: Flag
}

/** These fields are at the top level of the answer, not in `data`. */
export interface AppVersion {
  present_version?: string
  lowest_version?: string
  update_description?: string
  package_bytes?: number | string
  download_url?: string
}

export interface AccountCommands {
  LOGOFF: { sends: object; answers: Answer }
  SUBMIT_USER_INFO: { sends: ProfileFields; answers: Answer }
  GET_MEMBER_AVATAR: { sends: object; answers: Answer<{ avatar_url: string }[]> }
  GET_RANDOM_NAME: { sends: object; answers: Answer<{ name: string }> }
  GET_COLLECTION_LIST: {
    sends: { collection_type: string; page_now: number; page_size: number }
    answers: Answer<{ list: Favourite[] }>
  }
  MY_LEVEL_INFO: { sends: object; answers: Answer<MemberLevel> }
  /** The price of the cheapest entitlement card for a year. */
  LOWEST_PRICE_PLAN: { sends: object; answers: Answer<{ price: Amount }> }
  GROWTH_DETAIL_LIST: { sends: { page: number; pagesize: number }; answers: Answer<{ list: Growth[] }> }
  FEEDBACK: {
    sends: {
      contact: string
      content: string
      /** The service spells it this way. */
      system_tpye: '2'
      system_info: string
      version: string
      image_list: string[]
      video_url: string
      contact_name: string
    }
    answers: Answer
  }
  GET_FEEDBACK_LIST: {
    sends: { page: number; page_size: number }
    answers: Answer<SentFeedback[]> & { total?: number | string }
  }
  GET_VERSION_ANDROID: { sends: object; answers: AppVersion }
}

export const askAccount = createAsk<AccountCommands>({
  GET_MEMBER_AVATAR: { data: [{}] },
  GET_RANDOM_NAME: { data: {} },
  GET_COLLECTION_LIST: { data: { list: [{}] } },
  MY_LEVEL_INFO: { data: {} },
  LOWEST_PRICE_PLAN: { data: {} },
  GROWTH_DETAIL_LIST: { data: { list: [{}] } },
  GET_FEEDBACK_LIST: { data: [{ video_list: [{}], img_list: [] }] },
})

export const changeAccount = createChange<AccountCommands>({
  SUBMIT_USER_INFO: 'sets',
  FEEDBACK: raises(async () => (await askAccount('GET_FEEDBACK_LIST', { page: 1, page_size: 1 })).total),
})
