/*
 * Describes the requests for reviews and how they are made: `askReviews` reads and `changeReviews`
 * submits. For courses, hotels and ski resorts, `changeReviews` is also given a way to fetch the
 * member's own latest reviews through `askReviews` and to compare them with what was sent. These
 * comparisons join fields of the sent and the returned types, so a field renamed in one has to be
 * followed up there.
 */
import type { Amount } from '@/service/money'
import type { HotelAnswer } from '@/hotels/service'
import { languageCode } from '@/locales/languages'
import type { Flag } from '@/service/flags'
import { createChange } from '@/service/change'
import { adds, sameWords } from '@/service/lost-changes'
import { createAsk, dataOf, type Answer } from '@/service/requests'
import type { UserInfo } from '@/service/session'

/** 0 to 5, as a number or a text. */
export type Stars = number | string

interface WithAuthor {
  avatar: string
  nick_name: string
}
interface WithReply {
  /** Empty if there is none. */
  admin_reply?: string
  /** "1" for the service itself. */
  admin_reply_role?: Flag
}
export interface Video {
  url: string
  snapshot_url: string
}
interface Photo {
  img: string
}

export interface CourseReview extends WithAuthor, WithReply {
  /** Unix seconds. */
  eval_time?: Amount
  general_eval_point: Stars
  eval: string
  videos: Video[]
  images: Photo[]
}

/**
 * Pictures are objects with `url` here, objects with `img` for courses and ski resorts, and plain
 * texts for routes, so each kind needs its own mapping.
 */
export interface HotelReview extends WithAuthor, WithReply {
  create_at: string
  rating_overall: Stars
  content: string
  videos: Video[]
  images: { url: string }[]
}

export interface HotelRatings {
  rating_overall: Stars
  rating_cleanliness: Stars
  rating_service: Stars
  rating_location: Stars
  rating_facility: Stars
}

/**
 * Pairs of a score's field and its label, in the order shown. The ski form, the averages and the
 * member's own reviews all go through this list, so a new pair adds a row to each of them. `as
 * const` keeps the field names literal for `SkiRatings`.
 */
export const skiAspects = [
  ['rating_snow_quality', 'they'],
  ['rating_snow_road', 'DiversityOfPiste'],
  ['rating_cable_car', 'CableCarReliability'],
  ['rating_waiter', 'EmployeeServiceNature'],
  ['rating_traffic', 'ConvenientTransportation'],
  ['rating_price', 'WhetherThePriceIsGood'],
  ['rating_health', 'healthConditions'],
  ['rating_food', 'FoodQuality'],
] as const
/**
 * Takes the first item of each pair as a key, so a new aspect becomes a required field of the ski
 * reviews by itself.
 */
type SkiRatings = Record<(typeof skiAspects)[number][0], Stars>

export interface SkiReview extends WithAuthor, SkiRatings {
  create_at: string
  rating_overall: Stars
  content: string
  video_list: Video[]
  img_list: Photo[]
}

export interface RouteReview extends WithAuthor, WithReply {
  /** "2026-05-01 10:20:30". */
  eval_time: string
  general_eval_point: Stars
  eval: string
  /**
   * A list despite its name, as is `image`.
   */
  video: Video[]
  image: string[]
}

export interface CourseFigures {
  /** The shares and numbers of reviews with one to five stars. */
  general_eval: { percent: Amount[]; peop_num: Amount[] }
  green_fairway: Stars
  course_diff: Stars
  caddie_service: Stars
  club_facilities: Stars
  catering_qlty: Stars
  companion: { peop_num: Amount[] }
}

/** The fields of the member's own reviews besides the scores. */
interface OwnReview {
  /** The points earned. */
  point?: Flag
  admin_reply?: string
  admin_reply_time?: string
}
interface OwnHotelOrSkiReview extends OwnReview {
  rating_overall: Stars
  content: string
  create_at: string
  video_list: Video[]
  img_list: Photo[]
}

