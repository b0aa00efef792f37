import type { Id } from '@/service/id'
import { createAsk, type Answer } from '@/service/requests'
import type { Counted } from '../counted'

export interface Tag {
  tags_id: Id
  name: string
}

/** An article in a list. */
export interface HotArticle {
  new_id: Id
  title: string
  /** Markup. */
  introduction?: string
  img_list: string[]
  /** Shown if there are no pictures. */
  title_img?: string
  tag: Tag[]
}

export interface ArticleRecord {
  title: string
  /** Markup. */
  content: string
  /** Unix seconds. */
  add_time: number | string
  share: { title: string; content: string; img_thumb: string; url: string }
}

export interface ArticleCommands {
  GET_INDEX_HOT: {
    sends: { page: number; page_size: number; keywords: string; tags_id: number | string }
    answers: Counted<HotArticle>
  }
  GET_HOT_INFO: { sends: { news_id: string }; answers: Answer<ArticleRecord> }
}

export const askArticles = createAsk<ArticleCommands>({
  GET_INDEX_HOT: { data: [{ img_list: [], tag: [{}] }], filter: {} },
  GET_HOT_INFO: { data: { share: {} } },
})
