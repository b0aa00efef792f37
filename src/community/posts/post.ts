import { ref } from 'vue'
import { $t, type TextKey } from '@/locales'
import { amountText } from '@/locales/amounts'
import { htmlLanguage } from '@/locales/languages'
import { listen } from '@/phone/events'
import type { Video } from '@/reviews/service'
import { serviceNow } from '@/service/clock'
import { $formatTime } from '@/service/dates'
import { is } from '@/service/flags'
import type { BestAnswer, FeedEntry, LinkedCourse, PostKind } from './service'

/** A post in a list. */
export interface ShownPost {
  /** Empty for a post that was just written: it can't be opened or liked until the list is reloaded. */
  id: string
  kind: PostKind
  author: string
  avatar: string
  awaitsReview: boolean
  title: string
  text: string
  /** The text is markup. */
  rich: boolean
  /** Language code of the text. */
  language: string
  /** Shown instead of the text. */
  translation: string
  videos: Video[]
  pictures: string[]
  maxPictures: number
  course?: LinkedCourse
  /** Unix seconds. */
  time: number
  /** Shown instead of the age. */
  date?: string
  solved: boolean
  answer?: BestAnswer
  likes: number | string
  comments: number | string
  liked: boolean
}

/** Some members have the picture "undefined". */
export const pictureOf = (avatar?: string | null) => (avatar && avatar !== 'undefined' ? avatar : '')

/** Some markup has both a <br> and a line feed for one line break. */
const withoutDoubleBreaks = (markup: string) => markup.replace(/(<br\s*\/?>)\r?\n/gi, '$1')

const playable = (videos: Video[] = []) => videos.filter(({ url }) => url)

/** Converts an entry of the service. Without content, it isn't shown. */
export const toShownPosts = (entry: FeedEntry): ShownPost[] => {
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
      videos: kind === '1' ? [] : playable(body.video_list),
      pictures: kind === '5' ? [] : body.img_list,
      maxPictures: kind !== '1' && body.video_list ? 8 : 9,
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

/** The count, or `word` if there is none. */
export const countOr = (count: number | string, word: TextKey) => (count === 0 ? '' : amountText(count)) || $t(word)

const [minute, hour, day] = [60, 3600, 86_400]
/** Each unit is used below the age `end`, in seconds. */
const ages: [end: number, unit: Intl.RelativeTimeFormatUnit, length: number][] = [
  [hour, 'minute', minute],
  [day, 'hour', hour],
  [30 * day, 'day', day],
  [365 * day, 'month', 30 * day],
  [730 * day, 'year', 365 * day],
]

/** Renders ages again when the app is back in the foreground, perhaps hours later. */
const returns = ref(0)
listen('appResumed', () => returns.value++)

/** A text such as "5 minutes ago". `time` is in Unix seconds. */
export const ageOf = (time: number) => {
  if (!time) return ''
  const age = (void returns.value, serviceNow() / 1000 - time)
  if (age < minute) return $t('COMMUNITY_TIME_TEXT1')
  if (age >= day && age < 2 * day) return $t('COMMUNITY_TIME_TEXT4')
  const found = ages.find(([end]) => age < end)
  if (!found) return String($formatTime(time, '1'))
  const [, unit, length] = found
  // Some languages put "ago" first: "vor 5 Minuten", "il y a 5 minutes".
  return new Intl.RelativeTimeFormat(htmlLanguage()).format(-Math.trunc(age / length), unit)
}
