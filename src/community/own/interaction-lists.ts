import type { TextKey } from '@/locales'
import type { Answer } from '@/service/requests'
import type { Counted } from '../counted'
import { communityPages } from '../pages'
import { askOwn, type Interaction } from './service'

/** The lists of what members made of posts: their own doings, and what others made of theirs. By their pages' addresses. */
interface InteractionList {
  title: TextKey
  ask: (asked: { page: number; page_size: number }) => Promise<Counted<Interaction>>
  /** Who did it, and whose post it was. */
  who: (row: Interaction) => { avatar?: string; name?: string; author?: string }
  /** Follows the name. */
  did?: TextKey
  when: (row: Interaction) => Interaction['time']
  remove?: (row: Interaction) => Promise<Answer>
}

const mine = ({ avatar, my_name, user_name }: Interaction) => ({ avatar, name: my_name, author: user_name })
const received = ({ user_avatar, user_name, my_name }: Interaction) => ({
  avatar: user_avatar,
  name: user_name,
  author: my_name,
})

export const interactionLists: Record<string, InteractionList> = {
  [communityPages.myLikes.address]: {
    title: 'COMMUNITY_MY_GIVELIKE',
    ask: asked => askOwn('MY_LIKE', asked),
    who: mine,
    did: 'COMMUNITY_MY_TOLIKESTEXT',
    when: ({ time }) => time,
  },
  [communityPages.myComments.address]: {
    title: 'COMMUNITY_MY_GIVECOMMENT',
    ask: asked => askOwn('MY_COMMENT', asked),
    who: mine,
    when: ({ comment_time }) => comment_time,
    remove: ({ comment_id = '' }) => askOwn('DEL_COMMUNITY_COMMENT', { comment_id }),
  },
  [communityPages.commentsReceived.address]: {
    title: 'COMMUNITY_MY_GETCOMMENT',
    ask: asked => askOwn('COMMENT_ON_MY', asked),
    who: received,
    did: 'COMMUNITY_MY_SENDCOMMENTTEXT',
    when: ({ comment_time }) => comment_time,
    remove: ({ comment_id = '', user_id = '' }) => askOwn('DELETE_COMMENT_ON_ME', { comment_id, user_id }),
  },
  [communityPages.likesReceived.address]: {
    title: 'COMMUNITY_MY_GETLIKE',
    ask: asked => askOwn('LIKE_ON_MY', asked),
    who: received,
    did: 'COMMUNITY_MY_TOLIKESTEXT',
    when: ({ like_time }) => like_time,
  },
}
