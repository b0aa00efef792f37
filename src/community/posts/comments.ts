import { $t } from '@/locales'
import { is } from '@/service/flags'
import { userInfo } from '@/service/session'
import { usePagedList } from '@/ui/list/paged-list'
import { countedPage, pageSize } from '../counted'
import { askPosts, changePosts, type PostComment, type PostRecord } from './service'

/** The service can't store characters above U+FFFF, such as emoji. */
const withoutEmoji = (text: string) => text.replace(/[\uD800-\uDBFF][\uDC00-\uDFFF]/g, '')

/** Opens the form for a comment on a post or an answer to a question. Returns the function that sends it. */
export const openReply = ({
  community_type,
  community_id,
  question_id = '',
}: Pick<PostRecord, 'community_type' | 'community_id' | 'question_id'>) => {
  const about = { id: community_id }
  if (is(community_type, 6)) {
    const answer = changePosts('ANSWER_QUESTION', about)
    return (text: string) => answer({ question_id, content: withoutEmoji(text) })
  }
  const comment = changePosts('ADD_COMMUNITY_COMMENT', about)
  return (text: string) => comment({ community_id, content: withoutEmoji(text) })
}

/** The comments on a post, or the answers to a question. Shows the member's changes before the list is reloaded. */
export const useComments = (of: () => { community_id: string; relation_type?: string }) => {
  const list = usePagedList<PostComment>({
    load: async page => countedPage(await askPosts('COMMENT_LIST', { ...of(), page, page_size: pageSize }), page),
    manual: true,
  })
  const addOwn = (comment_content: string) => {
    const { avatar = '', nick_name: user_name = '' } = userInfo.get() || {}
    list.add({ avatar, user_name, comment_content, time: $t('COMMUNITY_TIME_TEXT1') })
  }
  /** Marks the best answer, or removes the mark. */
  const accept = (answer: PostComment, accepted: boolean) =>
    list.rows.forEach(row => (row.is_accepted = Number(accepted && row === answer)))
  return { list, addOwn, accept }
}

export const isAccepted = ({ is_accepted }: PostComment) => is(is_accepted, 1)
