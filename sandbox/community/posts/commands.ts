/*
 * Handles reading, searching, liking, commenting and publishing in the community. Reads turn the
 * caller into a reader, select posts through postsFor, and leave the output format to the records
 * module. Writes run through forMembers, check their input and then change the shared posts
 * through addComment, publish or the post itself. A new post is therefore visible to its author at
 * once and to others only after the review.
 */
import type { PostCommands } from '@/community/posts/service'
import { forMembers, refuse, type Answers, type Caller } from '../../commands'
import { customerOf } from '../../customer'
import type { Member } from '../../members'
import { pageOf } from '../../paging'
import { withoutEmoji } from '../../read-request'
import { matcher, searchText } from '../../search-text'
import { videoOf } from '../../uploads/thumbnails'
import { sayIn, type Words } from '../../words'
import { addComment, postOf, postsFor, publish, type Post } from './posts'
import { commentRecord, feedEntry, postRecord, type Reader } from './records'

const notFound: Words = ['This post is no longer there.', '该内容已不存在。', 'Diesen Beitrag gibt es nicht mehr.']
const nothingSaid: Words = ['Please write something first.', '请先输入内容。', 'Bitte schreiben Sie zuerst etwas.']
const notYours: Words = [
  'Only whoever asked can choose the best answer.',
  '只有提问者可以采纳答案。',
  'Nur wer gefragt hat, kann die beste Antwort wählen.',
]
const posted: Words = [
  'Posted. It shows to everybody after a short review.',
  '发布成功，审核通过后所有人可见。',
  'Veröffentlicht. Nach kurzer Prüfung sehen es alle.',
]

/**
 * Adds sayIn to the customer. Without a language it falls back to the caller's, so a post that has
 * no language of its own is read in the reader's.
 */
export const readerOf = (caller: Caller): Reader => ({
  ...customerOf(caller),
  sayIn: (words, language = caller.language) => sayIn(language)(words),
})

const say = ({ language }: Caller, words: Words) => sayIn(language)(words)
/**
 * Searches only what this reader may see. A post under review is found by its author, but is
 * missing for other members and for guests, who have no id.
 */
const visible = (id: string, member?: Member) => postsFor(member?.id).find(post => post.id === Number(id))

/**
 * Keeps each post's search text after its first search. The key is the post object, so entries go
 * away with deleted posts. A change to the text, title or course of a post that was already
 * searched would not be noticed.
 */
const searched = new WeakMap<Post, string>()
const textIn = (post: Post) => {
  if (!searched.has(post))
    searched.set(post, searchText([post.text, ...[post.title, post.course?.name].filter(text => text !== undefined)]))
  return searched.get(post)!
}

/** A page of any list of posts. */
export const feedPage = (found: Post[], page: string, size: string, reader: Reader) => ({
  succeed: 1,
  data: pageOf(found, page, size).map(post => feedEntry(post, reader)),
  filter: { count: found.length },
})

/**
 * Shared by comments and answers. A missing post is reported before an empty text, and text of
 * spaces alone counts as empty. The member wrote in one language, so the same text fills both
 * entries.
 */
const reply = (post: Post | undefined, content: string, member: Member, caller: Caller) => {
  if (!post) return refuse(say(caller, notFound))
  if (!content?.trim()) return refuse(say(caller, nothingSaid))
  addComment(post, member.id, [content, content])
  return { succeed: 1, data: [] }
}

/**
 * Choosing and cancelling differ only in the value that is stored. A post has one best answer, so
 * choosing a second replaces the first. The answer must belong to this very post, and only the
 * author of the post may decide.
 */
const choose = (isBest: boolean) =>
  forMembers(({ question_id, answer_id }: { question_id: string; answer_id: string }, member, caller) => {
    const post = postOf(question_id)
    const answer = post?.comments.find(({ id }) => id === Number(answer_id))
    if (!post || !answer) return refuse(say(caller, notFound))
    if (post.author !== member.id) return refuse(say(caller, notYours))
    post.best = isBest ? answer.id : undefined
    return { succeed: 1, data: [] }
  })

