import { $t } from '@/locales'
import { addressOf, openPage } from '@/phone/pages'
import { shareProgramCard } from '@/phone/share'
import { is, type Flag } from '@/service/flags'
import { settings } from '@/service/settings'
import { communityPages } from '../pages'
import type { PostFigures } from './likes'

interface Opened {
  community_id: number | string
  relation_type?: Flag
}
const question = 6
const pageFor = (kind?: Flag) => (is(kind, question) ? communityPages.questionDetail : communityPages.postDetail)

/** Opens a post or a question. `onClose` gets its latest figures. */
export const openPost = ({ community_id, relation_type }: Opened, onClose: (figures: PostFigures) => void) =>
  openPage(pageFor(relation_type), relation_type ? { community_id, relation_type } : { community_id }, onClose)

/** Shares a link to a post in a chat app. The app can't tell whether it was sent. */
export const sharePost = ({ community_id, relation_type = '' }: Opened) => {
  const query = { community_id: String(community_id), relation_type: String(relation_type) }
  const { picture, program, link } = settings.postCard
  shareProgramCard({
    title: $t('vantoroGolf'),
    image: picture,
    link,
    program,
    page: addressOf(pageFor(relation_type), query).replace(/^\//, ''),
  }).catch(fault => console.debug('Not shared:', fault))
}