export interface OwnCourseReview extends OwnReview {
  course_name: string
  general_eval_point: Stars
  green_fairway: Stars
  course_diff: Stars
  caddie_service: Stars
  club_facilities: Stars
  catering_qlty: Stars
  price_exp: Stars
  eval: string
  /**
   * A text that is shown as it comes, unlike the Unix seconds of `CourseReview`.
   */
  eval_time: string
  videos: Video[]
  images: Photo[]
  share_content: string
  share_url: string
}
/**
 * `Omit` leaves the four aspects, since the overall score already comes with
 * `OwnHotelOrSkiReview`.
 */
export type OwnHotelReview = OwnHotelOrSkiReview & Omit<HotelRatings, 'rating_overall'> & { hotel_name: string }
export type OwnSkiReview = OwnHotelOrSkiReview & SkiRatings & { skiing_name: string }

/** The fields of each new review besides its scores. */
interface Review {
  /**
   * For an untouched box, the course and hotel forms send the number 0, while the ski and route
   * forms turn it into '0'.
   */
  is_anonymous: '1' | '0' | 0
  /** The ids of the photos, and then of the video. */
  media_list: (string | number)[]
  /**
   * An empty text if the form was opened without an order.
   */
  order_id: string
}

type Profile = Record<'sex' | 'age' | 'golf_age' | 'pole_num' | 'play_freq' | 'nmobile', string>

/**
 * The profile is partial because `profileFields` gives an empty object for an unknown member.
 */
interface SentCourseReview extends Review, Partial<Profile> {
  course_id: string
  eval_title: ''
  eval: string
  /** 1 business, 2 colleagues, 3 friends, 4 family, 5 alone. */
  companion: number
  images: ''
}

export interface ReviewCommands {
  /**
   * The open record lets the scores through, whose field names come from the form at run time. The
   * compiler therefore doesn't notice a misspelt score field, here or in the other submissions.
   */
  SUBMIT_COURSE_EVAL: { sends: SentCourseReview & Record<string, unknown>; answers: Answer }
  HOTEL_EVAL: {
    sends: Review & { hotel_id: string; content: string; lan_type: string } & Record<string, unknown>
    answers: HotelAnswer<unknown>
  }
  CREATE_REVIEW: { sends: Review & { skiing_id: string; content: string } & Record<string, unknown>; answers: Answer }
  SUBMIT_ROUTE_EVAL: { sends: Review & { route_id: string; eval: string } & Record<string, unknown>; answers: Answer }
  /** Language 0 means all languages. */
  COURSE_COMMENT_LIST: {
    sends: { course_id: number | string; page_now: number; language: number }
    answers: Answer<{ eval_list: { data: CourseReview[] } }>
  }
  COURSE_TOTAL_EVAL: { sends: { course_id: string }; answers: Answer<{ totalinfo: CourseFigures }> }
  HOTEL_EVAL_LISTS: {
    sends: { hotel_id: string; page: number; lan_type: string }
    answers: HotelAnswer<{ reviews: { rows: HotelReview[] }; rating_total: HotelRatings }>
  }
  GET_REVIEW_LIST: {
    sends: { skiing_id: string; page_now: number; page_size: 5; is_all_language: '0' | '1'; language?: number }
    answers: Answer<{ data: SkiReview[] }>
  }
  GET_ROUTE_EVAL: {
    /** Without a page, it answers with a preview. */
    sends: { route_id: string; page?: number; language?: number }
    answers: Answer<{ data: RouteReview[]; data_count?: Amount }>
  }
  PERSONAL_EVAL_LIST: { sends: { page_now: number }; answers: Answer<{ eval_list: OwnCourseReview[] }> }
  HOTEL_EVALISTS: { sends: { page: number; lan_type: string }; answers: HotelAnswer<{ rows: OwnHotelReview[] }> }
  GET_USER_REVIEW_LIST: {
    sends: { page_now: number; page_size: 20 }
    answers: Answer<{ data: { data: OwnSkiReview[] } }>
  }
}

/**
 * The annotations make these lists tuples of one item; without them, TypeScript would infer arrays
 * of any length.
 */
