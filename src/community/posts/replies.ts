import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { noAnswer, reasonOf, succeeded } from '@/service/requests'
import { forMember } from '@/service/sign-in'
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

const underWay = new Set<string>()

/** Likes a post, or takes that back. Gives the answer; none while the same post waits for an earlier one. */
export const like = async (post: Likeable) => {
  const { id, liked } = post
  if (!id || underWay.has(id)) return
  underWay.add(id)
  const answer = await askPosts('COMMUNITY_LIKE', { community_id: id, like_type: liked ? '2' : '1' })
    .catch(noAnswer)
    .finally(() => underWay.delete(id))
  if (answer && succeeded(answer)) {
    post.liked = !liked
    post.likes = Math.max(0, (Math.trunc(Number(post.likes)) || 0) + (liked ? -1 : 1))
  }
  return answer
}

const brief = 1000

/** Likes a post, and says so. */
const likeAloud = async (post: Likeable) => {
  const answer = await like(post)
  if (answer && succeeded(answer))
    showToast($t(post.liked ? 'COMMUNITY_LIKE_SUCCESS' : 'COMMUNITY_LIKE_FAIL'), undefined, brief)
  return answer
}

/** For what only members can do in the community. */
export const forCommunityMember = (act: () => unknown) => forMember($t('COMMUNITY_LIGON_TIPS'), act)

const pause = 1500

/** The likes of a feed: members have one in a while, whatever post it is for. */
export const useFeedLikes = () => {
  let latest = -Infinity
  return async (post: Likeable) => {
    if (!post.id || Date.now() - latest < pause) return
    latest = Date.now()
    await forCommunityMember(async () => {
      const answer = await likeAloud(post)
      if (answer && !succeeded(answer)) showToast(reasonOf(answer) || $t('systemError'), undefined, brief)
    })
  }
}

/** The service keeps no signs beyond the first 65,536, such as emoji. */
const withoutEmoji = (text: string) => text.replace(/[\uD800-\uDBFF][\uDC00-\uDFFF]/g, '')

/** Comments on a post, or answers a question. */
export const reply = (to: { community_id: number | string } | { question_id: number | string }, text: string) => {
  const content = withoutEmoji(text)
  return 'question_id' in to
    ? askPosts('ANSWER_QUESTION', { ...to, content })
    : askPosts('ADD_COMMUNITY_COMMENT', { ...to, content })
}
