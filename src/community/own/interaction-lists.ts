import type { TextKey } from '@/locales'
import type { Outcome } from '@/service/requests'
import type { Counted } from '../counted'
import { communityPages } from '../pages'
import { askOwn, changeOwn, type Interaction } from './service'

interface InteractionList {
  title: TextKey
  ask: (asked: { page: number; page_size: number }) => Promise<Counted<Interaction>>
  /** The user who liked or commented, and the `author` of the post. */
  people: (row: Interaction) => { avatar?: string; name?: string; author?: string }
  /** Shown after the name. */
  action?: TextKey
  timeOf: (row: Interaction) => Interaction['time']
  remove?: (row: Interaction, index: number) => Promise<Outcome | undefined>
}

const mine = ({ avatar, my_name, user_name }: Interaction) => ({ avatar, name: my_name, author: user_name })
const received = ({ user_avatar, user_name, my_name }: Interaction) => ({
  avatar: user_avatar,
  name: user_name,
  author: my_name,
})

/** The member's likes and comments, and those received, by the addresses of their pages. */
export const interactionLists: Record<string, InteractionList> = {
  [communityPages.myLikes.address]: {
    title: 'COMMUNITY_MY_GIVELIKE',
    ask: asked => askOwn('MY_LIKE', asked),
    people: mine,
    action: 'COMMUNITY_MY_TOLIKESTEXT',
    timeOf: ({ time }) => time,
  },
  [communityPages.myComments.address]: {
    title: 'COMMUNITY_MY_GIVECOMMENT',
    ask: asked => askOwn('MY_COMMENT', asked),
    people: mine,
    timeOf: ({ comment_time }) => comment_time,
    remove: ({ comment_id = '' }, index) =>
      changeOwn('DEL_COMMUNITY_COMMENT', { id: comment_id, index })({ comment_id }),
  },
  [communityPages.commentsReceived.address]: {
    title: 'COMMUNITY_MY_GETCOMMENT',
    ask: asked => askOwn('COMMENT_ON_MY', asked),
    people: received,
    action: 'COMMUNITY_MY_SENDCOMMENTTEXT',
    timeOf: ({ comment_time }) => comment_time,
    remove: ({ comment_id = '', user_id = '' }, index) =>
      changeOwn('DELETE_COMMENT_ON_ME', { id: comment_id, index })({ comment_id, user_id }),
  },
  [communityPages.likesReceived.address]: {
    title: 'COMMUNITY_MY_GETLIKE',
    ask: asked => askOwn('LIKE_ON_MY', asked),
    people: received,
    action: 'COMMUNITY_MY_TOLIKESTEXT',
    timeOf: ({ like_time }) => like_time,
  },
}
