import { pictureAddress } from '../../pictures/address'
import { seededRandom } from '../../random.mjs'
import { searchText } from '../../search-text'
import type { Words } from '../../words'
import { writers } from '../people'
import { posts, postsFor, reviewTime, type Post } from '../posts/posts'
import * as samples from './sample-groups'

export interface Group {
  id: number
  name: Words
  introduction: Words
  type: string
  logo: string
  owner: number
  members: Set<number>
  /** Members who don't exist in the sandbox. */
  moreMembers: number
  /** Hidden until then. */
  reviewedAt: number
}

export const groupTypes = samples.types.map((name, index) => ({ id: String(index + 1), name }))

export const groups: Group[] = []
export const openGroups = () => groups.filter(({ reviewedAt }) => reviewedAt <= Date.now())
export const groupOf = (id: number | string) => openGroups().find(group => group.id === Number(id))
export const textIn = ({ name, introduction }: Group) => searchText([name, introduction])

const lastSamplePost = 9000
/** The sample posts are public, but each also belongs to a group. */
const isFrom = (group: Group, post: Post, index: number) =>
  post.group ? post.group === String(group.id) : post.id <= lastSamplePost && post.id % samples.groups.length === index

export const postsIn = (group: Group, reader?: number) =>
  postsFor(reader).filter(post => isFrom(group, post, group.id - 1))

const sampleMember = 1
/** The sample member leads one of the groups. */
const ownerOf = (index: number) =>
  index === 1
    ? sampleMember
    : (posts.find(({ id, author }) => id % samples.groups.length === index && author > 3)?.author ?? 101)

export const startGroups = () => {
  const made = samples.groups.map(([type, picture, name, introduction], index): Group => {
    const { chance, pick } = seededRandom(`group ${index}`)
    const owner = ownerOf(index)
    return {
      id: index + 1,
      name,
      introduction,
      type: groupTypes[type]!.id,
      logo: pictureAddress(picture),
      owner,
      members: new Set([owner, ...writers.filter(writer => (writer === sampleMember ? index === 2 : chance(0.3)))]),
      moreMembers: pick([0, 12, 90, 305, 840, 1279]),
      reviewedAt: 0,
    }
  })
  groups.splice(0, Infinity, ...made)
}

/** The new group is hidden until it has been reviewed. */
export const createGroup = (group: Pick<Group, 'name' | 'introduction' | 'type' | 'logo' | 'owner'>) => {
  const id = groups.length + 1
  groups.push({ ...group, id, members: new Set([group.owner]), moreMembers: 0, reviewedAt: Date.now() + reviewTime })
}

/** Accepts all new groups at once, for stories that don't wait for the review. */
export const acceptGroups = () => groups.forEach(group => (group.reviewedAt = Math.min(group.reviewedAt, Date.now())))
