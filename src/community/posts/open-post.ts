import { openPage } from '@/phone/pages'
import { shareProgramCard } from '@/phone/share'
import { addressOf } from '@/phone/pages'
import { is, type Flag } from '@/service/flags'
import { settings } from '@/service/settings'
import { communityPages } from '../pages'
import type { PostFigures } from './replies'

interface Opened {
  community_id: number | string
  relation_type?: Flag
}
const question = 6

/** Opens a post, or a question. `closed` gets the figures that it has when it closes. */
export const openPost = ({ community_id, relation_type }: Opened, closed: (figures: PostFigures) => void) =>
  openPage(
    is(relation_type, question) ? communityPages.questionDetail : communityPages.postDetail,
    relation_type ? { community_id, relation_type } : { community_id },
    closed,
  )

/** Sends the way to a post to a chat. Whether it arrives is the chat's affair. */
export const sharePost = ({ community_id, relation_type = '' }: Opened) => {
  const query = { community_id: String(community_id), relation_type: String(relation_type) }
  const { picture, program, link } = settings.postCard
  shareProgramCard({
    title: '岚途高尔夫',
    image: picture,
    link,
    program,
    page: addressOf(communityPages.postDetail, query).replace(/^\//, ''),
  }).catch(fault => console.debug('Not shared:', fault))
}
