import { createChange } from '@/service/change'
import type { Id } from '@/service/id'
import { adds, sameWords } from '@/service/lost-changes'
import { createAsk, dataOf, type Answer } from '@/service/requests'
import type { Counted } from '../counted'
import { feedShape, type FeedEntry } from '../posts/service'

export interface Group {
  circles_id: Id
  circles_name: string
  logo: string
  introduction?: string
  member_count?: number | string
  is_join?: boolean
}

/** A group on its own page, with the member's level. */
export interface GroupRecord extends Group {
  circles_owner_avatar?: string
  user_avatar?: string
  member_level_icon?: string
  member_level_name?: string
}

export interface GroupType {
  id: Id
  name: string
}

export interface OwnGroups {
  manage: Group[]
  follow: Group[]
}

interface GroupApplication {
  circles_name: string
  logo: string
  introduction: string
  owner_name: string
  owner_phone: string
  circles_type: string
  area_id: string
}

export interface GroupEntry extends FeedEntry {
  /** The author leads the group. */
  is_owner?: boolean
}

export interface GroupCommands {
  PROMOTED_CIRCLES_LIST: { sends: object; answers: Answer<Group[]> }
  FOLLOW_CIRCLES_LIST: { sends: object; answers: Answer<OwnGroups> }
  CIRCLES_TYPE_LIST: { sends: object; answers: Answer<GroupType[]> }
  CIRCLES_LIST: { sends: { circles_type: string }; answers: Answer<Group[]> }
  CIRCLES_SEARCH: { sends: { keyword: string }; answers: Answer<Group[]> }
  CIRCLES_DETAIL: { sends: { circles_id: Id }; answers: Answer<GroupRecord> }
  CIRCLES_CONTENT_LIST: { sends: { circles_id: Id; page: number; page_size: number }; answers: Counted<GroupEntry> }
  JOIN_CIRCLES: { sends: { circles_id: Id }; answers: Answer }
  QUIT_CIRCLES: { sends: { circles_id: Id }; answers: Answer }
  ADD_CIRCLES: { sends: GroupApplication; answers: Answer }
}

export const askGroups = createAsk<GroupCommands>({
  PROMOTED_CIRCLES_LIST: { data: [{}] },
  FOLLOW_CIRCLES_LIST: { data: { manage: [{}], follow: [{}] } },
  CIRCLES_TYPE_LIST: { data: [{}] },
  CIRCLES_LIST: { data: [{}] },
  CIRCLES_SEARCH: { data: [{}] },
  CIRCLES_DETAIL: { data: {} },
  CIRCLES_CONTENT_LIST: feedShape,
})

export const changeGroups = createChange<GroupCommands>({
  JOIN_CIRCLES: 'sets',
  QUIT_CIRCLES: 'sets',
  ADD_CIRCLES: adds({
    latest: async () => dataOf(await askGroups('FOLLOW_CIRCLES_LIST', {})).manage,
    keyOf: ({ circles_id }) => circles_id,
    isSent: ({ circles_name }, sent) => sameWords(circles_name, sent.circles_name),
    // Until the service has accepted it.
    mayBeHidden: true,
  }),
})
