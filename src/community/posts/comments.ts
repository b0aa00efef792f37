import { $t } from '@/locales'
import { is } from '@/service/flags'
import { userInfo } from '@/service/session'
import { usePagedList } from '@/ui/list/paged-list'
import { countedPage, pageSize } from '../counted'
import { askPosts, type PostComment } from './service'

/** The comments on a post, or the answers to a question. What members change here shows before the list comes anew. */
export const useComments = (of: () => { community_id: string; relation_type?: string }) => {
  const list = usePagedList<PostComment>({
    load: async page => countedPage(await askPosts('COMMENT_LIST', { ...of(), page, page_size: pageSize }), page),
    waits: true,
  })
  const addOwn = (comment_content: string) => {
    const { avatar = '', nick_name: user_name = '' } = userInfo.get() || {}
    list.add({ avatar, user_name, comment_content, time: $t('COMMUNITY_TIME_TEXT1') })
  }
  /** Chooses the best answer, or takes that back. */
  const accept = (answer: PostComment, accepted: boolean) =>
    list.rows.forEach(row => (row.is_accepted = Number(accepted && row === answer)))
  return { list, addOwn, accept }
}

export const isAccepted = ({ is_accepted }: PostComment) => is(is_accepted, 1)
