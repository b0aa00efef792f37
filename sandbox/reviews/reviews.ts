/*
 * Keeps members' reviews in memory for as long as the process runs. `addReview` turns a submitted
 * form into an entry of the shared `stored` array, and `reviewsAbout` and `reviewsBy` filter that
 * array without changing it. `scoreOf` is independent of it and averages whatever list it gets.
 * `resetReviews` empties the array and fills it again through `addReview`, so seeded entries take
 * the same path as submitted ones.
 */
import type { Video } from '@/reviews/service'
import { flyover } from '../golf/flyover'
import type { Member } from '../members'
import { pictureAddress } from '../pictures/address'
import { resource } from '../uploads/kept-files'

export const videoCover = pictureAddress('golf-sea-14')

export type Kind = 'course' | 'hotel' | 'resort' | 'route' | 'membership'

export interface Review {
  language: string
  avatar: string
  author: string
  overall: number | string
  /** By the field names of the review form. */
  scores: Record<string, number | string>
  text: string
  /** Milliseconds. */
  at: number
  videos: Video[]
  pictures: string[]
  reply?: string
}

/** The average, or 0 without reviews. */
export const scoreOf = (reviews: Review[]) =>
  reviews.reduce((sum, { overall }) => sum + Number(overall), 0) / Math.max(1, reviews.length)

interface StoredReview extends Review {
  kind: Kind
  subject: string
  member: Member
}

/** Reviews by members, newest first. */
const stored: StoredReview[] = []

export interface NewReview {
  text: string
  scores: Record<string, number | string>
  overall: number | string
  is_anonymous?: string
  media_list?: (number | string)[]
}

export const addReview = (
  member: Member,
  kind: Kind,
  subject: number | string,
  { text, scores, overall, is_anonymous, media_list = [] }: NewReview,
  more: Partial<Review> = {},
) => {
  // Entries that `resource` doesn't find are dropped, and the review is stored with the rest.
  const media = media_list.map(resource).filter(found => found !== undefined)
  const pictures = media.filter(({ video }) => !video).map(({ url }) => url)
  // Only the string '1' hides the author. The entry still holds the member, so `reviewsBy` finds
  // anonymous reviews too.
  const hidden = is_anonymous === '1'
  // `more` is spread last, so its values replace the ones set here, such as the language and the
  // time of the seeded reviews.
  stored.unshift({
    kind,
    subject: String(subject),
    member,
    language: '4',
    avatar: hidden ? '' : member.user.avatar,
    author: hidden ? '***' : member.user.nick_name,
    overall,
    scores,
    text,
    at: Date.now(),
    videos: media.filter(({ video }) => video).map(({ url }) => ({ url, snapshot_url: videoCover })),
    pictures,
    ...more,
  })
}

/**
 * Subjects are stored and compared as strings, so 3 and '3' find the same reviews.
 */
export const reviewsAbout = (kind: Kind, subject: number | string) =>
  stored.filter(review => review.kind === kind && review.subject === String(subject))
/**
 * Compares the member by identity: a copy with equal fields finds nothing.
 */
export const reviewsBy = (member: Member, kind: Kind) =>
  stored.filter(review => review.kind === kind && review.member === member)

/** Deletes all reviews except two old ones of the given member. */
export const resetReviews = (member: Member) => {
  // Empties the array in place, because the constant can't be given a new one.
  stored.length = 0
  const at = Date.now() - 40 * 86_400_000
  const course = { green_fairway: 5, course_diff: 4, caddie_service: 5, club_facilities: 4, catering_qlty: 3 }
  addReview(
    member,
    'course',
    1,
    { text: '海风很大，但是果岭非常漂亮。', overall: 5, scores: { ...course, price_exp: 4 } },
    {
      language: '1',
      at,
      reply: '谢谢您的支持，期待您再次光临。',
      videos: [{ url: flyover, snapshot_url: videoCover }],
    },
  )
  // The hotel review is dated 5e8 ms, almost six days, before the course review, so about 46 days
  // ago.
  const hotel = { rating_cleanliness: 5, rating_service: 4, rating_facility: 4, rating_location: 5 }
  addReview(
    member,
    'hotel',
    3,
    { text: '离球场只有五分钟，早餐很丰盛。', overall: 4, scores: hotel },
    { language: '1', at: at - 5e8 },
  )
}
