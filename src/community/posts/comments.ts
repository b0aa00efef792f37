import { $t } from '@/locales'
import { is } from '@/service/flags'
import { succeeded } from '@/service/requests'
import { userInfo } from '@/service/session'
import { usePagedList, type ListPage } from '@/ui/list/paged-list'
import { sendOnce } from '@/ui/send-once'
import { countedPage, pageSize } from '../counted'
import { askPosts, type PostComment } from './service'

/** The service can't store characters above U+FFFF, such as emoji. */
const withoutEmoji = (text: string) => text.replace(/[\uD800-\uDBFF][\uDC00-\uDFFF]/g, '')

export type CommentTarget = { community_id: number | string } | { question_id: number | string }

/** Comments on a post, or answers a question. */
export const reply = (to: CommentTarget, text: string) => {
  const content = withoutEmoji(text)
  return 'question_id' in to
    ? askPosts('ANSWER_QUESTION', { ...to, content })
    : askPosts('ADD_COMMUNITY_COMMENT', { ...to, content })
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
  /** New comments with this text. */
  const findNew = async (text: string): Promise<ListPage<PostComment>> => {
    const said = withoutEmoji(text)
    const alike = () => list.rows.filter(({ comment_content }) => comment_content === said)
    const before = alike().length
    const refused = await list.refresh(true)
    return refused === undefined ? { rows: alike().slice(before), more: false } : { refused }
  }
  /** Sends a comment or an answer, and adds it to the list. */
  const submit = (to: CommentTarget, text: string) =>
    sendOnce(
      [to, text],
      () => findNew(text),
      async () => {
        const answer = await reply(to, text)
        if (succeeded(answer)) addOwn(text)
        return answer
      },
    )
  /** Marks the best answer, or removes the mark. */
  const accept = (answer: PostComment, accepted: boolean) =>
    list.rows.forEach(row => (row.is_accepted = Number(accepted && row === answer)))
  return { list, submit, accept }
}

export const isAccepted = ({ is_accepted }: PostComment) => is(is_accepted, 1)
