/*
 * Derives a course's key figures from its id, its country and its town's land. The designer and
 * the year come from plain arithmetic on the id, so the introduction can name the same ones;
 * layout, length and ratings are drawn from a generator seeded with the id.
 */
import type { CourseDetail } from '@/golf/course'
import { seededRandom } from '../random.mjs'
import type { Land } from '../places'
import type { Say, Words } from '../words'
import type { Course } from './courses'

const styles: Record<Land, Words> = {
  sea: ['Seaside', '海滨球场', 'Küstenplatz', 'シーサイド', '해안 코스'],
  forest: ['Parkland', '林间球场', 'Parkland', '林間コース', '숲속 코스'],
  desert: ['Desert', '沙漠球场', 'Wüstenplatz', 'デザートコース', '사막 코스'],
  mountain: ['Mountain', '山地球场', 'Bergplatz', '山岳コース', '산악 코스'],
}

/** Invented, like the clubs. */
const designers: Words[] = [
  ['Harlan Voss', '哈兰·沃斯'],
  ['Aiko Minazuki', '水无月爱子'],
  ['Duncan Ferrie', '邓肯·费里'],
  ['Lucía Montalbes', '露西亚·蒙塔尔贝斯'],
  ['Wen Zhiyuan', '温致远'],
  ['Pieter van Loenen', '彼得·范洛嫩'],
  ['Grace Oyelowa', '格蕾丝·奥耶洛瓦'],
  ['Park Do-eun', '朴道恩'],
]

const layouts = [
  { holes: 18, par: 72 },
  { holes: 18, par: 71 },
  { holes: 18, par: 72 },
  { holes: 27, par: 108 },
  { holes: 36, par: 144 },
  { holes: 9, par: 36 },
]

type Facts = Pick<
  CourseDetail,
  'holes' | 'par' | 'distance' | 'rating' | 'slope' | 'course_style' | 'designer' | 'build_time'
>

export const designerOf = ({ id }: Course) => designers[id % designers.length]!

const countriesWithOldCourses = ['GB', 'IE', 'US', 'FR']
/**
 * Id 6 gives 222 % 130 = 92, so 1976 in the listed countries, and 222 % 38 = 32, so 2018
 * elsewhere.
 */
export const buildYear = ({ id, country }: Course) =>
  countriesWithOldCourses.includes(country.code) ? 1884 + ((id * 37) % 130) : 1986 + ((id * 37) % 38)

export const factsOf = (course: Course, say: Say): Facts => {
  const { pick, between, whole, chance } = seededRandom(`facts ${course.id}`)
  const { holes, par } = pick(layouts)
  // One draw decides for rating and slope together, so a course has both or neither.
  const rated = !chance(0.15)
  // The length follows from par: par 72 with a factor of 95 gives "6,840 yds".
  return {
    holes,
    par,
    distance: `${(par * whole(92, 101)).toLocaleString('en')} yds`,
    rating: rated ? between(69, 76).toFixed(1) : '',
    slope: rated ? String(whole(113, 148)) : '',
    course_style: say(styles[course.town.land]),
    designer: say(designerOf(course)),
    build_time: String(buildYear(course)),
  }
}
