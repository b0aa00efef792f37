import { stored } from '@/phone/storage'

/** An unfinished post. Pictures and videos have been uploaded, so only their addresses are stored. */
export interface Draft {
  travel_content: string
  imgList: string[]
  /** Thumbnails, in the same order. */
  media_list: string[]
  tabTitle?: string
  tmpVideos?: string[]
}

const sample: { travel_content: string; imgList: [string]; media_list: [string] } = {
  travel_content: '',
  imgList: [''],
  media_list: [''],
}
export const save_draft_object = stored<Draft>('save_draft_object', 'personal', sample)
export const save_question_object = stored<Draft>('save_question_object', 'personal', sample)
