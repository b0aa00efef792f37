import { asks, type Answer } from '@/service/requests'

/** What the member likes. Only how much there is counts here. */
interface LikedCommands {
  MY_LIKE: {
    sends: { page: number; page_size: number }
    answers: Answer<object[]> & { filter: { count: number | string } }
  }
}

export const askLiked = asks<LikedCommands>({ MY_LIKE: { data: [{}], filter: {} } })
