import { $t, type TextKey } from '@/locales'
import type { StoredKey } from '@/phone/storage'
import { serviceNow } from '@/service/clock'
import { reasonOf, type Outcome, type Sends } from '@/service/requests'
import { userInfo } from '@/service/session'
import type { Attachment } from '@/ui/media/attachments'
import { communityPages } from '../pages'
import { changePosts, toISO88591, type FeedEntry, type PostCommands, type PostKind } from '../posts/service'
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
  /** Called when the form opens. Returns the function that sends the post, to the group if there is one. */
  open: (group?: string) => (written: PostContent) => Promise<Outcome | undefined>
  successText: (answer: Outcome) => string
  /** Handed back to the list. */
  result: (written: PostContent) => FeedEntry | 'asked'
}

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

type NoteFields = Sends<PostCommands, 'ARTICLETRAVELS_WORD_ADD'>

const forGroup = (circles_id?: string) => (circles_id ? { circles_id } : {})
const openNote =
  (kind: PostKind, fieldsOf: (written: PostContent) => Omit<NoteFields, 'is_uni'>): WritingKind['open'] =>
  group => {
    const send = changePosts('ARTICLETRAVELS_WORD_ADD', { id: [kind, group].join(' ') })
    return written => send({ ...fieldsOf(written), is_uni: 1, ...forGroup(group) })
  }
const openQuestion: WritingKind['open'] = group => {
  const send = changePosts('ADD_QUESTION', { id: group })
  return ({ text, pictures, videos }) =>
    send({ video_url: videos[0] ?? '', content: text, image_list: pictures, ...forGroup(group) })
}

/** The service's text, which is missing if the post had to be looked up. */
const sentText = (answer: Outcome) => reasonOf(answer) || $t('submitSuccess')

const note: WritingKind = {
  name: 'newPost',
  titled: true,
  takes: ['image'],
  draft: save_draft_object,
  open: openNote('3', ({ title, text, thumbnails }) => ({
    upload_img_list: thumbnails,
    content: { travel_content: toISO88591(text), title: toISO88591(title) },
  })),
  successText: sentText,
  result: ({ title, text, pictures }) => entryOf('3', text, { title, img_list: pictures }),
}

const question: WritingKind = {
  name: 'COMMUNITY_FIND_QUESTION',
  takes: ['image', 'video'],
  draft: save_question_object,
  open: openQuestion,
  successText: () => $t('questionPosted'),
  result: () => 'asked',
}

const video: WritingKind = {
  name: 'COMMUNITY_FIND_VIDEO',
  hiddenName: true,
  takes: ['video'],
  open: openNote('5', ({ text, videos }) => ({
    upload_video_list: videos,
    content: { travel_content: toISO88591(text) },
  })),
  successText: sentText,
  result: ({ text, videos: [url = ''] }) =>
    entryOf('5', text, { video_list: [{ url, snapshot_url: url && url + still }] }),
}

/** The earlier kind of note, without a title or a group. */
const olderNote: WritingKind = {
  ...note,
  hiddenName: true,
  titled: undefined,
  open: openNote('3', ({ text, thumbnails }) => ({
    upload_img_list: thumbnails,
    content: { travel_content: toISO88591(text) },
  })),
  successText: () => '',
}

export const writingKinds: Record<string, WritingKind> = {
  [communityPages.writePost.address]: note,
  [communityPages.askQuestion.address]: question,
  [communityPages.postVideo.address]: video,
  [communityPages.writePostOlder.address]: olderNote,
}
