/*
 * Lists the reviews that the calling member has written, with one command each for golf courses,
 * hotels and ski resorts. Each takes a page of `reviewsBy` and builds its rows from shared pieces,
 * adding the name of the reviewed place in the requested language. That place must still exist, as
 * its name is read without a check. `outcome` gives 1000 points and a reply date two days after
 * the review if there is a reply, and otherwise 0 points and empty texts.
 */
import { skiAspects, type ReviewCommands } from '@/reviews/service'
import { addDays, dayText } from '@/service/days'
import { settings } from '@/service/settings'
import { forMembers, type Answers } from '../commands'
import { courseOf } from '../golf/courses'
import { hotelOf } from '../hotels/hotels'
import { pageOf } from '../paging'
import { resortOf } from '../ski/resorts'
import { sayIn } from '../words'
import { reviewsBy, type Review } from './reviews'

/**
 * Gives all requested fields, with 0 for those that the member didn't score. Other entries of
 * `scores` are left out.
 */
const scores = <Field extends string>({ scores }: Review, fields: readonly Field[]) =>
  Object.fromEntries(fields.map(field => [field, scores[field] ?? 0])) as Record<Field, number | string>

/**
 * Shared by hotels and ski resorts. Course rows name the same values differently, such as `eval`
 * for the text, and so don't use it.
 */
const commonFields = (review: Review) => ({
  create_at: dayText(new Date(review.at)),
  rating_overall: review.overall,
  content: review.text,
  video_list: review.videos,
  img_list: review.pictures.map(img => ({ img })),
})
const skiFields = skiAspects.map(([field]) => field)
/**
 * Also used for the public list of a resort, so a change here shows in both lists.
 */
export const skiRow = (review: Review) => ({ ...commonFields(review), ...scores(review, skiFields) })

/** The points earned and the reply. */
const outcome = ({ at, reply = '' }: Review) => ({
  point: reply ? 1000 : 0,
  admin_reply: reply,
  admin_reply_time: reply && dayText(addDays(new Date(at), 2)),
})

/**
 * For courses and hotels. The list of ski reviews takes its page size from the request.
 */
const pageSize = '20'

/** The member's own reviews. */
export const ownReviews: Pick<
  Answers<ReviewCommands>,
  'PERSONAL_EVAL_LIST' | 'HOTEL_EVALISTS' | 'GET_USER_REVIEW_LIST'
> = {
  PERSONAL_EVAL_LIST: forMembers(({ page_now }, member, { language }) => ({
    succeed: 1,
    data: {
      eval_list: pageOf(reviewsBy(member, 'course'), page_now, pageSize).map(review => ({
        ...outcome(review),
        ...scores(review, [
          'green_fairway',
          'course_diff',
          'caddie_service',
          'club_facilities',
          'catering_qlty',
          'price_exp',
        ]),
        course_name: sayIn(language)(courseOf(review.subject)!.name),
        general_eval_point: review.overall,
        eval: review.text,
        eval_time: dayText(new Date(review.at)),
        videos: review.videos,
        images: review.pictures.map(img => ({ img })),
        share_content: review.text,
        share_url: `${settings.webHost}course/${review.subject}`,
      })),
    },
  })),
  HOTEL_EVALISTS: forMembers(({ page, lan_type }, member) => ({
    code: 1,
    data: {
      rows: pageOf(reviewsBy(member, 'hotel'), page, pageSize).map(review => ({
        ...outcome(review),
        ...commonFields(review),
        ...scores(review, ['rating_cleanliness', 'rating_service', 'rating_location', 'rating_facility']),
        hotel_name: sayIn(lan_type)(hotelOf(review.subject)!.name),
      })),
    },
  })),
  GET_USER_REVIEW_LIST: forMembers(({ page_now, page_size }, member, { language }) => ({
    succeed: 1,
    data: {
      data: {
        data: pageOf(reviewsBy(member, 'resort'), page_now, page_size).map(review => ({
          ...outcome(review),
          ...skiRow(review),
          skiing_name: sayIn(language)(resortOf(review.subject)!.name),
        })),
      },
    },
  })),
}
