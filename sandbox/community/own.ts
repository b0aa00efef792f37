/*
 * Serves the member's own area: what they liked, commented, asked and posted, what others did on
 * their posts, and the deletions. Each handler works directly on the shared posts array, so a
 * deletion shows in the feeds at once. The interaction lists build rows of a post and a time, sort
 * them newest first, cut out a page and only then format it. Handlers run through listFor or
 * forMembers, which supply the member. Deletions check ownership within the lookup, so a foreign
 * item gets the same refusal as a missing one.
 */
import type { Interaction, OwnCommands, OwnPost } from '@/community/own/service'
import { timeText } from '@/service/time-text'
import { coverOf } from '../golf/pictures'
import { forMembers, refuse, refuseGuest, type Answers, type Caller } from '../commands'
import { memberOf, type Member } from '../members'
import { pageOf } from '../paging'
import { sayIn, type Say } from '../words'
import { personOf } from './people'
import { awaitsReview, posts, type Comment, type Post } from './posts/posts'
import { escapeMarkup } from './posts/records'

/** The member's posts, likes and comments, and those that others gave them. */

const seconds = (at: number) => Math.floor(at / 1000)

/**
 * The preview is the first picture, otherwise the snapshot of the first video, otherwise empty.
 * The text is escaped here, so callers must not escape it again.
 */
const quoted = (post: Post, say: Say) => ({
  community_id: post.id,
  relation_type: post.kind,
  show_img: post.pictures[0] ?? post.videos[0]?.snapshot_url ?? '',
  content: escapeMarkup(say(post.text)),
})
/**
 * For actions by the member: "my" is the member and "user" is the author of the post.
 */
const ownAction = (post: Post, { id }: Member, say: Say): Interaction => ({
  ...quoted(post, say),
  avatar: personOf(id).avatar,
  my_name: personOf(id).name,
  user_name: personOf(post.author).name,
})
/**
 * The roles are swapped here: "user" is whoever acted, and "my" is the post's author, who is the
 * member in both lists that use this.
 */
const receivedAction = (post: Post, by: number, say: Say): Interaction => ({
  ...quoted(post, say),
  user_avatar: personOf(by).avatar,
  user_name: personOf(by).name,
  my_name: personOf(post.author).name,
})

/**
 * Sorts the given array in place, so pass a fresh one. The shared posts array would be reordered
 * for every other reader.
 */
const newestFirst = <Row extends { at: number }>(rows: Row[]) => rows.sort((one, other) => other.at - one.at)
/**
 * Copies the comment's time to the row, because newestFirst sorts by the row's own time and not by
 * that of the post.
 */
const commentsWhere = (wanted: (post: Post, comment: Comment) => boolean) =>
  newestFirst(
    posts.flatMap(post =>
      post.comments.filter(comment => wanted(post, comment)).map(comment => ({ post, comment, at: comment.at })),
    ),
  )

/**
 * Only the rows of the requested page are formatted, but count covers them all, so the app can
 * tell whether more follow.
 */
const list = <Row, Shown>(
  rows: Row[],
  { page, page_size }: { page: string; page_size: string },
  show: (row: Row) => Shown,
) => ({
  succeed: 1,
  data: pageOf(rows, page, page_size).map(show),
  filter: { count: rows.length },
})

/**
 * Guests get the refusal together with a count of 0, so that the answer still has the filter that
 * list returns.
 */
const listFor =
  <Fields, Body>(answer: (fields: Fields, member: Member, caller: Caller) => Body) =>
  (fields: Fields, caller: Caller) => {
    const member = memberOf(caller)
    return member ? answer(fields, member, caller) : { ...refuseGuest(caller), filter: { count: 0 } }
  }

/**
 * Comment ids come from one counter across all posts, so the id alone is enough to find the post.
 * The caller's isAllowed decides who may delete: the comment's author or the owner of the post.
 */
const removeComment = (id: string, isAllowed: (post: Post, comment: Comment) => boolean, { language }: Caller) => {
  const post = posts.find(({ comments }) => comments.some(comment => comment.id === Number(id)))
  const comment = post?.comments.find(comment => comment.id === Number(id))
  if (!post || !comment || !isAllowed(post, comment))
    return refuse(
      sayIn(language)(['This comment is no longer there.', '该评论已不存在。', 'Diesen Kommentar gibt es nicht mehr.']),
    )
  // Assigns a new array, so a list of comments that was read earlier stays as it was.
  post.comments = post.comments.filter(other => other !== comment)
  return { succeed: 1, data: { comment_id: id } }
}

/**
 * Ids in this list are shifted by 100,000: post 9000 becomes 109000, while community_id keeps
 * 9000. ARTICLE_DEL expects the shifted id, so both places must use the same offset.
 */
