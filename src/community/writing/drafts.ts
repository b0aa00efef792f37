import { stored } from '@/phone/storage'

/** What somebody has begun to write. Pictures and videos have been sent already: only their addresses are kept. */
export interface Draft {
  travel_content: string
  imgList: string[]
  /** The small pictures, in the same order. */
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
