import type { CourseReview } from '@/reviews/service'
import type { Course } from '../golf/courses'
import { pictureAddress } from '../pictures/address'
import { dice } from '../pictures/pen.mjs'
import { opinions } from './opinions'

/** More of those whose languages are read more. */
const languages = ['1', '1', '1', '1', '4', '4', '4', '2', '5', '7']

const reviewAt = ({ id, score }: Course, position: number) => {
  const { pick, whole, chance } = dice(`review ${id} ${position}`)
  const language = pick(languages)
  const { names, texts } = opinions[language]!
  /** Courses that are liked less have fewer to praise them. */
  const praised = chance((score - 3) / 2)
  const { score: points, text } =
    pick(texts.filter(opinion => opinion.score > 3 === praised || chance(0.3))) ?? texts[0]!
  const review: CourseReview = {
    avatar: chance(0.2) ? '' : pictureAddress(`portrait-${whole(1, 60)}`),
    nick_name: pick(names),
    general_eval_point: points,
    eval: text,
  }
  return { language, review }
}

/** All of a course, from the newest; language "0" stands for every one. */
export const reviewsOf = (course: Course, language = '0'): CourseReview[] =>
  Array.from({ length: course.reviews }, (_, position) => reviewAt(course, position))
    .filter(({ language: written }) => language === '0' || written === language)
    .map(({ review }) => review)
