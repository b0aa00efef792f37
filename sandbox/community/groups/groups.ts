import { pictureAddress } from '../../pictures/address'
import { dice } from '../../pictures/pen.mjs'
import { searchText } from '../../search-text'
import type { Words } from '../../words'
import { writers } from '../people'
import { posts, postsFor, reviewTime, type Post } from '../posts/posts'
import * as said from './said'

export interface Group {
  id: number
  name: Words
  introduction: Words
  type: string
  logo: string
  owner: number
  members: Set<number>
  /** How many there are whom nobody knows. */
  moreMembers: number
  /** Until then nobody sees it. */
  reviewedAt: number
}

export const groupTypes = said.types.map((name, place) => ({ id: String(place + 1), name }))

export const groups: Group[] = []
export const openGroups = () => groups.filter(({ reviewedAt }) => reviewedAt <= Date.now())
export const groupOf = (id: number | string) => openGroups().find(group => group.id === Number(id))
export const textIn = ({ name, introduction }: Group) => searchText([name, introduction])

const lastAtStart = 9000
/** What was written before today belongs to everybody, and to a group besides. */
const isFrom = (group: Group, post: Post, place: number) =>
  post.group ? post.group === String(group.id) : post.id <= lastAtStart && post.id % said.groups.length === place

export const postsIn = (group: Group, reader?: number) =>
  postsFor(reader).filter(post => isFrom(group, post, group.id - 1))

const sampleMember = 1
/** The first of them is led by whoever can sign in first. */
const ownerOf = (place: number) =>
  place === 1
    ? sampleMember
    : (posts.find(({ id, author }) => id % said.groups.length === place && author > 3)?.author ?? 101)

export const startGroups = () => {
  const made = said.groups.map(([type, picture, name, introduction], place): Group => {
    const { chance, pick } = dice(`group ${place}`)
    const owner = ownerOf(place)
    return {
      id: place + 1,
      name,
      introduction,
      type: groupTypes[type]!.id,
      logo: pictureAddress(picture),
      owner,
      members: new Set([owner, ...writers.filter(writer => (writer === sampleMember ? place === 2 : chance(0.3)))]),
      moreMembers: pick([0, 12, 90, 305, 840, 1279]),
      reviewedAt: 0,
    }
  })
  groups.splice(0, Infinity, ...made)
}

/** Somebody founds a group. It waits for its review. */
export const found = (group: Pick<Group, 'name' | 'introduction' | 'type' | 'logo' | 'owner'>) => {
  const id = groups.length + 1
  groups.push({ ...group, id, members: new Set([group.owner]), moreMembers: 0, reviewedAt: Date.now() + reviewTime })
}

/** For stories that do not wait: all groups that somebody has founded are accepted. */
export const acceptGroups = () => groups.forEach(group => (group.reviewedAt = Math.min(group.reviewedAt, Date.now())))
