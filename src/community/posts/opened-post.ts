import { computed, reactive, ref, watch } from 'vue'
import { usePage } from '@/phone/pages'
import { is } from '@/service/flags'
import { useRecord } from '@/ui/list/record'
import { communityPages } from '../pages'
import { useComments } from './comments'
import { forCommunityMember, like } from './replies'
import { askPosts, type PostComment } from './service'

/** The post of a page with what others make of it. The list below hears of it when the page closes. */
export const useOpenedPost = () => {
  const { query, address, onUnload, tell } = usePage(communityPages.postDetail)
  const { community_id = '', relation_type } = query
  const post = useRecord(() => askPosts('COMMUNITY_DETAIL', { community_id }), { lasting: true })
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
  /** Counts how often the post has come. Its comments come anew each time. */
  const visit = ref(0)
  watch(
    () => post.record,
    record => {
      if (!record) return
      visit.value++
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

  const tellFigures = () => {
    const { id, likes, comments, liked } = figures
    if (id) tell({ likeCount: likes, commentCount: comments, isLike: liked })
  }
  let left = false
  onUnload(() => {
    left = true
    tellFigures()
  })
  const likePost = () =>
    forCommunityMember(async () => {
      await like(figures)
      if (left) tellFigures()
    })

  /** The member has commented. */
  const said = () => {
    figures.comments = Number(figures.comments) + 1
    void post.load()
  }
  /** The member has chosen the best answer, or taken that back. */
  const chosen = (answer: PostComment, accepted: boolean) => {
    comments.accept(answer, accepted)
    figures.solved = accepted
    void post.load()
  }
  return { query, post, isQuestion, comments, figures, visit, likePost, said, chosen }
}
