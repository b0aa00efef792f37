import { asks, type Answer } from '@/service/requests'

export interface CourseReview {
  avatar: string
  nick_name: string
  general_eval_point: number
  eval: string
}

export interface ReviewCommands {
  /** Language 0 stands for all of them. */
  COURSE_COMMENT_LIST: {
    sends: { course_id: number | string; page_now: number; language: number }
    answers: Answer<{ eval_list: { data: CourseReview[] } }>
  }
}

export const askReviews = asks<ReviewCommands>({ COURSE_COMMENT_LIST: { data: { eval_list: { data: [{}] } } } })
