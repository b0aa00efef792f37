import type { Video } from '@/reviews/service'
import type { Flag } from '@/service/flags'
import { createChange } from '@/service/change'
import { sameId, type Id } from '@/service/id'
import { adds, sameWords } from '@/service/lost-changes'
import { createAsk, dataOf, type Answer } from '@/service/requests'
import { pageSize, type Counted } from '../counted'
import { askOwn, questionPageSize } from '../own/service'

type Count = number | string

/**
 * "1" a titled article, "2" a text that can be translated, "3" a note with pictures, "4" an article in blocks, "5" a video,
 * "6" a question.
 */
export type PostKind = '1' | '2' | '3' | '4' | '5' | '6'

/** The golf course that a post is about. */
export interface LinkedCourse {
  id: Id
  img: string
  relation_name: string
  score?: number | string
  price?: { bdate: number | string; currency_code: string; prepay_price: number | string }
}

export interface BestAnswer {
  avatar: string
  user_name: string
  content: string
}

/** A post in a list. */
export interface FeedEntry {
  /** Missing in a post that was just written, until the list is reloaded. */
  community_id?: Id
  relation_type: PostKind
  /** 3 while awaiting review. */
  status?: Flag
  /** Unix seconds. */
  time: number | string
  is_like?: boolean
  like_count: Count
  comment_count: Count
  /** Entries without it are not shown. */
  content?: {
    avatar: string
    user_name: string
    title?: string
    /** Markup, but plain text in videos and questions. */
    content: string
    img_list: string[]
    /** If present, even if empty, one picture less is shown. */
    video_list?: Video[]
    lan_type: Flag
    relation_info?: LinkedCourse
    /** 3 for a solved question. */
    status?: Flag
    /** An empty list if there is none. */
    best_answer?: BestAnswer | never[]
  }
}

/** A part of an article. Type 1 is a heading, 2 a paragraph, 3 the address of a picture. */
export interface Block {
  article_type: Flag
  content: string
}

/** A post on its own page. */
export interface PostRecord {
  community_id: Id
  community_type: PostKind
  title?: string
  /** Markup in kind "1", blocks in kind "4", else plain text. */
  content: string | Block[]
  lan_type: Flag
  avatar: string
  user_name: string
  add_time: string
  img_list: string[]
  video_list: Video[]
  relation_info?: LinkedCourse
  like_count: Count
  comment_count: Count
  is_like?: boolean
  question_id?: Id
  /** 3 when the question is solved. */
  question_status?: Flag
}

/** A comment on a post, or an answer to a question. */
export interface PostComment {
  comment_id?: Id
  question_id?: Id
  avatar: string
  user_name: string
  comment_content: string
  time: string
  /** 1 if the member asked the question and can choose the best answer. */
  is_questioner?: Flag
  is_accepted?: Flag
}

interface Chosen {
  question_id: Id
  answer_id: Id
}

export interface PostCommands {
  GET_INDEX_FIND: { sends: { page: number; page_size: number; keywords: string }; answers: Counted<FeedEntry> }
  COMMUNITY_DETAIL: { sends: { community_id: Id }; answers: Answer<PostRecord> }
  COMMENT_LIST: {
    sends: { community_id: Id; relation_type?: string; page: number; page_size: number }
    answers: Counted<PostComment>
  }
  /** "1" adds a like, "2" removes it. */
  COMMUNITY_LIKE: { sends: { community_id: Id; like_type: '1' | '2' }; answers: Answer }
  ADD_COMMUNITY_COMMENT: { sends: { community_id: Id; content: string }; answers: Answer }
  ANSWER_QUESTION: { sends: { question_id: Id; content: string }; answers: Answer }
  BEST_ANSWER: { sends: Chosen; answers: Answer }
  CANCEL_BEST_ANSWER: { sends: Chosen; answers: Answer }
  /** Each UTF-8 byte of the texts is sent as a character. */
  ARTICLETRAVELS_WORD_ADD: {
    sends: {
      upload_img_list?: string[]
      upload_video_list?: string[]
      content: { travel_content: string; title?: string }
      is_uni: 1
      circles_id?: string
    }
    answers: Answer
  }
  ADD_QUESTION: {
    sends: { video_url: string; content: string; image_list: string[]; circles_id?: string }
    answers: Answer
  }
}

/** The shape of all responses with feed entries. */
export const feedShape: {
  data: [{ 'content?': { img_list: []; 'video_list?': [object] } }]
  filter: object
} = { data: [{ 'content?': { img_list: [], 'video_list?': [{}] } }], filter: {} }

export const askPosts = createAsk<PostCommands>({
  GET_INDEX_FIND: feedShape,
  COMMUNITY_DETAIL: { data: { img_list: [], video_list: [{}] } },
  COMMENT_LIST: { data: [{}], filter: {} },
})

/** The service expects each UTF-8 byte of a note as a character. */
export const toISO88591 = (text: string) =>
  Array.from(new TextEncoder().encode(text), byte => String.fromCharCode(byte)).join('')
const fromISO88591 = (bytes = '') => new TextDecoder().decode(Uint8Array.from(bytes, byte => byte.charCodeAt(0)))

const first = { page: 1, page_size: pageSize }

export const changePosts = createChange<PostCommands>({
  COMMUNITY_LIKE: 'sets',
  BEST_ANSWER: 'sets',
  CANCEL_BEST_ANSWER: 'sets',
  ARTICLETRAVELS_WORD_ADD: adds({
    latest: async () => dataOf(await askOwn('ARTICLETRAVELS_WORK_PERSONAL_LIST', first)),
    keyOf: ({ id }) => id,
    isSent: (post, { content, upload_img_list = [], upload_video_list = [] }) =>
      sameWords(post.title, fromISO88591(content.title)) &&
      sameWords(post.article_content, fromISO88591(content.travel_content)) &&
      post.cover_images.length === upload_img_list.length &&
      post.video_list.length === upload_video_list.length,
  }),
  ADD_QUESTION: adds({
    latest: async () => dataOf(await askOwn('MY_QUESTION', { ...first, page_size: questionPageSize })),
    keyOf: ({ community_id }) => community_id,
    isSent: ({ content }, sent) => sameWords(content, sent.content),
  }),
  ADD_COMMUNITY_COMMENT: adds({
    latest: async () => dataOf(await askOwn('MY_COMMENT', first)),
    keyOf: ({ comment_id }) => comment_id,
    isSent: ({ community_id, comment_content }, sent) =>
      sameId(community_id, sent.community_id) && sameWords(comment_content, sent.content),
  }),
  /** Belongs to the question's post, which has an identifier of its own. */
  ANSWER_QUESTION: adds({
    latest: async ({ id = '' }) =>
      dataOf(await askPosts('COMMENT_LIST', { ...first, community_id: id, relation_type: '6' })),
    keyOf: ({ comment_id }) => comment_id,
    isSent: ({ comment_content }, sent) => sameWords(comment_content, sent.content),
  }),
})
