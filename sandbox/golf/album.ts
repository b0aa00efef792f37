/*
 * Builds the picture pages of a golf course: official pictures, holes and photos by players.
 * Everything is derived from the course, through its views, hole plans and reviews, and the texts
 * are put into the customer's language by say. The single flyover video serves every course with
 * hasVideo, both in the official pictures and on its first holes. Player photos come from the
 * first 180 reviews, and each picture carries the text of its review.
 */
import type { Hole, OfficialPictures, PlayerPhoto } from '@/golf/service'
import { pictureAddress } from '../pictures/address'
import { reviewsOf } from '../reviews/generated'
import type { Say, Words } from '../words'
import type { Course } from './courses'
import { flyover } from './flyover'
import { clubhouseViews, courseViews, coverOf, holePlans, foodViews } from './pictures'

/**
 * The texts are in English, Chinese, German, Japanese and Korean, in the same order as in
 * holeName. With satisfies, each entry is checked as Words while the three keys stay known to the
 * compiler.
 */
const labels = {
  course: ['Course', '球场风光', 'Platz', 'コース', '코스'],
  clubhouse: ['Clubhouse', '会所', 'Clubhaus', 'クラブハウス', '클럽하우스'],
  food: ['Food and drink', '餐饮', 'Essen und Trinken', '食事', '식음료'],
} satisfies Record<string, Words>

const videoOf = (course: Course) => (course.hasVideo ? [{ image_url: coverOf(course), video_url: flyover }] : [])

/** Only courses with many pictures group them under labels. */
export const officialPictures = (course: Course, say: Say): OfficialPictures => {
  const views = courseViews(course)
  // Empty groups are removed before the labels are numbered. A course with views and food but no
  // clubhouse pictures gets label_id 1 for the course and 2 for the food, without a gap.
  const groups = [
    { name: labels.course, pictures: views },
    { name: labels.clubhouse, pictures: clubhouseViews(course).map(pictureAddress) },
    { name: labels.food, pictures: foodViews(course).map(pictureAddress) },
  ].filter(({ pictures }) => pictures.length)
  // At most one of labels and image_list has entries. With fewer than two groups the views go into
  // image_list, each wrapped in an object; otherwise the labels hold plain addresses and
  // image_list stays empty.
  return {
    video_list: videoOf(course),
    labels:
      groups.length < 2
        ? []
        : groups.map(({ name, pictures }, position) => ({
            label_id: position + 1,
            label_name: say(name),
            nums: pictures.length,
            image_list: pictures,
          })),
    image_list: groups.length < 2 ? views.map(images_url => ({ images_url })) : [],
  }
}

/**
 * Each text has one "~", the place of the number, because replace with a string changes only the
 * first one.
 */
const holeName: Words = ['Hole ~', '第 ~ 洞', 'Bahn ~', '~番ホール', '~번 홀']

export const holesOf = (course: Course, say: Say): Hole[] =>
  holePlans(course).map((plan, position) => {
    // Only the first three holes get the video, with their plan as its thumbnail. The others send
    // empty texts instead of leaving the fields out.
    const hasVideo = course.hasVideo && position < 3
    // Leaves 18 ids for each course: course 1 has 18 to 35, and course 2 starts at 36. More than
    // 18 plans would run into the ids of the next course.
    const id = course.id * 18 + position
    // Holes 4, 8, 12 and so on have no real picture, so the empty list occurs too. The id is part
    // of the picture's name: the first hole of course 1 by the sea would use "golf-sea-18".
    return {
      id,
      name: say(holeName).replace('~', String(position + 1)),
      ball_path_thumbnail: hasVideo ? plan : '',
      ball_path_video: hasVideo ? flyover : '',
      design_image_list: [plan],
      real_image_list: position % 4 === 3 ? [] : [pictureAddress(`golf-${course.town.land}-${id}`)],
    }
  })

/** Pictures from reviews. */
export const playerPhotos = (course: Course): PlayerPhoto[] =>
  reviewsOf(course)
    .slice(0, 180)
    .flatMap(({ pictures, text }) => pictures.map(img => ({ img, content: text })))
