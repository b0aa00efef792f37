/*
 * Loads the member's own reviews of golf courses, hotels and ski resorts and maps them to one
 * shape. Each entry of `ownKinds` has a `load` that asks for one page, maps its rows and tells
 * whether another may follow. The mappers share `common` for points and replies and `aspectsOf`
 * for the scores, which become lines of text here. Nothing is kept between pages.
 */
import { $t, type TextKey } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { languageCode } from '@/locales/languages'
import { rowsSent } from '@/service/shapes'
import { pageOf, type ListPage } from '@/ui/list/paged-list'
import { wholeStars, type ShownReview } from '../list/review'
import {
  askReviews,
  skiAspects,
  type OwnCourseReview,
  type OwnHotelReview,
  type OwnSkiReview,
  type Stars,
} from '../service'

export interface OwnReview extends ShownReview {
  name: string
  aspects: string[]
  points?: number
  repliedAt?: string
  /** Only reviews of courses can be shared. */
  share?: { content: string; url: string }
}

/**
 * A score that is null, missing or an empty text gets no line, because `flatMap` drops the empty
 * array. A score of 0 isn't empty and keeps its line.
 */
const aspectsOf = <Review>(review: Review, fields: readonly (readonly [keyof Review, TextKey])[]) =>
  fields.flatMap(([field, label]) =>
    ((review[field] as Stars | null) ?? '') === '' ? [] : `${$t(label)} ${review[field] as Stars}`,
  )

/**
 * 0 or unreadable points become undefined, so `points` is only set if there is something to show.
 */
const common = ({ point, admin_reply, admin_reply_time }: OwnCourseReview | OwnHotelReview | OwnSkiReview) => ({
  points: readAmount(point) || undefined,
  reply: admin_reply,
  repliedAt: admin_reply_time,
})

/**
 * The link is both the end of the shared text and a field of its own. Missing parts become empty
 * texts, which keeps the word "undefined" out of it.
 */
const ofCourse = (review: OwnCourseReview): OwnReview => ({
  name: review.course_name,
  date: review.eval_time,
  stars: wholeStars(review.general_eval_point),
  aspects: aspectsOf(review, [
    ['green_fairway', 'GreenQuality'],
    ['course_diff', 'DifficultCourse'],
    ['caddie_service', 'StaffServices'],
    ['club_facilities', 'TheClubhouseFacilities'],
    ['catering_qlty', 'FoodQuality'],
    ['price_exp', 'WhetherThePriceIsGood'],
  ]),
  text: review.eval,
  videos: review.videos,
  pictures: review.images.map(({ img }) => img),
  share: { content: `${review.share_content ?? ''}${review.share_url ?? ''}`, url: review.share_url ?? '' },
  ...common(review),
})

const ofHotelOrResort = (review: OwnHotelReview | OwnSkiReview) => ({
  date: review.create_at,
  stars: wholeStars(review.rating_overall),
  text: review.content,
  videos: review.video_list,
  pictures: review.img_list.map(({ img }) => img),
  ...common(review),
})

const ofHotel = (review: OwnHotelReview): OwnReview => ({
  name: review.hotel_name,
  aspects: aspectsOf(review, [
    ['rating_cleanliness', 'health'],
    ['rating_service', 'service'],
    ['rating_facility', 'facilities'],
    ['rating_location', 'location'],
  ]),
  ...ofHotelOrResort(review),
})

const ofResort = (review: OwnSkiReview): OwnReview => ({
  name: review.skiing_name,
  aspects: aspectsOf(review, skiAspects),
  ...ofHotelOrResort(review),
})

/**
 * Only the ski request sends this size, and its type accepts nothing but 20. For courses and
 * hotels it must match the page length the service uses by itself, as 19 rows end a list.
 */
const pageSize = 20
const isFull = (rows: unknown[]) => rowsSent(rows) >= pageSize

interface OwnKind {
  name: 'ballEval' | 'hotelEval' | 'skiEval'
  load: (page: number) => Promise<ListPage<OwnReview>>
}

/**
 * The tuple type promises a first entry, so it can be used without a check.
 */
export const ownKinds: [OwnKind, ...OwnKind[]] = [
  {
    name: 'ballEval',
    load: async page_now =>
      pageOf(
        await askReviews('PERSONAL_EVAL_LIST', { page_now }),
        ({ data }) => data.eval_list.map(ofCourse),
        ({ data }) => isFull(data.eval_list),
      ),
  },
  {
    name: 'hotelEval',
    load: async page =>
      pageOf(
        await askReviews('HOTEL_EVALISTS', { page, lan_type: languageCode() }),
        ({ data }) => data.rows.map(ofHotel),
        ({ data }) => isFull(data.rows),
      ),
  },
  {
    name: 'skiEval',
    load: async page_now =>
      pageOf(
        await askReviews('GET_USER_REVIEW_LIST', { page_now, page_size: pageSize }),
        ({ data }) => data.data.data.map(ofResort),
        ({ data }) => isFull(data.data.data),
      ),
  },
]
