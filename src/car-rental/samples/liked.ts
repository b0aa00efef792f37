import { createAsk, type Answer } from '@/service/requests'

/** The member's likes. Only their number is used. */
interface LikedCommands {
  MY_LIKE: {
    sends: { page: number; page_size: number }
    answers: Answer<object[]> & { filter: { count: number | string } }
  }
}

export const askLiked = createAsk<LikedCommands>({ MY_LIKE: { data: [{}], filter: {} } })
