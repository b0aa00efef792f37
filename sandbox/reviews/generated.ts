/*
 * Makes up reviews for whatever is being reviewed, and merges them with those that members have
 * sent. Nothing generated is stored: the random numbers are seeded with the kind, the id and the
 * position, so each call gives the same authors, texts and scores again. `reviewWith` fills in
 * what all kinds share, while `courseReview` and `otherReviews` choose the language, author and
 * opinion. The dates are counted back from the current time, so they move along with it.
 */
import { skiAspects } from '@/reviews/service'
import { flyover } from '../golf/flyover'
import type { Course } from '../golf/courses'
import { pictureAddress } from '../pictures/address'
import { seededRandom } from '../random.mjs'
import { otherOpinions } from './other-opinions'
import { opinions, type Opinion } from './opinions'
import { scoreOf, videoCover, reviewsAbout, type Kind, type Review } from './reviews'

/**
 * By language code. Reviews in other languages find no entry here and stay without a reply.
 */
const replies: Record<string, string> = {
  1: '感谢您的宝贵意见，我们会继续改进。',
  4: 'Thank you for telling us. We have passed it on to the people in charge.',
}
const day = 86_400_000

/** `position` counts from the newest review. */
const reviewWith = (
  { score, text }: Opinion,
  language: string,
  seed: string,
  position: number,
  picture: Parameters<typeof pictureAddress>[0],
): Omit<Review, 'author' | 'avatar'> => {
  // A seed of its own keeps these draws apart from the caller's, so a change here doesn't alter
  // authors or opinions.
  const { whole, chance } = seededRandom(`more ${seed} ${position}`)
  // At most one point from the overall score and within 1 to 5, so a 5 gives 4 or 5.
  const near = () => Math.min(5, Math.max(1, score + whole(-1, 1)))
  // Each position has its own four days: position 0 is 1 to 4 days old, position 1 is 5 to 8. This
  // keeps the generated reviews in order.
  return {
    language,
    overall: score,
    text,
    at: Date.now() - (position * 4 + whole(1, 4)) * day,
    scores: Object.fromEntries(skiAspects.map(([field]) => [field, near()])),
    videos: chance(0.06) ? [{ url: flyover, snapshot_url: videoCover }] : [],
    pictures: seededRandom(`photo ${seed} ${position}`).chance(0.25) ? [pictureAddress(picture)] : [],
    reply: score < 4 || chance(0.1) ? replies[language] : undefined,
  }
}

/** Common languages are listed more often. */
const languages = ['1', '1', '1', '1', '4', '4', '4', '2', '5', '7']

const courseReview = ({ id, score, town }: Course, position: number): Review => {
  const { pick, whole, chance } = seededRandom(`review ${id} ${position}`)
  const language = pick(languages)
  const { names, texts } = opinions[language]!
  // Courses with a lower score have fewer good reviews.
  const isGood = chance((score - 3) / 2)
  // Opinions of the other sort still get in with a chance of 0.3 each. If none is left, `pick`
  // gives undefined and the first text is used.
  const opinion = pick(texts.filter(({ score }) => score > 3 === isGood || chance(0.3))) ?? texts[0]!
  return {
    avatar: chance(0.2) ? '' : pictureAddress(`portrait-${whole(1, 60)}`),
    author: pick(names),
    ...reviewWith(opinion, language, String(id), position, `golf-${town.land}-${id + 500 + position}`),
  }
}

/**
 * Sorts in place, so pass it a new list, as both callers do.
 */
const newestFirst = (reviews: Review[]) => reviews.sort((one, other) => other.at - one.at)

/** All reviews of a course, newest first. */
export const reviewsOf = (course: Course) =>
  newestFirst([
    ...reviewsAbout('course', course.id),
    ...Array.from({ length: course.reviews }, (_, position) => courseReview(course, position)),
  ])

const pictures = { hotel: 'room', resort: 'ski', route: 'car', membership: 'golf-sea' } as const

/** All reviews of a hotel, a ski resort, a car route or a membership, newest first. */
export const otherReviews = (kind: Exclude<Kind, 'course'>, id: number | string): Review[] => {
  const seed = `${kind} ${id}`
  const generated = Array.from({ length: seededRandom(seed).whole(8, 40) }, (_, position): Review => {
    const { pick, chance, whole } = seededRandom(`${seed} ${position}`)
    // Only languages that `otherOpinions` has for every kind may be listed here.
    const language = pick(['1', '1', '4', '4', '7'])
    return {
      avatar: chance(0.2) ? '' : pictureAddress(`portrait-${whole(1, 60)}`),
      author: pick(opinions[language]!.names),
      ...reviewWith(
        pick(otherOpinions[kind][language]!),
        language,
        seed,
        position,
        `${pictures[kind]}-${whole(1, 900)}`,
      ),
    }
  })
  return newestFirst([...reviewsAbout(kind, id), ...generated])
}

/** The average score with one decimal, and the number of reviews. */
export const ratingOf = (kind: Exclude<Kind, 'course'>, id: number | string) => {
  // Includes members' reviews, so a new one can change both the score and the count.
  const reviews = otherReviews(kind, id)
  return { score: Number(scoreOf(reviews).toFixed(1)), count: reviews.length }
}