const withMedia: { videos: [object]; images: [object] } = { videos: [{}], images: [{}] }
const hotelOrResort: { video_list: [object]; img_list: [object] } = { video_list: [{}], img_list: [{}] }

/**
 * Lists of objects are given as one `{}`, or as a sample with its own lists inside. Lists of plain
 * values, such as `percent` or the `image` of a route, are given as empty arrays.
 */
export const askReviews = createAsk<ReviewCommands>({
  COURSE_COMMENT_LIST: { data: { eval_list: { data: [withMedia] } } },
  COURSE_TOTAL_EVAL: {
    data: { totalinfo: { general_eval: { percent: [], peop_num: [] }, companion: { peop_num: [] } } },
  },
  HOTEL_EVAL_LISTS: { data: { reviews: { rows: [withMedia] }, rating_total: {} } },
  GET_REVIEW_LIST: { data: { data: [hotelOrResort] } },
  GET_ROUTE_EVAL: { data: { data: [{ video: [{}], image: [] }] } },
  PERSONAL_EVAL_LIST: { data: { eval_list: [withMedia] } },
  HOTEL_EVALISTS: { data: { rows: [hotelOrResort] } },
  GET_USER_REVIEW_LIST: { data: { data: { data: [hotelOrResort] } } },
})

/**
 * One side may be a number and the other a text: 4 and '4.0' are the same. An undefined score
 * becomes NaN, which equals nothing, so it never counts as a match.
 */
const sameStars = (one: unknown, other: unknown) => Number(one) === Number(other)

/** A list of one's own names a place, but not by its identifier: `about` needs the name. */
export const changeReviews = createChange<ReviewCommands>({
  SUBMIT_COURSE_EVAL: adds({
    // Reads the first page only, so a review further back isn't found.
    latest: async () => dataOf(await askReviews('PERSONAL_EVAL_LIST', { page_now: 1 })).eval_list,
    // The type has no identifier, so name, time and text together stand in for one. Two reviews
    // that agree in all three share a key.
    keyOf: review => [review.course_name, review.eval_time, review.eval].join(),
    // Name, text and overall score all have to agree. The score is sent as `general_eval` but
    // comes back as `general_eval_point`.
    isSent: (review, sent, { name }) =>
      sameWords(review.course_name, name) &&
      sameWords(review.eval, sent.eval) &&
      sameStars(review.general_eval_point, sent.general_eval),
  }),
  HOTEL_EVAL: adds({
    latest: async () => dataOf(await askReviews('HOTEL_EVALISTS', { page: 1, lan_type: languageCode() })).rows,
    keyOf: ({ hotel_name, create_at, content }) => [hotel_name, create_at, content].join(),
    // The overall score has the same name in both directions here, unlike that of courses.
    isSent: ({ hotel_name, content, rating_overall }, sent, { name }) =>
      sameWords(hotel_name, name) && sameWords(content, sent.content) && sameStars(rating_overall, sent.rating_overall),
  }),
  CREATE_REVIEW: adds({
    // `dataOf` takes off the outer level, after which the rows are still two levels of `data`
    // down.
    latest: async () => dataOf(await askReviews('GET_USER_REVIEW_LIST', { page_now: 1, page_size: 20 })).data.data,
    keyOf: ({ skiing_name, create_at, content }) => [skiing_name, create_at, content].join(),
    isSent: ({ skiing_name, content, rating_overall }, sent, { name }) =>
      sameWords(skiing_name, name) &&
      sameWords(content, sent.content) &&
      sameStars(rating_overall, sent.rating_overall),
    mayBeHidden: true,
  }),
  SUBMIT_ROUTE_EVAL: 'hidden',
})

/** The member's profile, which is sent with reviews of courses. Empty if the member is unknown. */
export const profileFields = (user: UserInfo | ''): Partial<Profile> =>
  user
    ? {
        sex: user.sex_tem,
        age: user.age_tem,
        golf_age: user.golf_age_tem,
        pole_num: user.pole_num_tem,
        play_freq: user.play_freq_tem,
        nmobile: user.mobile_phone,
      }
    : {}
