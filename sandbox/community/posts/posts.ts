import type { PostKind } from '@/community/posts/service'
import type { Video } from '@/reviews/service'
import { courses, type Course } from '../../golf/courses'
import { flyover } from '../../golf/flyover'
import { courseViews } from '../../golf/pictures'
import { pictureAddress } from '../../pictures/address'
import { seededRandom, type Random } from '../../random.mjs'
import type { Words } from '../../words'
import { fill, join } from '../fill'
import { writers } from '../people'
import * as samples from './sample-texts'

/** A comment on a post, or an answer to a question. */
export interface Comment {
  id: number
  author: number
  text: Words
  /** Milliseconds. */
  at: number
}

export interface Post {
  id: number
  kind: PostKind
  author: number
  /** Milliseconds. */
  at: number
  /** Only its author sees it until then. */
  reviewedAt: number
  title?: Words
  text: Words
  /** Language code of the text. Without one, the text is in the reader's language. */
  language?: string
  pictures: string[]
  videos: Video[]
  course?: Course
  /** When each member liked it. */
  likes: Map<number, number>
  /** Likes of people who don't exist in the sandbox. */
  moreLikes: number
  comments: Comment[]
  /** The comment that was chosen as the best answer. */
  best?: number
  /** The group that it was posted in. */
  group?: string
}

const [minute, day] = [60_000, 86_400_000]
const postCount = 500
/** The duration of a review. */
export const reviewTime = minute / 2

/** Newest first. */
export const posts: Post[] = []
let lastComment = 0

export const postOf = (id: number | string) => posts.find(post => post.id === Number(id))

const kinds: PostKind[] = ['3', '3', '2', '6', '5', '1', '3', '4', '2', '6', '3']

/** The newest is minutes old, and the oldest some years. */
const ageOf = (index: number) => minute * 4 * (index + 1) + (index / postCount) ** 3 * 1100 * day

const picturesOf = ({ town, id }: Course, { whole, pick }: Random, kind: PostKind) =>
  Array.from({ length: kind === '4' ? 3 : pick([0, 1, 1, 2, 3, 3, 4, 5, 6, 9, 12]) }, (_, index) => {
    const seed = id + index * 7 + whole(1, 400)
    return pictureAddress(
      index % 4 === 2 ? `food-${seed}` : index % 5 === 4 ? `town-${seed}` : `golf-${town.land}-${seed}`,
    )
  })

export const addComment = (post: Post, author: number, text: Words, at = Date.now()) => {
  const comment = { id: ++lastComment, author, text, at }
  post.comments.push(comment)
  return comment
}

const wordsOf = (kind: PostKind, index: number, { pick, whole }: Random) => {
  if (kind === '5') return { text: samples.videos[index % samples.videos.length]! }
  if (kind === '6') {
    const { asked, answers } = pick(samples.questions)
    return { text: asked, answers }
  }
  const first = whole(0, samples.sentences.length - 1)
  const told = [0, 3, 7]
    .slice(0, whole(1, 3))
    .map(step => samples.sentences[(first + step) % samples.sentences.length]!)
  return { title: kind === '2' ? undefined : pick(samples.titles), text: join(told) }
}

const makePost = (index: number, now: number): Post => {
  const chance = seededRandom(`post ${index}`)
  const { pick, whole } = chance
  const kind = kinds[index % kinds.length]!
  const course = courses[(index * 37) % courses.length]!
  const names = { course: course.name, town: course.town.name }
  const { title, text, answers = samples.comments } = wordsOf(kind, index, chance)
  const at = now - ageOf(index)
  const post: Post = {
    id: 9000 - index,
    kind,
    author: writers[(index * 5 + whole(0, 3)) % writers.length]!,
    at,
    reviewedAt: at,
    title: title && fill(title, names),
    text: fill(text, names),
    language: kind === '2' && chance.chance(0.7) ? pick(['1', '4', '7']) : undefined,
    pictures: kind === '5' || (kind === '6' && index % 3) ? [] : picturesOf(course, chance, kind),
    videos:
      kind === '5' || (kind === '2' && index % 4 === 0)
        ? [{ url: flyover, snapshot_url: courseViews(course)[0] ?? pictureAddress('golf-sea-14') }]
        : [],
    course: kind !== '6' && index % 3 === 0 ? course : undefined,
    likes: new Map(
      writers
        .filter(() => chance.chance(0.2))
        .map(writer => [writer, at + (Math.min(now - at, 2 * day) * whole(1, 100)) / 100]),
    ),
    // The likes come in over a day.
    moreLikes: Math.round(pick([0, 0, 2, 17, 41, 120, 1200]) * Math.min(1, (now - at) / day)),
    comments: [],
  }
  const replies = Math.min(pick([0, 1, 2, 3, 6, 14]), kind === '6' ? answers.length : 20)
  for (let reply = 0; reply < replies; reply++)
    addComment(
      post,
      pick(writers),
      fill(answers[reply % answers.length]!, names),
      Math.min(now, at + (reply + 1) * 40 * minute),
    )
  if (kind === '6' && index % 2) post.best = post.comments[0]?.id
  return post
}

/** Replaces all posts with the samples. */
export const startPosts = () => {
  lastComment = 0
  const now = Date.now()
  posts.splice(0, Infinity, ...Array.from({ length: postCount }, (_, index) => makePost(index, now)))
}

/** Adds a post that awaits its review. */
export const publish = (post: Pick<Post, 'kind' | 'author'> & Partial<Post> & { content: string }) => {
  const at = Date.now()
  const made: Post = {
    id: Math.max(9000, ...posts.map(({ id }) => id)) + 1,
    at,
    reviewedAt: at + reviewTime,
    text: [post.content, post.content],
    pictures: [],
    videos: [],
    likes: new Map(),
    moreLikes: 0,
    comments: [],
    ...post,
  }
  posts.unshift(made)
  return made
}

/** Approves all new posts at once, for stories that don't wait for the review. */
export const endReviews = () => posts.forEach(post => (post.reviewedAt = Math.min(post.reviewedAt, Date.now())))

export const awaitsReview = ({ reviewedAt }: Post) => reviewedAt > Date.now()
/** The reviewed posts, and the reader's own. */
export const postsFor = (reader?: number) => posts.filter(post => !awaitsReview(post) || post.author === reader)
