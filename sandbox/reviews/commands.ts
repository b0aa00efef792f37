/*
 * Answers the commands for sending and listing reviews of courses, hotels, ski resorts, car routes
 * and memberships. The sending commands need a member and go through `store`, which hands the
 * review to `addReview`. The listing commands get sent and generated reviews together, newest
 * first, then filter by language where the command has one, cut out a page, and rename the fields
 * to what each command's answer calls them. Total scores are worked out from the whole list, not
 * from the page. The member's own lists come from `ownReviews`.
 */
import type { CourseFigures, HotelRatings, ReviewCommands } from '@/reviews/service'
import { dayText } from '@/service/days'
import { timeText } from '@/service/time-text'
import { forMembers, type Answers } from '../commands'
import { membershipOfId } from '../club-market/memberships'
import { courseOf } from '../golf/courses'
import { noSuchCourse } from '../golf/no-such-course'
import type { Member } from '../members'
import { pageOf } from '../paging'
import { otherReviews, reviewsOf } from './generated'
import { ownReviews, skiRow } from './own'
import { scoreOf, addReview, type Kind, type NewReview, type Review } from './reviews'

const pageSize = '10'

/** Language "0" means all languages. */
const inLanguage = (reviews: Review[], language: string | undefined) =>
  reviews.filter(review => !Number(language) || review.language === language)

const images = ({ pictures }: Review) => pictures.map(img => ({ img }))
const authorAndReply = ({ avatar, author, reply = '' }: Review) => ({
  avatar,
  nick_name: author,
  admin_reply: reply,
  admin_reply_role: '0',
})

const courseFigures = (reviews: Review[]): CourseFigures => {
  // Counts from one star to five, so index 0 holds the one-star reviews.
  const byStars = [1, 2, 3, 4, 5].map(stars => reviews.filter(({ overall }) => Number(overall) === stars).length)
  const score = scoreOf(reviews)
  // Derives the partial scores from the average by fixed offsets, kept within 0 and 5: an average
  // of 4.9 with 0.2 added is shown as "5.0".
  const near = (off: number) => Math.max(0, Math.min(5, score + off)).toFixed(1)
  // `percent` holds shares, so 3 of 12 reviews give 0.25. The divisor is at least 1, which makes
  // the shares 0 instead of NaN for a course without reviews.
  return {
    general_eval: {
      peop_num: byStars,
      percent: byStars.map(count => count / Math.max(1, reviews.length)),
    },
    green_fairway: near(0.2),
    course_diff: near(-0.6),
    caddie_service: near(0.3),
    club_facilities: near(-0.2),
    catering_qlty: near(-0.4),
    companion: { peop_num: [0.2, 0.1, 0.4, 0.2, 0.1].map(share => Math.round(reviews.length * share)) },
  }
}

const hotelRatings = (reviews: Review[]): HotelRatings => {
  const score = scoreOf(reviews)
  // Only the upper end is capped: an average of 4.8 gives 5.0 for the location, not 5.2.
  const near = (off: number) => Math.min(5, score + off).toFixed(1)
  return {
    rating_overall: near(0),
    rating_cleanliness: near(0.3),
    rating_service: near(0.1),
    rating_location: near(0.4),
    rating_facility: near(-0.3),
  }
}

/**
 * The index signature lets `store` take a whole request, whose score fields differ from one kind
 * of review to the next.
 */
interface Sent {
  [score: string]: unknown
  is_anonymous?: unknown
  media_list?: unknown
}

/** Stores a review, unless it has no score. */
const store = (member: Member, kind: Kind, subject: string, text: string, overall: unknown, sent: Sent) => {
  // A missing, empty, zero or non-numeric score ends here, before anything is stored.
  if (!Number(overall)) return false
  // Keeps all fields that read as a positive number, which can include ids. Readers therefore pick
  // the scores that they need by name.
  const scores = Object.fromEntries(
    Object.entries(sent).filter(([, value]) => Number(value) > 0),
  ) as NewReview['scores']
  // Anything but a list counts as no pictures or videos.
  const media_list = Array.isArray(sent.media_list) ? (sent.media_list as string[]) : []
  addReview(member, kind, subject, {
    text,
    overall: Number(overall),
    scores,
    is_anonymous: String(sent.is_anonymous),
    media_list,
  })
  return true
}
/** Car routes and memberships share the commands, but not their ids. */
const kindOf = (route_id: string) => (membershipOfId(route_id) ? 'membership' : 'route')