const ownPost = (post: Post, member: Member, say: Say): OwnPost => ({
  id: post.id + 100_000,
  community_id: post.id,
  user_avatar: personOf(member.id).avatar,
  nick_name: personOf(member.id).name,
  add_date: timeText(new Date(post.at), 'YYYY-MM-DD HH:mm'),
  status: awaitsReview(post) ? '0' : '1',
  title: post.title ? say(post.title) : '',
  article_content: say(post.text),
  video_list: post.videos,
  cover_images: post.pictures.map(img => ({ img })),
  content_travel: post.course && {
    travel_title: say(post.course.name),
    travel_img: coverOf(post.course),
    scroe: post.course.score ? post.course.score.toFixed(1) : '',
    share_price: '',
  },
  comment_count: String(post.comments.length),
  like_count: String(post.likes.size + post.moreLikes),
  is_like: post.likes.has(member.id) ? 1 : 0,
})

export const own: Answers<OwnCommands> = {
  MY_LIKE: listFor((asked, member, { language }) => {
    // Posts that the member didn't like get the time 0, and the filter then drops them. A real
    // like always has a time above 0.
    const liked = newestFirst(posts.flatMap(post => ({ post, at: post.likes.get(member.id) ?? 0 }))).filter(
      ({ at }) => at,
    )
    return list(liked, asked, ({ post, at }) => ({ ...ownAction(post, member, sayIn(language)), time: seconds(at) }))
  }),
  MY_COMMENT: listFor((asked, member, { language }) => {
    const say = sayIn(language)
    // Includes the member's comments on their own posts, unlike COMMENT_ON_MY.
    const written = commentsWhere((_, { author }) => author === member.id)
    return list(written, asked, ({ post, comment, at }) => ({
      ...ownAction(post, member, say),
      comment_id: comment.id,
      comment_content: say(comment.text),
      comment_time: seconds(at),
    }))
  }),
  COMMENT_ON_MY: listFor((asked, member, { language }) => {
    const say = sayIn(language)
    // Leaves out the member's replies to their own posts, since those aren't reactions from
    // others.
    const got = commentsWhere((post, { author }) => post.author === member.id && author !== member.id)
    return list(got, asked, ({ post, comment, at }) => ({
      ...receivedAction(post, comment.author, say),
      user_id: comment.author,
      comment_id: comment.id,
      comment_content: say(comment.text),
      comment_time: seconds(at),
    }))
  }),
  LIKE_ON_MY: listFor((asked, member, { language }) => {
    // Makes one row per like, so a post with three likes from others appears three times. Likes
    // that are counted only in moreLikes have no person or time and can't be listed.
    const likes = newestFirst(
      posts
        .filter(({ author }) => author === member.id)
        .flatMap(post => [...post.likes].map(([by, at]) => ({ post, by, at })))
        .filter(({ by }) => by !== member.id),
    )
    return list(likes, asked, ({ post, by, at }) => ({
      ...receivedAction(post, by, sayIn(language)),
      like_time: seconds(at),
    }))
  }),
  MY_QUESTION: listFor((asked, member, { language }) =>
    list(
      posts.filter(({ kind, author }) => kind === '6' && author === member.id),
      asked,
      ({ id, text, comments }) => ({
        community_id: id,
        content: sayIn(language)(text),
        answer_count: comments.length,
      }),
    ),
  ),
  DEL_COMMUNITY_COMMENT: forMembers(({ comment_id }, member, caller) =>
    removeComment(comment_id, (_, { author }) => author === member.id, caller),
  ),
  DELETE_COMMENT_ON_ME: forMembers(({ comment_id, user_id }, member, caller) =>
    removeComment(comment_id, (post, { author }) => post.author === member.id && String(author) === user_id, caller),
  ),
  ARTICLETRAVELS_WORK_PERSONAL_LIST: forMembers(({ page, page_size }, member, { language }) => ({
    succeed: 1,
    data: pageOf(
      posts.filter(({ author }) => author === member.id),
      page,
      page_size,
    ).map(post => ownPost(post, member, sayIn(language))),
  })),
  ARTICLE_DEL: forMembers(({ travel_notes_id }, member, { language }) => {
    // Undoes the offset of ownPost: "109000" finds post 9000, but only if the member wrote it.
    const index = posts.findIndex(({ id, author }) => id + 100_000 === Number(travel_notes_id) && author === member.id)
    if (index < 0)
      return refuse(
        sayIn(language)(['This post is no longer there.', '该内容已不存在。', 'Diesen Beitrag gibt es nicht mehr.']),
      )
    // Removes it in place, because the other modules hold this same array.
    posts.splice(index, 1)
    return { succeed: 1, data: [] }
  }),
}
