import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { showToast } from '@/phone/notices'
import { noAnswer, succeeded, type Answer } from '@/service/requests'
import { showAnswerFault } from '@/service/sign-in'
import { forCommunityMember } from '../for-member'
import { askPosts } from './service'

/** Reported to the list when a post is closed. */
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

const inFlight = new WeakSet<Likeable>()

const setLiked = (post: Likeable, liked: boolean) => {
  if (post.liked === liked) return
  post.liked = liked
  post.likes = Math.max(0, (Math.trunc(readAmount(post.likes)) || 0) + (liked ? 1 : -1))
}

/**
 * Toggles a like. It shows at once, and is reverted if the service refuses it. Taps during a request are sent after it.
 * Returns the last response.
 */
export const like = async (post: Likeable) => {
  if (!post.id) return
  let confirmed = post.liked
  setLiked(post, !confirmed)
  if (inFlight.has(post)) return
  inFlight.add(post)
  let answer: Answer | undefined
  while (post.liked !== confirmed) {
    const liked = post.liked
    answer = await askPosts('COMMUNITY_LIKE', { community_id: post.id, like_type: liked ? '1' : '2' }).catch(noAnswer)
    if (answer && succeeded(answer)) confirmed = liked
    else {
      setLiked(post, confirmed)
      void showAnswerFault(answer)
    }
  }
  inFlight.delete(post)
  return answer
}

const likeInterval = 1500
const toastTime = 1000

/** Likes posts in a feed, at most one per `likeInterval`. */
export const useFeedLikes = () => {
  let latest = -Infinity
  return async (post: Likeable) => {
    if (!post.id || Date.now() - latest < likeInterval) return
    latest = Date.now()
    await forCommunityMember(async () => {
      const answer = await like(post)
      if (answer && succeeded(answer))
        showToast($t(post.liked ? 'COMMUNITY_LIKE_SUCCESS' : 'COMMUNITY_LIKE_FAIL'), undefined, toastTime)
    })
  }
}
