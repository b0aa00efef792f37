import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { showToast } from '@/phone/notices'
import { forCommunityMember } from '../for-member'
import { changePosts } from './service'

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
 * Returns whether the last one succeeded.
 */
export const like = async (post: Likeable) => {
  if (!post.id) return false
  let confirmed = post.liked
  setLiked(post, !confirmed)
  if (inFlight.has(post)) return false
  inFlight.add(post)
  const send = changePosts('COMMUNITY_LIKE', { id: post.id })
  let isDone = false
  while (post.liked !== confirmed) {
    const liked = post.liked
    isDone = !!(await send({ community_id: post.id, like_type: liked ? '1' : '2' }))
    if (isDone) confirmed = liked
    else setLiked(post, confirmed)
  }
  inFlight.delete(post)
  return isDone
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
      if (await like(post))
        showToast($t(post.liked ? 'COMMUNITY_LIKE_SUCCESS' : 'COMMUNITY_LIKE_FAIL'), undefined, toastTime)
    })
  }
}
