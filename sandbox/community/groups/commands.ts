/*
 * Answers the requests about groups: lists, search, details, posts, joining, leaving and founding.
 * Each group passes through `record`, which picks the caller's language and says whether the
 * caller belongs to it. Requests that need a member are wrapped in `forMembers`, directly or
 * through `inGroup`, and so refuse guests before anything is looked up. Lists and lookups see open
 * groups only, so a new group shows up nowhere until its review is over.
 */
import type { Group as Sent, GroupCommands } from '@/community/groups/service'
import { forMembers, refuse, type Answers, type Caller } from '../../commands'
import { inVaryingFormat } from '../../varying-format'
import { badge } from '../../member/samples'
import type { Member } from '../../members'
import { matcher } from '../../search-text'
import { sayIn, type Words } from '../../words'
import { personOf } from '../people'
import { feedPage, readerOf } from '../posts/commands'
import { createGroup, groupOf, groups, groupTypes, openGroups, postsIn, textIn, type Group } from './groups'

/**
 * Also the answer for a group that is still under review, because `groupOf` doesn't find it.
 */
const notFound: Words = ['This group is no longer there.', '该圈子已不存在。', 'Diese Gruppe gibt es nicht mehr.']
const incomplete: Words = ['Please fill in everything.', '请填写完整信息。', 'Bitte füllen Sie alles aus.']
const taken: Words = [
  'There is a group of this name already.',
  '已有同名的圈子。',
  'Es gibt schon eine Gruppe mit diesem Namen.',
]
const stays: Words = [
  'You lead this group, so you cannot leave it.',
  '您是圈主，不能退出该圈子。',
  'Sie leiten diese Gruppe und können sie nicht verlassen.',
]

/**
 * Sorted by `from`, the number of posts a level needs. The first must stay at 0, so that a member
 * without posts has a level too.
 */
const levels: { from: number; name: Words; icon: string }[] = [
  { from: 0, name: ['First Light', '初光', 'Erstes Licht'], icon: badge('#8ba3b5') },
  { from: 1, name: ['Morning Star', '晨星', 'Morgenstern'], icon: badge('#e39a2b') },
  { from: 5, name: ['Sunrise', '日出', 'Sonnenaufgang'], icon: badge('#d9573b') },
]

const say = ({ language }: Caller, words: Words) => sayIn(language)(words)

/**
 * The count adds the members that exist here to those that are only a number: 5 and 90 give 95. A
 * guest is looked up as member 0.
 */
const record = (group: Group, caller: Caller): Sent => ({
  circles_id: group.id,
  circles_name: say(caller, group.name),
  logo: group.logo,
  ...inVaryingFormat(group.id, {
    introduction: say(caller, group.introduction),
    member_count: group.members.size + group.moreMembers,
  }),
  is_join: group.members.has(readerOf(caller).member?.id ?? 0),
})
const answer = (some: Group[], caller: Caller) => ({ succeed: 1, data: some.map(group => record(group, caller)) })

/**
 * Counts only the member's own posts in this group. The last level within reach wins: 0 posts give
 * "First Light", 1 to 4 "Morning Star", 5 or more "Sunrise".
 */
const levelIn = (group: Group, { id }: Member) => {
  const written = postsIn(group, id).filter(({ author }) => author === id).length
  return levels.findLast(({ from }) => written >= from)!
}
/**
 * For guests the avatar and the level are empty strings, so the fields are there for everyone.
 */
const forVisitor = (group: Group, member: Member | undefined, caller: Caller) => {
  const level = member && levelIn(group, member)
  return {
    circles_owner_avatar: personOf(group.owner).avatar,
    user_avatar: member?.user.avatar ?? '',
    member_level_icon: level?.icon ?? '',
    member_level_name: level ? say(caller, level.name) : '',
  }
}

/**
 * Wraps an action on one group. The action returns the words of a refusal, or undefined when it
 * succeeded. Joining uses `void` for this reason: `add` returns the set, which would count as a
 * refusal.
 */
