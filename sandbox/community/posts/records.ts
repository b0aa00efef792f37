/*
 * Turns stored posts and comments into the shapes that the app receives. A post has two forms:
 * feedEntry for lists, with most fields nested under content, and postRecord for the detail page,
 * which is flat. Both share the helpers for figures, language and the linked course, but they
 * format the text differently depending on the kind. Nothing here changes a post; likes, review
 * state and best answer are read anew on each call.
 */
import type { Block, FeedEntry, LinkedCourse, PostComment, PostRecord } from '@/community/posts/service'
import { addDays, today } from '@/service/days'
import { settings } from '@/service/settings'
import { timeText } from '@/service/time-text'
import type { Customer } from '../../customer'
import { lowestPrice } from '../../golf/course-detail'
import type { Course } from '../../golf/courses'
import { coverOf } from '../../golf/pictures'
import { midnightOf } from '../../midnight'
import { inVaryingFormat } from '../../varying-format'
import type { Words } from '../../words'
import { personOf } from '../people'
import { awaitsReview, type Comment, type Post } from './posts'

/** Posts and comments in the format of the service. */

const writtenTime = (at: number) => timeText(new Date(at), 'YYYY-MM-DD HH:mm')

/**
 * The ampersand must go first. Otherwise "<" would become "&lt;" and then "&amp;lt;", and readers
 * would see the entity instead of the sign.
 */
export const escapeMarkup = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;')

/** The languages of the sample texts. Readers of other languages get English. */
const translations = ['1', '2', '3', '4', '5', '7']
/**
 * The post's own language wins. Otherwise it is the reader's, if the samples have it, or else '4'.
 */
const languageOf = ({ language }: Post, { say }: Customer) =>
  language ?? (translations.includes(say.language) ? say.language : '4')

/**
 * The price is left out altogether when lowestPrice finds none. When there is one, its date is
 * three days from today.
 */
const linkedCourse = (course: Course, customer: Customer): LinkedCourse => {
  const price = lowestPrice(course, customer)
  return {
    id: course.id,
    img: coverOf(course),
    relation_name: customer.say(course.name),
    score: course.score ? course.score.toFixed(1) : '',
    ...(price && {
      price: {
        bdate: midnightOf(addDays(today(), 3)),
        currency_code: customer.currency,
        prepay_price: price.toFixed(2),
      },
    }),
  }
}

/**
 * A customer as the reader of posts: say uses their language, while sayIn can also read a text in
 * the language of its post.
 */
export interface Reader extends Customer {
  /** For texts that aren't in the reader's language. */
  sayIn: (words: Words, language?: string) => string
}

/**
 * The result is markup, so the ampersand within the address is escaped as well as the name.
 */
const linkTo = (course: Course, name: string) =>
  `<a href="https://${settings.siteName}/course.php?act=detail&amp;golf_course_id=${course.id}">${escapeMarkup(name)}</a>`

/**
 * Kinds '1' and '4' get paragraphs, and the others just escaped text. The course link is added for
 * kind '1' only, and only if the post has a course.
 */
const markupOf = (post: Post, text: string, { say }: Reader) => {
  if (!['1', '4'].includes(post.kind)) return escapeMarkup(text)
  const link = post.kind === '1' && post.course ? `<p>${linkTo(post.course, say(post.course.name))}</p>` : ''
  return `<p>${escapeMarkup(text)}</p>${link}`
}

/**
 * The order is what the reader sees: title, text, then one block per picture.
 */
const blocksOf = ({ pictures }: Post, text: string, title: string): Block[] => [
  { article_type: 1, content: title },
  { article_type: 2, content: text },
  ...pictures.map((picture): Block => ({ article_type: 3, content: picture })),
]

/**
 * Both sources of likes are added up: 3 members and 17 further likes give "20". For guests is_like
 * is false.
 */
const figuresOf = ({ likes, moreLikes, comments }: Post, { member }: Reader) => ({
  is_like: member ? likes.has(member.id) : false,
  like_count: String(likes.size + moreLikes),
  comment_count: String(comments.length),
})

/**
 * Without a best answer this is an empty array, not an object or undefined. The same happens if
 * the chosen comment is no longer among the comments.
 */
const bestAnswer = ({ comments, best }: Post, { say }: Reader) => {
  const answer = comments.find(({ id }) => id === best)
  if (!answer) return []
  const { name, avatar } = personOf(answer.author)
  return { avatar, user_name: name, content: say(answer.text) }
}

/**
 * Comment ids start at 1, so a chosen answer is never mistaken for none.
 */
const solved = (post: Post) => (post.best ? 3 : 1)

/**
 * The outer status tells whether the post awaits its review, and the one within content whether a
 * question is solved. Kinds '5' and '6' carry plain text, the rest markup. Without videos,
 * video_list is present only for ids divisible by 5: post 9000 has an empty list, and post 8999
 * has no such field.
 */
export const feedEntry = (post: Post, reader: Reader): FeedEntry => {
  const { id, kind, at, videos, pictures, title, course } = post
  const { name, avatar } = personOf(post.author)
  const text = reader.sayIn(post.text, post.language)
  return {
    community_id: id,
    relation_type: kind,
    status: awaitsReview(post) ? 3 : 1,
    time: Math.floor(at / 1000),
    ...figuresOf(post, reader),
    content: {
      ...inVaryingFormat(id, { avatar, user_name: name, ...(title && { title: reader.say(title) }) }),
      content: ['5', '6'].includes(kind) ? text : markupOf(post, text, reader),
      img_list: pictures,
      ...((videos.length > 0 || id % 5 === 0) && { video_list: videos }),
      lan_type: languageOf(post, reader),
      ...(course && { relation_info: linkedCourse(course, reader) }),
      ...(kind === '6' && { status: solved(post), best_answer: bestAnswer(post, reader) }),
    },
  }
}

/**
 * The type of content depends on the kind: blocks for '4', markup for '1' and plain text for the
 * rest. This differs from the feed, where kind '4' is markup too.
 */
export const postRecord = (post: Post, reader: Reader): PostRecord => {
  const { id, kind, at, videos, pictures, course } = post
  const { name, avatar } = personOf(post.author)
  const text = reader.sayIn(post.text, post.language)
  const title = post.title ? reader.say(post.title) : ''
  return {
    community_id: id,
    community_type: kind,
    title,
    content: kind === '4' ? blocksOf(post, text, title) : kind === '1' ? markupOf(post, text, reader) : text,
    lan_type: languageOf(post, reader),
    avatar,
    user_name: name,
    add_time: writtenTime(at),
    img_list: pictures,
    video_list: videos,
    ...figuresOf(post, reader),
    ...(course && { relation_info: linkedCourse(course, reader) }),
    ...(kind === '6' && { question_id: id, question_status: solved(post) }),
  }
}

/**
 * An avatar can be the text 'undefined', which becomes empty here. Only comments on questions get
 * the ids and flags. is_questioner is about the reader, not the comment's author: it is 1 if the
 * reader asked the question, and 0 for guests.
 */
export const commentRecord = (post: Post, { id, author, text, at }: Comment, { say, member }: Reader): PostComment => {
  const { name, avatar } = personOf(author)
  return {
    avatar: avatar === 'undefined' ? '' : avatar,
    user_name: name,
    comment_content: say(text),
    time: writtenTime(at),
    ...(post.kind === '6' && {
      comment_id: id,
      question_id: post.id,
      is_questioner: member?.id === post.author ? 1 : 0,
      is_accepted: post.best === id ? 1 : 0,
    }),
  }
}
