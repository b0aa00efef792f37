import { computed, reactive, ref, watch } from 'vue'
import { readAmount } from '@/locales/amounts'
import { usePage } from '@/phone/pages'
import { is } from '@/service/flags'
import { useRecord } from '@/ui/list/record'
import { communityPages } from '../pages'
import { useComments } from './comments'
import { forCommunityMember } from '../for-member'
import { like } from './likes'
import { askPosts, type PostComment } from './service'

/** The post of a page, with its comments and likes. When the page closes, it reports them to the list that opened it. */
export const useOpenedPost = () => {
  const { query, address, onUnload, notifyOpener } = usePage(communityPages.postDetail)
  const { community_id = '', relation_type } = query
  const post = useRecord(() => askPosts('COMMUNITY_DETAIL', { community_id }))
  const isQuestion = computed(() =>
    post.record ? is(post.record.community_type, 6) : address === communityPages.questionDetail.address,
  )
  const comments = useComments(() => ({
    community_id,
    relation_type: relation_type || (isQuestion.value ? '6' : undefined),
  }))

  const figures = reactive({
    id: '',
    likes: '' as number | string,
    comments: '' as number | string,
    liked: false,
    solved: false,
  })
  /** Incremented whenever the post has loaded. */
  const version = ref(0)
  watch(
    () => post.record,
    record => {
      if (!record) return
      version.value++
      Object.assign(figures, {
        id: String(record.community_id ?? community_id),
        likes: record.like_count ?? '',
        comments: record.comment_count ?? '',
        liked: is(record.is_like, 1),
        solved: is(record.question_status, 3),
      })
      void comments.list.refresh(true)
    },
  )

  const reportFigures = () => {
    const { id, likes, comments, liked } = figures
    if (id) notifyOpener({ likeCount: likes, commentCount: comments, isLike: liked })
  }
  let closed = false
  onUnload(() => {
    closed = true
    reportFigures()
  })
  const likePost = () =>
    forCommunityMember(async () => {
      await like(figures)
      if (closed) reportFigures()
    })

  const onCommented = (text: string) => {
    comments.addOwn(text)
    figures.comments = (readAmount(figures.comments) || 0) + 1
    void post.load()
  }
  const onAnswerChosen = (answer: PostComment, accepted: boolean) => {
    comments.accept(answer, accepted)
    figures.solved = accepted
    void post.load()
  }
  return { query, post, isQuestion, comments, figures, version, likePost, onCommented, onAnswerChosen }
}
