import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { noAnswer, succeeded, type Answer } from '@/service/requests'
import { forMember, showAnswerFault } from '@/service/sign-in'
import { askPosts } from './service'

/** What members make of others' posts. */

/** What a closed post tells the list that it was opened from. */
export interface PostFigures {
  likeCount: number | string
  commentCount: number | string
  isLike: boolean
}

interface Likeable {
  id: string
  likes: number | string
  liked: boolean
}

const underWay = new WeakSet<Likeable>()

const mark = (post: Likeable, liked: boolean) => {
  if (post.liked === liked) return
  post.liked = liked
  post.likes = Math.max(0, (Math.trunc(Number(post.likes)) || 0) + (liked ? 1 : -1))
}

/**
 * Likes a post, or takes that back. It counts at once, and no longer when the service does not take it. Taps on a post
 * whose last one is still under way are sent after it. Gives the latest answer.
 */
export const like = async (post: Likeable) => {
  if (!post.id) return
  let known = post.liked
  mark(post, !known)
  if (underWay.has(post)) return
  underWay.add(post)
  let answer: Answer | undefined
  while (post.liked !== known) {
    const liked = post.liked
    answer = await askPosts('COMMUNITY_LIKE', { community_id: post.id, like_type: liked ? '1' : '2' }).catch(noAnswer)
    if (answer && succeeded(answer)) known = liked
    else {
      mark(post, known)
      void showAnswerFault(answer)
    }
  }
  underWay.delete(post)
  return answer
}

/** For what only members can do in the community. */
export const forCommunityMember = (act: () => unknown) => forMember($t('COMMUNITY_LIGON_TIPS'), act)

const pause = 1500
const brief = 1000

/** The likes of a feed: members have one in a while, whatever post it is for. */
export const useFeedLikes = () => {
  let latest = -Infinity
  return async (post: Likeable) => {
    if (!post.id || Date.now() - latest < pause) return
    latest = Date.now()
    await forCommunityMember(async () => {
      const answer = await like(post)
      if (answer && succeeded(answer))
        showToast($t(post.liked ? 'COMMUNITY_LIKE_SUCCESS' : 'COMMUNITY_LIKE_FAIL'), undefined, brief)
    })
  }
}

/** The service keeps no signs beyond the first 65,536, such as emoji. */
export const withoutEmoji = (text: string) => text.replace(/[\uD800-\uDBFF][\uDC00-\uDFFF]/g, '')

export type Commented = { community_id: number | string } | { question_id: number | string }

/** Comments on a post, or answers a question. */
export const reply = (to: Commented, text: string) => {
  const content = withoutEmoji(text)
  return 'question_id' in to
    ? askPosts('ANSWER_QUESTION', { ...to, content })
    : askPosts('ADD_COMMUNITY_COMMENT', { ...to, content })
}
