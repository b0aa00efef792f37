import { skiAspects } from '@/reviews/service'
import { flyover } from '../golf/flyover'
import type { Course } from '../golf/courses'
import { pictureAddress } from '../pictures/address'
import { dice } from '../pictures/pen.mjs'
import { elsewhere } from './elsewhere'
import { opinions, type Opinion } from './opinions'
import { scoreOf, still, writtenAbout, type Kind, type Said } from './said'

const replies: Record<string, string> = {
  1: '感谢您的宝贵意见，我们会继续改进。',
  4: 'Thank you for telling us. We have passed it on to the people in charge.',
}
const day = 86_400_000

/** A review of a text that somebody could have written. `position` counts from the newest. */
const reviewWith = (
  { score, text }: Opinion,
  language: string,
  seed: string,
  position: number,
  picture: Parameters<typeof pictureAddress>[0],
): Omit<Said, 'author' | 'avatar'> => {
  const { whole, chance } = dice(`more ${seed} ${position}`)
  const near = () => Math.min(5, Math.max(1, score + whole(-1, 1)))
  return {
    language,
    overall: score,
    text,
    at: Date.now() - (position * 4 + whole(1, 4)) * day,
    scores: Object.fromEntries(skiAspects.map(([field]) => [field, near()])),
    films: chance(0.06) ? [{ url: flyover, snapshot_url: still }] : [],
    pictures: dice(`photo ${seed} ${position}`).chance(0.25) ? [pictureAddress(picture)] : [],
    reply: score < 4 || chance(0.1) ? replies[language] : undefined,
  }
}

/** More of those whose languages are read more. */
const languages = ['1', '1', '1', '1', '4', '4', '4', '2', '5', '7']

const courseReview = ({ id, score, town }: Course, position: number): Said => {
  const { pick, whole, chance } = dice(`review ${id} ${position}`)
  const language = pick(languages)
  const { names, texts } = opinions[language]!
  /** Courses that are liked less have fewer to praise them. */
  const praised = chance((score - 3) / 2)
  const opinion = pick(texts.filter(({ score }) => score > 3 === praised || chance(0.3))) ?? texts[0]!
  return {
    avatar: chance(0.2) ? '' : pictureAddress(`portrait-${whole(1, 60)}`),
    author: pick(names),
    ...reviewWith(opinion, language, String(id), position, `golf-${town.land}-${id + 500 + position}`),
  }
}

const fromNewest = (reviews: Said[]) => reviews.sort((one, other) => other.at - one.at)

/** All of a course, from the newest. */
export const reviewsOf = (course: Course) =>
  fromNewest([
    ...writtenAbout('course', course.id),
    ...Array.from({ length: course.reviews }, (_, position) => courseReview(course, position)),
  ])

const pictures = { hotel: 'room', resort: 'ski', route: 'car', membership: 'golf-sea' } as const

/** All of a hotel, a ski resort, a drive or a membership, from the newest. */
export const reviewsElsewhere = (kind: Exclude<Kind, 'course'>, id: number | string): Said[] => {
  const seed = `${kind} ${id}`
  const made = Array.from({ length: dice(seed).whole(8, 40) }, (_, position): Said => {
    const { pick, chance, whole } = dice(`${seed} ${position}`)
    const language = pick(['1', '1', '4', '4', '7'])
    return {
      avatar: chance(0.2) ? '' : pictureAddress(`portrait-${whole(1, 60)}`),
      author: pick(opinions[language]!.names),
      ...reviewWith(pick(elsewhere[kind][language]!), language, seed, position, `${pictures[kind]}-${whole(1, 900)}`),
    }
  })
  return fromNewest([...writtenAbout(kind, id), ...made])
}

/** How a thing is liked on the whole, with one decimal, and by how many. */
export const ratingOf = (kind: Exclude<Kind, 'course'>, id: number | string) => {
  const reviews = reviewsElsewhere(kind, id)
  return { score: Number(scoreOf(reviews).toFixed(1)), count: reviews.length }
}