/**
 * The commands report a missing score in the answer itself, not by throwing.
 */
const result = (isStored: boolean) =>
  isStored ? { succeed: 1, reason: '', data: {} } : { succeed: 0, reason: 'A review needs a score.', data: {} }

export const reviews: Answers<ReviewCommands> = {
  SUBMIT_COURSE_EVAL: forMembers((sent, member) =>
    result(store(member, 'course', sent.course_id, sent.eval, sent.general_eval, sent)),
  ),
  HOTEL_EVAL: forMembers((sent, member) => {
    const isStored = store(member, 'hotel', sent.hotel_id, sent.content, sent.rating_overall, sent)
    // Hotel answers use `code` and `msg` where the others have `succeed` and `reason`.
    return { code: isStored ? 1 : 0, msg: result(isStored).reason, data: {} }
  }),
  CREATE_REVIEW: forMembers((sent, member) =>
    result(store(member, 'resort', sent.skiing_id, sent.content, sent.rating_overall, sent)),
  ),
  SUBMIT_ROUTE_EVAL: forMembers((sent, member) =>
    result(store(member, kindOf(sent.route_id), sent.route_id, sent.eval, sent.general_eval, sent)),
  ),

  COURSE_COMMENT_LIST: ({ course_id, page_now, language }, caller) => {
    const course = courseOf(course_id)
    if (!course) return noSuchCourse(caller)
    // Filters before paging, so that every page but the last is full in the chosen language.
    // `review.at` is in milliseconds, and `eval_time` in whole seconds.
    const rows = pageOf(inLanguage(reviewsOf(course), language), page_now, pageSize).map(review => ({
      ...authorAndReply(review),
      eval_time: Math.floor(review.at / 1000),
      general_eval_point: review.overall,
      eval: review.text,
      videos: review.videos,
      images: images(review),
    }))
    return { succeed: 1, reason: '', data: { eval_list: { data: rows } } }
  },
  COURSE_TOTAL_EVAL: ({ course_id }, caller) => {
    const course = courseOf(course_id)
    // The totals cover all languages, whatever language the list is shown in.
    return course ? { succeed: 1, data: { totalinfo: courseFigures(reviewsOf(course)) } } : noSuchCourse(caller)
  },
  HOTEL_EVAL_LISTS: ({ hotel_id, page }) => {
    // This command takes no language, so guests' reviews are listed in all of them.
    const all = otherReviews('hotel', hotel_id)
    const rows = pageOf(all, page, pageSize).map(review => ({
      ...authorAndReply(review),
      create_at: dayText(new Date(review.at)),
      rating_overall: review.overall,
      content: review.text,
      videos: review.videos,
      images: review.pictures.map(url => ({ url })),
    }))
    return { code: 1, data: { reviews: { rows }, rating_total: hotelRatings(all) } }
  },
  GET_REVIEW_LIST: ({ skiing_id, page_now, page_size, is_all_language, language }) => {
    // Asking for all languages overrides `language` by way of the code "0". The page size comes
    // from the request here.
    const all = inLanguage(otherReviews('resort', skiing_id), is_all_language === '1' ? '0' : language)
    const rows = pageOf(all, page_now, page_size)
    return { succeed: 1, data: { data: rows.map(review => ({ ...authorAndReply(review), ...skiRow(review) })) } }
  },
  GET_ROUTE_EVAL: ({ route_id, page, language }) => {
    const all = otherReviews(kindOf(route_id), route_id)
    const inOwnLanguage = inLanguage(all, language)
    // Requests without a page are for a preview, which falls back to other languages.
    const found = page || inOwnLanguage.length ? inOwnLanguage : all
    const rows = pageOf(found, page || '1', pageSize).map(review => ({
      ...authorAndReply(review),
      eval_time: timeText(new Date(review.at), 'YYYY-MM-DD HH:mm:ss'),
      general_eval_point: review.overall,
      eval: review.text,
      video: review.videos,
      image: review.pictures,
    }))
    // `data_count` is the number of reviews before paging, after any fallback to other languages.
    return { succeed: 1, data: { data: rows, data_count: found.length } }
  },
  ...ownReviews,
}