/** The app sends each UTF-8 byte of a text as a character. */
const readBytes = (text = '') => withoutEmoji(Buffer.from(text, 'latin1').toString('utf8'))

export const posts: Answers<PostCommands> = {
  GET_INDEX_FIND: ({ page, page_size, keywords }, caller) => {
    const reader = readerOf(caller)
    // Posts from groups are taken out before the search, so they don't count in the total either.
    const all = postsFor(reader.member?.id).filter(({ group }) => !group)
    const found = keywords ? all.filter(post => matcher(keywords)(textIn(post))) : all
    return feedPage(found, page, page_size, reader)
  },
  COMMUNITY_DETAIL: ({ community_id }, caller) => {
    const reader = readerOf(caller)
    const post = visible(community_id, reader.member)
    return post ? { succeed: 1, data: postRecord(post, reader) } : refuse(say(caller, notFound))
  },
  COMMENT_LIST: ({ community_id, page, page_size }, caller) => {
    const reader = readerOf(caller)
    const post = visible(community_id, reader.member)
    // An unknown post gives an empty page with a count of 0. The mapping below then never runs,
    // which is why it can rely on the post. Sorting works on a copy, as the stored order is the
    // order of arrival. With comments 5, 7 and 9 and 5 as the best, the result is 5, 9, 7.
    const comments = post?.comments ?? []
    // The best answer first, then the newest.
    const sorted = [...comments].sort(
      (one, other) => Number(other.id === post?.best) - Number(one.id === post?.best) || other.id - one.id,
    )
    return {
      succeed: 1,
      data: pageOf(sorted, page, page_size).map(comment => commentRecord(post!, comment, reader)),
      filter: { count: comments.length },
    }
  },
  COMMUNITY_LIKE: forMembers(({ community_id, like_type }, member, caller) => {
    const post = visible(community_id, member)
    if (!post) return refuse(say(caller, notFound))
    // Repeating a request does no harm: a second like only renews the time, and removing a like
    // that isn't there changes nothing.
    if (like_type === '1') post.likes.set(member.id, Date.now())
    else post.likes.delete(member.id)
    return { succeed: 1, data: [] }
  }),
  ADD_COMMUNITY_COMMENT: forMembers(({ community_id, content }, member, caller) =>
    reply(visible(community_id, member), content, member, caller),
  ),
  ANSWER_QUESTION: forMembers(({ question_id, content }, member, caller) =>
    reply(visible(question_id, member), content, member, caller),
  ),
  BEST_ANSWER: choose(true),
  CANCEL_BEST_ANSWER: choose(false),
  ARTICLETRAVELS_WORD_ADD: forMembers(({ upload_img_list, upload_video_list, content, circles_id }, member, caller) => {
    // Decoded before the check, so that a text which is blank after decoding is refused too,
    // unless there are pictures.
    const text = readBytes(content?.travel_content)
    if (!text.trim() && !upload_img_list?.length) return refuse(say(caller, nothingSaid))
    const title = readBytes(content?.title)
    // publish supplies the id, the times and the empty likes and comments. The title is left
    // undefined when it is empty, so that records treat the post as untitled.
    publish({
      kind: upload_video_list ? '5' : '3',
      author: member.id,
      content: text,
      title: title ? [title, title] : undefined,
      pictures: upload_img_list ?? [],
      videos: (upload_video_list ?? []).map(videoOf),
      group: circles_id,
    })
    return { succeed: 1, reason: say(caller, posted), data: [] }
  }),
  ADD_QUESTION: forMembers(({ video_url, content, image_list, circles_id }, member, caller) => {
    // A question needs words, even with pictures. Its text is taken as it comes, without
    // readBytes.
    if (!content?.trim()) return refuse(say(caller, nothingSaid))
    const videos = video_url ? [videoOf(video_url)] : []
    publish({ kind: '6', author: member.id, content, pictures: image_list ?? [], videos, group: circles_id })
    return { succeed: 1, data: [] }
  }),
}
