import { $t, type TextKey } from '@/locales'
import { amountText } from '@/locales/amounts'
import { htmlLanguage } from '@/locales/languages'
import type { Film } from '@/reviews/service'
import { serviceNow } from '@/service/clock'
import { $formatTime } from '@/service/dates'
import { is } from '@/service/flags'
import type { BestAnswer, FeedEntry, LinkedCourse, PostKind } from './service'

/** A post as every list shows it. */
export interface ShownPost {
  /** Empty for what a member has just posted: it cannot be opened or liked before the list comes anew. */
  id: string
  kind: PostKind
  author: string
  avatar: string
  awaitsReview: boolean
  title: string
  text: string
  /** The text is markup. */
  rich: boolean
  /** The code of the language that it is written in. */
  language: string
  /** Shows in place of the text. */
  translation: string
  films: Film[]
  pictures: string[]
  /** How many pictures show in the list. */
  room: number
  course?: LinkedCourse
  /** Unix seconds. */
  time: number
  /** In place of the age. */
  date?: string
  solved: boolean
  answer?: BestAnswer
  likes: number | string
  comments: number | string
  liked: boolean
}

/** Some members have "undefined" for a picture. */
export const pictureOf = (avatar?: string | null) => (avatar && avatar !== 'undefined' ? avatar : '')

/** Some services write a break, and the line's end after it. */
const withoutDoubleBreaks = (markup: string) => markup.replace(/(<br\s*\/?>)\r?\n/gi, '$1')

const playable = (films: Film[] = []) => films.filter(({ url }) => url)

/** Of the service's entry. One without content is none. */
export const ofEntry = (entry: FeedEntry): ShownPost[] => {
  const { content: body, relation_type } = entry
  if (!body) return []
  const kind = String(relation_type) as PostKind
  const isPlain = ['5', '6'].includes(kind) || !entry.community_id
  const isQuestion = kind === '6'
  const { best_answer: best } = body
  return [
    {
      id: String(entry.community_id ?? ''),
      kind,
      author: body.user_name ?? '',
      avatar: pictureOf(body.avatar),
      awaitsReview: is(entry.status, 3),
      title: ['1', '3', '4'].includes(kind) ? (body.title ?? '') : '',
      text: isPlain ? (body.content ?? '') : withoutDoubleBreaks(body.content ?? ''),
      rich: !isPlain,
      language: String(body.lan_type ?? ''),
      translation: '',
      films: kind === '1' ? [] : playable(body.video_list),
      pictures: kind === '5' ? [] : body.img_list,
      room: kind !== '1' && body.video_list ? 8 : 9,
      course: body.relation_info?.id ? body.relation_info : undefined,
      time: Number(entry.time),
      solved: isQuestion && is(body.status, 3),
      answer: isQuestion && best && 'content' in best ? { ...best, avatar: pictureOf(best.avatar) } : undefined,
      likes: entry.like_count ?? '',
      comments: entry.comment_count ?? '',
      liked: is(entry.is_like, 1),
    },
  ]
}

/** How many, or the word for it where nobody counts yet. */
export const countOr = (count: number | string, word: TextKey) => (count === 0 ? '' : amountText(count)) || $t(word)

const [minute, hour, day] = [60, 3600, 86_400]
/** Until what age, in seconds, one counts in this unit. */
const ages: [end: number, unit: Intl.RelativeTimeFormatUnit, length: number][] = [
  [hour, 'minute', minute],
  [day, 'hour', hour],
  [30 * day, 'day', day],
  [365 * day, 'month', 30 * day],
  [730 * day, 'year', 365 * day],
]

/** How long ago something was posted, in Unix seconds. */
export const ageOf = (time: number) => {
  if (!time) return ''
  const age = serviceNow() / 1000 - time
  if (age < minute) return $t('COMMUNITY_TIME_TEXT1')
  if (age >= day && age < 2 * day) return $t('COMMUNITY_TIME_TEXT4')
  const found = ages.find(([end]) => age < end)
  if (!found) return String($formatTime(time, '1'))
  const [, unit, length] = found
  // Some languages say it before the figure: "vor 5 Minuten", "il y a 5 minutes".
  return new Intl.RelativeTimeFormat(htmlLanguage()).format(-Math.trunc(age / length), unit)
}
