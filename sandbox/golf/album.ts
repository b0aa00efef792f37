import type { Hole, OfficialPictures, PlayerPhoto } from '@/golf/service'
import { pictureAddress } from '../pictures/address'
import { reviewsOf } from '../reviews/generated'
import type { Say, Words } from '../words'
import type { Course } from './courses'
import { flyover } from './flyover'
import { clubhouseViews, courseViews, coverOf, holePlans, tableViews } from './pictures'

const labels = {
  course: ['Course', '球场风光', 'Platz', 'コース', '코스'],
  clubhouse: ['Clubhouse', '会所', 'Clubhaus', 'クラブハウス', '클럽하우스'],
  table: ['Food and drink', '餐饮', 'Essen und Trinken', '食事', '식음료'],
} satisfies Record<string, Words>

const film = (course: Course) => (course.filmed ? [{ image_url: coverOf(course), video_url: flyover }] : [])

/** Courses with few pictures have not sorted them. */
export const officialPictures = (course: Course, say: Say): OfficialPictures => {
  const views = courseViews(course)
  const sorted = [
    { name: labels.course, pictures: views },
    { name: labels.clubhouse, pictures: clubhouseViews(course).map(pictureAddress) },
    { name: labels.table, pictures: tableViews(course).map(pictureAddress) },
  ].filter(({ pictures }) => pictures.length)
  return {
    video_list: film(course),
    labels:
      sorted.length < 2
        ? []
        : sorted.map(({ name, pictures }, position) => ({
            label_id: position + 1,
            label_name: say(name),
            nums: pictures.length,
            image_list: pictures,
          })),
    image_list: sorted.length < 2 ? views.map(images_url => ({ images_url })) : [],
  }
}

const holeName: Words = ['Hole ~', '第 ~ 洞', 'Bahn ~', '~番ホール', '~번 홀']

export const holesOf = (course: Course, say: Say): Hole[] =>
  holePlans(course).map((plan, position) => {
    const filmed = course.filmed && position < 3
    const id = course.id * 18 + position
    return {
      id,
      name: say(holeName).replace('~', String(position + 1)),
      ball_path_thumbnail: filmed ? plan : '',
      ball_path_video: filmed ? flyover : '',
      design_image_list: [plan],
      real_image_list: position % 4 === 3 ? [] : [pictureAddress(`golf-${course.town.land}-${id}`)],
    }
  })

/** The pictures that players added to their reviews. */
export const playerPhotos = (course: Course): PlayerPhoto[] =>
  reviewsOf(course)
    .slice(0, 180)
    .flatMap(({ pictures, text }) => pictures.map(img => ({ img, content: text })))
