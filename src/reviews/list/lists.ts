/*
 * Builds the review lists: `start` takes a page's query and returns a reactive head and a `load`
 * function for one page of reviews. `load` asks the service and hands the answer to `pageOf`, with
 * one function that maps the rows and one that tells whether another page may follow; some kinds
 * also update the head from the same answer. Counts, scores and loaded reviews live in the closure
 * of one `start` call, so two open lists don't share them.
 */
import { computed, shallowRef, type Ref } from 'vue'
import { askGolf } from '@/golf/service'
import { $t, type TextKey } from '@/locales'
import { readAmount, scoreText } from '@/locales/amounts'
import { languageCode } from '@/locales/languages'
import { openPage } from '@/phone/pages'
import { succeeded } from '@/service/requests'
import { rowsSent } from '@/service/shapes'
import { pageOf, type ListPage } from '@/ui/list/paged-list'
import { reviewsPages } from '../pages'
import { askReviews, skiAspects, type HotelRatings, type SkiReview } from '../service'
import { ofCourse, ofHotel, ofResort, ofRoute, wholeStars, type ShownReview } from './review'

/** The head of the list: a name and the number of reviews, or the average scores. */
export interface ListHead {
  name?: string
  count?: number
  /** Opens the statistics. */
  overview?: () => unknown
  ratings?: { overall: string; aspects: { label: string; score: number }[] }
}

interface ReviewList {
  head: Readonly<Ref<ListHead>>
  /** `language` 0 means all languages. */
  load: (page: number, language: number) => Promise<ListPage<ShownReview>>
}

/** The differences between the five review lists. */
interface ReviewListKind {
  title: TextKey
  /** Whether reviews can be translated. */
  translated?: true
  /** Shown while the average scores are loading. */
  emptyRatings?: () => NonNullable<ListHead['ratings']>
  start: (query: Record<string, string>) => ReviewList
}

/** Tells whether an answer belongs to the latest request, so that the head ignores stale ones. */
const useLatest = () => {
  let latest = 0
  // Call this before awaiting the request, and the returned check afterwards. If a second request
  // starts while the first is under way, `latest` is 2 and the first one's `mine` is 1, so its
  // check gives false whichever answer comes first.
  return () => {
    const mine = ++latest
    return () => mine === latest
  }
}

/** Pages with fewer reviews are the last. */
const fullPage = 9
const isFull = (rows: unknown[]) => rowsSent(rows) >= fullPage

const courseList: ReviewListKind = {
  title: 'PlayerEvaluation',
  translated: true,
  start: ({ course_id = '', course_name = '' }) => {
    const count = shallowRef(0)
    // Runs beside the list and isn't awaited: if it fails or brings no readable number, the count
    // stays 0 and the reviews still load.
    void askGolf('COURSE_DETAIL', { golf_course_id: course_id, playDate: '' })
      .then(answer => (count.value = readAmount(answer.data?.total_eval?.peop_total) || 0))
      .catch(() => {})
    const overview = () => openPage(reviewsPages.courseReviewFigures, { course_id, course_name })
    return {
      head: computed(() => ({ name: course_name, count: count.value, overview })),
      load: async (page_now, language) =>
        pageOf(
          await askReviews('COURSE_COMMENT_LIST', { course_id, page_now, language }),
          ({ data }) => data.eval_list.data.map(ofCourse),
          ({ data }) => isFull(data.eval_list.data),
        ),
    }
  },
}

/**
 * Missing scores become 0, which lets an empty object serve as the placeholder.
 */
const hotelRatings = (ratings: Partial<HotelRatings>) => ({
  overall: scoreText(ratings.rating_overall ?? 0),
  aspects: [
    { label: $t('health'), score: Number(ratings.rating_cleanliness) || 0 },
    { label: $t('service'), score: Number(ratings.rating_service) || 0 },
    { label: $t('location'), score: Number(ratings.rating_location) || 0 },
    { label: $t('facilities'), score: Number(ratings.rating_facility) || 0 },
  ],
})

