import type { Film } from '@/reviews/service'
import { flyover } from '../golf/flyover'
import type { Member } from '../members'
import { pictureAddress } from '../pictures/address'
import { resource } from '../uploads/kept-files'

/** What shows of a film before it plays. */
export const still = pictureAddress('golf-sea-14')

export type Kind = 'course' | 'hotel' | 'resort' | 'route' | 'membership'

/** What somebody says of a place, a drive or a membership. */
export interface Said {
  /** The language that it is written in. */
  language: string
  avatar: string
  author: string
  overall: number | string
  /** By the names that the review's form sends. */
  scores: Record<string, number | string>
  text: string
  /** Milliseconds. */
  at: number
  films: Film[]
  pictures: string[]
  /** What the place answers. */
  reply?: string
}

/** The mean of all, and 0 without any. */
export const scoreOf = (reviews: Said[]) =>
  reviews.reduce((sum, { overall }) => sum + Number(overall), 0) / Math.max(1, reviews.length)

interface Written extends Said {
  kind: Kind
  thing: string
  member: Member
}

/** What members have written, from the newest. */
const written: Written[] = []

export interface Review {
  text: string
  scores: Record<string, number | string>
  overall: number | string
  is_anonymous?: string
  media_list?: (number | string)[]
}

export const write = (
  member: Member,
  kind: Kind,
  thing: number | string,
  { text, scores, overall, is_anonymous, media_list = [] }: Review,
  more: Partial<Said> = {},
) => {
  const media = media_list.map(resource).filter(found => found !== undefined)
  const pictures = media.filter(({ film }) => !film).map(({ url }) => url)
  const hidden = is_anonymous === '1'
  written.unshift({
    kind,
    thing: String(thing),
    member,
    language: '4',
    avatar: hidden ? '' : member.user.avatar,
    author: hidden ? '***' : member.user.nick_name,
    overall,
    scores,
    text,
    at: Date.now(),
    films: media.filter(({ film }) => film).map(({ url }) => ({ url, snapshot_url: still })),
    pictures,
    ...more,
  })
}

export const writtenAbout = (kind: Kind, thing: number | string) =>
  written.filter(review => review.kind === kind && review.thing === String(thing))
export const writtenBy = (member: Member, kind: Kind) =>
  written.filter(review => review.kind === kind && review.member === member)

/** Only what a member wrote long ago is left. */
export const startReviews = (member: Member) => {
  written.length = 0
  const at = Date.now() - 40 * 86_400_000
  const course = { green_fairway: 5, course_diff: 4, caddie_service: 5, club_facilities: 4, catering_qlty: 3 }
  write(
    member,
    'course',
    1,
    { text: '海风很大，但是果岭非常漂亮。', overall: 5, scores: { ...course, price_exp: 4 } },
    { language: '1', at, reply: '谢谢您的支持，期待您再次光临。', films: [{ url: flyover, snapshot_url: still }] },
  )
  const hotel = { rating_cleanliness: 5, rating_service: 4, rating_facility: 4, rating_location: 5 }
  write(
    member,
    'hotel',
    3,
    { text: '离球场只有五分钟，早餐很丰盛。', overall: 4, scores: hotel },
    { language: '1', at: at - 5e8 },
  )
}
