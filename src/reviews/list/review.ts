/*
 * Maps the reviews of courses, hotels, ski resorts and routes to one shape, so that the lists can
 * show them alike. The functions keep no state and call `map` on the picture lists directly, so
 * these have to be present.
 */
import { $formatTime } from '@/service/dates'
import { is, type Flag } from '@/service/flags'
import type { CourseReview, Video, HotelReview, RouteReview, SkiReview, Stars } from '../service'

/** A review, as shown in all lists. */
export interface ShownReview {
  avatar?: string
  author?: string
  date: string
  stars: number
  text: string
  /** Shown instead of the text. */
  translation?: string
  videos: Video[]
  pictures: string[]
  reply?: string
  /** Whether the reply is by the service and not by the reviewed place. */
  replyOurs?: boolean
}

/**
 * Cuts fractions off instead of rounding: '4.9' gives 4. An empty, missing or non-numeric score
 * gives 0.
 */
export const wholeStars = (stars: Stars) => Math.trunc(Number(stars) || 0)

const replied = ({ admin_reply, admin_reply_role }: { admin_reply?: string; admin_reply_role?: Flag }) => ({
  reply: admin_reply,
  replyOurs: is(admin_reply_role, 1),
})

/**
 * A missing or zero `eval_time` gives an empty date and is never formatted.
 */
export const ofCourse = (review: CourseReview): ShownReview => ({
  avatar: review.avatar,
  author: review.nick_name,
  date: review.eval_time ? String($formatTime(review.eval_time, '4')) : '',
  stars: wholeStars(review.general_eval_point),
  text: review.eval,
  videos: review.videos,
  pictures: review.images.map(({ img }) => img),
  ...replied(review),
})

export const ofHotel = (review: HotelReview): ShownReview => ({
  avatar: review.avatar,
  author: review.nick_name,
  date: review.create_at,
  stars: wholeStars(review.rating_overall),
  text: review.content,
  videos: review.videos,
  pictures: review.images.map(({ url }) => url),
  ...replied(review),
})

export const ofResort = (review: SkiReview): ShownReview => ({
  avatar: review.avatar,
  author: review.nick_name,
  date: review.create_at,
  stars: wholeStars(review.rating_overall),
  text: review.content,
  videos: review.video_list,
  pictures: review.img_list.map(({ img }) => img),
})

/**
 * '2026-05-01 10:20:30' is shown as '2026-05-01'; a text that doesn't start with such a day is
 * shown whole.
 */
export const ofRoute = (review: RouteReview): ShownReview => ({
  avatar: review.avatar,
  author: review.nick_name,
  date: /^\d{4}-\d\d-\d\d/.exec(review.eval_time)?.[0] ?? review.eval_time,
  stars: wholeStars(review.general_eval_point),
  text: review.eval,
  videos: review.video,
  pictures: review.image,
  ...replied(review),
})
