import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { createChange } from '@/service/change'
import { sameId, type Id } from '@/service/id'
import { createAsk, NoAnswerError, type Answer } from '@/service/requests'
import { countedPage, pageSize, type Counted } from '../counted'

/** A like or a comment with its post. It depends on the command which fields describe the author of the post. */
export interface Interaction {
  community_id: Id
  relation_type: Flag
  avatar?: string
  user_avatar?: string
  my_name?: string
  user_name?: string
  time?: Flag
  comment_time?: Flag
  like_time?: Flag
  comment_id?: Id
  user_id?: Id
  comment_content?: string
  /** The post's picture and text. */
  show_img?: string
  content?: string
}

export interface OwnQuestion {
  community_id: Id
  content: string
  answer_count?: Flag
}

export interface OwnPost {
  id: Id
  community_id: Id
  user_avatar?: string
  nick_name: string
  add_date: string
  /** "0" awaits its review, "2" was taken down. */
  status?: Flag
  title?: string
  article_content?: string
  video_list: { url: string; snapshot_url: string }[]
  cover_images: { img: string }[]
  /** The linked course. Without a title, there is none. */
  content_travel?: {
    travel_title?: string
    travel_img?: string
    /** The service's spelling. */
    scroe?: string
    /** In CNY. */
    share_price?: Amount
  }
  comment_count?: Flag
  like_count?: Flag
  is_like?: Flag | boolean
}

interface Page {
  page: number
  page_size: number
}
type InteractionList = { sends: Page; answers: Counted<Interaction> }
type Deletion<Fields> = { sends: Fields; answers: Answer }

export interface OwnCommands {
  MY_LIKE: InteractionList
  MY_COMMENT: InteractionList
  COMMENT_ON_MY: InteractionList
  LIKE_ON_MY: InteractionList
  MY_QUESTION: { sends: Page; answers: Counted<OwnQuestion> }
  DEL_COMMUNITY_COMMENT: Deletion<{ comment_id: Id }>
  DELETE_COMMENT_ON_ME: Deletion<{ comment_id: Id; user_id: Id }>
  ARTICLETRAVELS_WORK_PERSONAL_LIST: { sends: Page; answers: Answer<OwnPost[]> }
  ARTICLE_DEL: Deletion<{ travel_notes_id: Id }>
}

/** Other lists have ten rows per page. */
export const questionPageSize = 15

export const askOwn = createAsk<OwnCommands>({
  MY_LIKE: { data: [{}], filter: {} },
  MY_COMMENT: { data: [{}], filter: {} },
  COMMENT_ON_MY: { data: [{}], filter: {} },
  LIKE_ON_MY: { data: [{}], filter: {} },
  MY_QUESTION: { data: [{}], filter: {} },
  ARTICLETRAVELS_WORK_PERSONAL_LIST: { data: [{ video_list: [{}], cover_images: [{}] }] },
})

interface Deleted {
  comment_id?: Id
  id?: Id
}
/** Whether a list no longer has the row that was at `index`. New rows may have moved it to the next page. */
const isGone = async (
  list: 'MY_COMMENT' | 'COMMENT_ON_MY' | 'ARTICLETRAVELS_WORK_PERSONAL_LIST',
  deleted: Deleted,
  index = 0,
  page = 1,
): Promise<boolean> => {
  const answer: Answer<Deleted[]> = await askOwn(list, { page, page_size: pageSize })
  const found = countedPage(answer, page)
  if ('refused' in found) throw new NoAnswerError(found.refused)
  if (found.rows.some(({ comment_id, id }) => sameId(comment_id, deleted.comment_id) || sameId(id, deleted.id)))
    return false
  return !found.more || page > index / pageSize + 1 || isGone(list, deleted, index, page + 1)
}

export const changeOwn = createChange<OwnCommands>({
  DEL_COMMUNITY_COMMENT: {
    isDone: ({ comment_id }, { index }) => isGone('MY_COMMENT', { comment_id }, index),
    returnsDeleted: true,
  },
  DELETE_COMMENT_ON_ME: {
    isDone: ({ comment_id }, { index }) => isGone('COMMENT_ON_MY', { comment_id }, index),
    returnsDeleted: true,
  },
  ARTICLE_DEL: {
    isDone: ({ travel_notes_id: id }, { index }) => isGone('ARTICLETRAVELS_WORK_PERSONAL_LIST', { id }, index),
  },
})