const inGroup = (act: (group: Group, member: Member) => Words | undefined) =>
  forMembers(({ circles_id }: { circles_id: string }, member, caller) => {
    const group = groupOf(circles_id)
    const fault = group ? act(group, member) : notFound
    return fault ? refuse(say(caller, fault)) : { succeed: 1, data: [] }
  })

/**
 * The first twelve open groups in their stored order, so the samples come before groups founded
 * later.
 */
const featured = 12

export const communityGroups: Answers<GroupCommands> = {
  PROMOTED_CIRCLES_LIST: (_, caller) => answer(openGroups().slice(0, featured), caller),
  FOLLOW_CIRCLES_LIST: forMembers((_, { id }, caller) => {
    // Split below into groups that the member leads and those merely joined, so that no group
    // appears in both.
    const mine = openGroups().filter(({ members }) => members.has(id))
    return {
      succeed: 1,
      data: {
        manage: answer(
          mine.filter(({ owner }) => owner === id),
          caller,
        ).data,
        follow: answer(
          mine.filter(({ owner }) => owner !== id),
          caller,
        ).data,
      },
    }
  }),
  CIRCLES_TYPE_LIST: (_, caller) => ({
    succeed: 1,
    data: groupTypes.map(({ id, name }) => ({ id, name: say(caller, name) })),
  }),
  // Types are compared as strings, the form in which both the request and the group hold them.
  CIRCLES_LIST: ({ circles_type }, caller) =>
    answer(
      openGroups().filter(({ type }) => type === circles_type),
      caller,
    ),
  CIRCLES_SEARCH: ({ keyword }, caller) =>
    answer(
      openGroups().filter(group => matcher(keyword)(textIn(group))),
      caller,
    ),
  CIRCLES_DETAIL: ({ circles_id }, caller) => {
    const group = groupOf(circles_id)
    if (!group) return refuse(say(caller, notFound))
    return { succeed: 1, data: { ...record(group, caller), ...forVisitor(group, readerOf(caller).member, caller) } }
  },
  CIRCLES_CONTENT_LIST: ({ circles_id, page, page_size }, caller) => {
    const [group, reader] = [groupOf(circles_id), readerOf(caller)]
    // A refusal carries a count as well, like the answer with posts.
    if (!group) return { ...refuse(say(caller, notFound)), filter: { count: 0 } }
    const written = postsIn(group, reader.member?.id)
    const sent = feedPage(written, page, page_size, reader)
    // The entries to be sent are matched to their authors by id. The set is made from all posts of
    // the group, so it holds for any page, and `Number` brings the sent id to the type of the
    // stored one.
    const own = new Set(written.filter(({ author }) => author === group.owner).map(({ id }) => id))
    return { ...sent, data: sent.data.map(entry => ({ ...entry, is_owner: own.has(Number(entry.community_id)) })) }
  },
  JOIN_CIRCLES: inGroup(({ members }, { id }) => void members.add(id)),
  QUIT_CIRCLES: inGroup(({ members, owner }, { id }) => {
    // A group keeps its leader. For a member who isn't in the group, the deletion below does
    // nothing and still succeeds.
    if (owner === id) return stays
    members.delete(id)
  }),
  ADD_CIRCLES: forMembers((fields, { id }, caller) => {
    const { circles_name: name, introduction, logo, circles_type: type, owner_name, owner_phone, area_id } = fields
    // Text that consists of spaces counts as missing. The owner's name, phone and area are
    // required but not stored with the group.
    if (![name, introduction, logo, owner_name, owner_phone, area_id].every(text => text?.trim()))
      return refuse(say(caller, incomplete))
    if (!groupTypes.some(known => known.id === type)) return refuse(say(caller, incomplete))
    // Searches all groups, including those under review, and compares with the full name in each
    // language. Both "Powder before noon" and "上午滑粉雪" are taken, but "Powder" is free.
    if (groups.some(group => group.name.includes(name.trim()))) return refuse(say(caller, taken))
    // The member writes in one language, so the same text fills the English and the Chinese place.
    createGroup({ name: [name, name], introduction: [introduction, introduction], logo, type, owner: id })
    return { succeed: 1, data: [] }
  }),
}
