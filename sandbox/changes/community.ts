/*
 * Gives sample requests for posts, answers, comments and groups, with member 1 as the one who
 * acts. Where a request needs a target, fields first creates it in the sandbox or looks for a
 * fitting group, so calling fields can change the state before the request is sent. Readings turn
 * posts and groups into plain arrays that a test can compare.
 */
import { groups } from '../community/groups/groups'
import { addComment, posts, publish, type Post } from '../community/posts/posts'
import { changeGroups } from '@/community/groups/service'
import { askOwn, changeOwn } from '@/community/own/service'
import { changePosts, toISO88591 } from '@/community/posts/service'
import type { Samples } from './sample'

/** A question by the member. */
const ask = () => publish({ kind: '6', author: 1, content: 'Which ball?' })
/** The identifier of the oldest of twelve answers, which is on the second page of lists. */
const answered = (question: Post, author = 2) =>
  Array.from(
    { length: 12 },
    (_, index) => addComment(question, author, [`Number ${index}`, ''], Date.now() + index).id,
  )[0]!
/**
 * The keys of likes are spread into an array, so a like given later doesn't change a reading taken
 * before. Comments are cut down to their texts, which leaves out their identifiers.
 */
const community = async () =>
  posts.map(({ text, likes, comments, best }) => [text, [...likes.keys()], best, comments.map(({ text }) => text)])
const groupMembers = async () => groups.map(({ name, members }) => [name, [...members]])

export const communityChanges = {
  COMMUNITY_LIKE: {
    open: show => changePosts('COMMUNITY_LIKE', {}, show),
    fields: () => ({ community_id: ask().id, like_type: '1' }),
    held: community,
  },
  BEST_ANSWER: {
    open: show => changePosts('BEST_ANSWER', {}, show),
    // Fields are evaluated from left to right: ask() publishes the question, and posts[0] is then
    // taken to be that question. The two fit together only as long as publish puts new posts
    // first.
    fields: () => ({ question_id: ask().id, answer_id: answered(posts[0]!) }),
    held: community,
  },
  CANCEL_BEST_ANSWER: {
    open: show => changePosts('CANCEL_BEST_ANSWER', {}, show),
    fields: () => {
      const question = ask()
      // Marks the answer as best directly on the post, so that there is a choice to cancel.
      question.best = answered(question)
      return { question_id: question.id, answer_id: question.best }
    },
    held: community,
  },
  ARTICLETRAVELS_WORD_ADD: {
    open: show => changePosts('ARTICLETRAVELS_WORD_ADD', {}, show),
    // 三亚, the emoji and the dash have no place in ISO 8859-1, while é has one, so the sample
    // covers both cases of the conversion.
    fields: () => ({
      content: { title: toISO88591('三亚'), travel_content: toISO88591('Fog 🌫 – é') },
      upload_img_list: ['/fog.png'],
      is_uni: 1,
    }),
    held: community,
    alike: true,
  },
  ADD_QUESTION: {
    open: show => changePosts('ADD_QUESTION', {}, show),
    fields: () => ({ video_url: '', content: 'Which ball? 🏌️', image_list: [] }),
    held: community,
    alike: true,
  },
  ADD_COMMUNITY_COMMENT: {
    open: show => changePosts('ADD_COMMUNITY_COMMENT', {}, show),
    fields: () => ({ community_id: ask().id, content: 'Saved.' }),
    held: community,
    alike: true,
  },
  ANSWER_QUESTION: {
    // posts[0] is read when open is called, while fields publishes the question, so the two
    // identifiers agree only if fields ran first.
    open: show => changePosts('ANSWER_QUESTION', { id: posts[0]!.id }, show),
    fields: () => ({ question_id: ask().id, content: 'The yellow one 🙂.' }),
    held: community,
    alike: true,
  },
  ARTICLE_DEL: {
    open: show => changeOwn('ARTICLE_DEL', {}, show),
    fields: async () => {
      // Publishes a post first, so that the member's own list has an entry to delete.
      ask()
      const { data } = await askOwn('ARTICLETRAVELS_WORK_PERSONAL_LIST', { page: 1, page_size: 10 })
      return { travel_notes_id: data[0]!.id }
    },
    held: community,
  },
  DEL_COMMUNITY_COMMENT: {
    // With the newest of twelve answers on top, the oldest is at index 11, counted from 0.
    open: show => changeOwn('DEL_COMMUNITY_COMMENT', { index: 11 }, show),
    fields: () => ({ comment_id: answered(ask(), 1) }),
    held: community,
  },
  DELETE_COMMENT_ON_ME: {
    open: show => changeOwn('DELETE_COMMENT_ON_ME', { index: 11 }, show),
    fields: () => ({ comment_id: answered(ask()), user_id: 2 }),
    held: community,
  },
  JOIN_CIRCLES: {
    open: show => changeGroups('JOIN_CIRCLES', {}, show),
    fields: () => ({ circles_id: groups.find(({ members }) => !members.has(1))!.id }),
    held: groupMembers,
  },
  QUIT_CIRCLES: {
    open: show => changeGroups('QUIT_CIRCLES', {}, show),
    // Leaves out groups that member 1 owns. If no group fits, find gives undefined and this
    // throws.
    fields: () => ({ circles_id: groups.find(({ owner, members }) => owner !== 1 && members.has(1))!.id }),
    held: groupMembers,
  },
  ADD_CIRCLES: {
    open: show => changeGroups('ADD_CIRCLES', {}, show),
    fields: () => ({
      circles_name: 'Rain players',
      logo: '/rain.png',
      introduction: 'Bring a towel',
      owner_name: 'Lin',
      owner_phone: '13800000001',
      circles_type: '1',
      area_id: '2',
    }),
    held: groupMembers,
    hidden: true,
    once: true,
  },
} satisfies Samples
