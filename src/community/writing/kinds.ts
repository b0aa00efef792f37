import { $t, type TextKey } from '@/locales'
import type { StoredKey } from '@/phone/storage'
import { serviceNow } from '@/service/clock'
import { reasonOf, type Answer, type Outcome } from '@/service/requests'
import { userInfo } from '@/service/session'
import type { ListPage } from '@/ui/list/paged-list'
import type { Attachment } from '@/ui/media/attachments'
import { countedPage, pageSize } from '../counted'
import { askOwn, questionPageSize } from '../own/service'
import { communityPages } from '../pages'
import { askPosts, type FeedEntry } from '../posts/service'
import { save_draft_object, save_question_object, type Draft } from './drafts'

/** All posts are written on the same page. This file has what differs between their kinds. */

/** Pictures and videos are addresses. */
export interface PostContent {
  title: string
  text: string
  pictures: string[]
  thumbnails: string[]
  videos: string[]
}

export interface WritingKind {
  name: TextKey
  /** Only screen readers get the name. */
  hiddenName?: true
  titled?: true
  /** The kinds of attachments. A post can only have one of them. */
  takes: Attachment['kind'][]
  draft?: StoredKey<Draft>
  send: (written: PostContent, circles_id?: string) => Promise<Answer>
  /** Looks for the post among the member's latest, in case the response was lost. */
  find: (written: PostContent) => Promise<ListPage<unknown>>
  successText: (answer: Outcome) => string
  /** Handed back to the list. */
  result: (written: PostContent) => FeedEntry | 'asked'
}

/** The service expects each UTF-8 byte of a note as a character. */
export const toISO88591 = (text: string) =>
  Array.from(new TextEncoder().encode(text), byte => String.fromCharCode(byte)).join('')

/** Added to the address of a video, returns a still picture of it. */
const still = '?x-oss-process=video/snapshot,t_50000,f_jpg,w_320,h_240'
const awaitsReview = 3
const simplifiedChinese = '1'

/** The new post, as its author sees it until the list is reloaded. */
const entryOf = (relation_type: '3' | '5', text: string, more: Partial<FeedEntry['content']>): FeedEntry => {
  const { avatar = '', nick_name = '' } = userInfo.get() || {}
  return {
    relation_type,
    status: awaitsReview,
    time: Math.floor(serviceNow() / 1000),
    is_like: false,
    like_count: '0',
    comment_count: '0',
    content: { avatar, user_name: nick_name, content: text, lan_type: simplifiedChinese, img_list: [], ...more },
  }
}

/** Ignores whitespace, which the service may change. */
const sameWords = (one = '', other = '') => one.replace(/\s/g, '') === other.replace(/\s/g, '')

const findPosts = async ({ title, text, pictures, videos }: PostContent) => {
  const answer = await askOwn('ARTICLETRAVELS_WORK_PERSONAL_LIST', { page: 1, page_size: pageSize })
  return countedPage(answer, 1, posts =>
    posts.filter(
      post =>
        sameWords(post.title, title) &&
        sameWords(post.article_content, text) &&
        post.cover_images.length === pictures.length &&
        post.video_list.length === videos.length,
    ),
  )
}
const findQuestions = async ({ text }: PostContent) => {
  const answer = await askOwn('MY_QUESTION', { page: 1, page_size: questionPageSize })
  return countedPage(answer, 1, questions => questions.filter(({ content }) => sameWords(content, text)))
}

const forGroup = (circles_id?: string) => (circles_id ? { circles_id } : {})

const note: WritingKind = {
  name: 'newPost',
  titled: true,
  takes: ['image'],
  draft: save_draft_object,
  send: ({ title, text, thumbnails }, group) =>
    askPosts('ARTICLETRAVELS_WORD_ADD', {
      upload_img_list: thumbnails,
      content: { travel_content: toISO88591(text), title: toISO88591(title) },
      is_uni: 1,
      ...forGroup(group),
    }),
  find: findPosts,
  successText: reasonOf,
  result: ({ title, text, pictures }) => entryOf('3', text, { title, img_list: pictures }),
}

const question: WritingKind = {
  name: 'COMMUNITY_FIND_QUESTION',
  takes: ['image', 'video'],
  draft: save_question_object,
  send: ({ text, pictures, videos }, group) =>
    askPosts('ADD_QUESTION', { video_url: videos[0] ?? '', content: text, image_list: pictures, ...forGroup(group) }),
  find: findQuestions,
  successText: () => $t('questionPosted'),
  result: () => 'asked',
}

const video: WritingKind = {
  name: 'COMMUNITY_FIND_VIDEO',
  hiddenName: true,
  takes: ['video'],
  send: ({ text, videos }, group) =>
    askPosts('ARTICLETRAVELS_WORD_ADD', {
      upload_video_list: videos,
      content: { travel_content: toISO88591(text) },
      is_uni: 1,
      ...forGroup(group),
    }),
  find: findPosts,
  successText: reasonOf,
  result: ({ text, videos: [url = ''] }) =>
    entryOf('5', text, { video_list: [{ url, snapshot_url: url && url + still }] }),
}

/** The earlier kind of note, without a title or a group. */
const olderNote: WritingKind = {
  ...note,
  hiddenName: true,
  titled: undefined,
  send: ({ text, thumbnails }) =>
    askPosts('ARTICLETRAVELS_WORD_ADD', {
      upload_img_list: thumbnails,
      content: { travel_content: toISO88591(text) },
      is_uni: 1,
    }),
  successText: () => '',
}

export const writingKinds: Record<string, WritingKind> = {
  [communityPages.writePost.address]: note,
  [communityPages.askQuestion.address]: question,
  [communityPages.postVideo.address]: video,
  [communityPages.writePostOlder.address]: olderNote,
}