const hotelList: ReviewListKind = {
  title: 'hotelEval',
  // A function, so that `$t` runs when the placeholder is needed and not while the module loads.
  emptyRatings: () => hotelRatings({}),
  start: ({ hotel_id = '' }) => {
    const ratings = shallowRef<HotelRatings>()
    const ask = useLatest()
    return {
      head: computed(() => ({ ratings: ratings.value && hotelRatings(ratings.value) })),
      load: async (page, language) => {
        // 0 isn't sent as such: the result of `languageCode` takes its place, while 2 goes out as
        // '2'.
        const lan_type = language ? String(language) : languageCode()
        const isLatest = ask()
        const answer = await askReviews('HOTEL_EVAL_LISTS', { hotel_id, page, lan_type })
        // Answers without reviews may have no scores.
        if (succeeded(answer) && isLatest() && Number(answer.data.rating_total.rating_overall))
          ratings.value = answer.data.rating_total
        return pageOf(
          answer,
          ({ data }) => data.reviews.rows.map(ofHotel),
          ({ data }) => isFull(data.reviews.rows),
        )
      },
    }
  },
}

/** The average of each aspect over the loaded reviews, and the average of these. */
export const skiRatings = (reviews: SkiReview[]): ListHead['ratings'] => {
  // Without reviews the averages would divide by zero, so there are no ratings at all.
  if (!reviews.length) return
  const aspects = skiAspects.map(([field, label]) => ({
    label: $t(label),
    score: reviews.reduce((sum, review) => sum + wholeStars(review[field]), 0) / reviews.length,
  }))
  // Each aspect weighs the same, and the reviews' own `rating_overall` plays no part. One aspect
  // at 1 and seven at 4.5 give (1 + 31.5) / 8 = 4.0625, shown as 4.1.
  const overall = aspects.reduce((sum, { score }) => sum + score, 0) / aspects.length
  return { overall: scoreText(overall), aspects }
}

const skiList: ReviewListKind = {
  title: 'skiEval',
  emptyRatings: () => ({
    overall: scoreText(0),
    aspects: skiAspects.map(([, label]) => ({ label: $t(label), score: 0 })),
  }),
  start: ({ skiing_id = '' }) => {
    // Page 1 replaces these reviews and later pages are appended, so the averages in the head
    // shift as more pages arrive.
    const loaded = shallowRef<SkiReview[]>([])
    const ask = useLatest()
    return {
      head: computed(() => ({ ratings: skiRatings(loaded.value) })),
      load: async (page_now, language) => {
        // The language goes along only with the flag '0'; for all languages it is left out.
        const which = language ? ({ is_all_language: '0', language } as const) : ({ is_all_language: '1' } as const)
        const isLatest = ask()
        const answer = await askReviews('GET_REVIEW_LIST', { skiing_id, page_now, page_size: 5, ...which })
        // Without reviews in the chosen language, the scores stay.
        if (succeeded(answer) && isLatest() && answer.data.data.length)
          loaded.value = [...(page_now > 1 ? loaded.value : []), ...answer.data.data]
        // A page has at most the 5 reviews asked for, so `isFull` with its 9 would end the list at
        // once. Here it goes on until a page comes back empty.
        return pageOf(
          answer,
          ({ data }) => data.data.map(ofResort),
          ({ data }) => rowsSent(data.data) > 0,
        )
      },
    }
  },
}

const routeList = (title: TextKey): ReviewListKind => ({
  title,
  start: ({ route_id = '', route_name = '' }) => {
    const count = shallowRef(0)
    const ask = useLatest()
    return {
      head: computed(() => ({ name: route_name, count: count.value })),
      load: async (page, language) => {
        const isLatest = ask()
        const answer = await askReviews('GET_ROUTE_EVAL', { route_id, page, language })
        // Later pages leave the count alone, and so does a first page that a newer request has
        // overtaken.
        if (succeeded(answer) && page === 1 && isLatest()) count.value = readAmount(answer.data.data_count) || 0
        return pageOf(
          answer,
          ({ data }) => data.data.map(ofRoute),
          ({ data }) => isFull(data.data),
        )
      },
    }
  },
})

/** By page address. */
export const reviewLists: Record<string, ReviewListKind> = {
  [reviewsPages.courseReviews.address]: courseList,
  [reviewsPages.hotelReviews.address]: hotelList,
  [reviewsPages.skiReviews.address]: skiList,
  [reviewsPages.carReviews.address]: routeList('CarEvaluation'),
  [reviewsPages.clubReviews.address]: routeList('membershipReviews'),
}
