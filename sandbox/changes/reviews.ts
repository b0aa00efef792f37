/*
 * Gives sample requests that review a course, a hotel, a ski resort or a route. The sender posts
 * the text, and held reads back the texts that the sandbox keeps about the same place.
 */
import { courseOf } from '../golf/courses'
import { hotelOf } from '../hotels/hotels'
import { reviewsAbout, type Kind } from '../reviews/reviews'
import { resortOf } from '../ski/resorts'
import { changeReviews } from '@/reviews/service'
import type { Samples } from './sample'

/**
 * Keeps the texts alone, so identifiers and ratings don't enter the comparison.
 */
const reviewsOf = (kind: Kind, place: number) => reviewsAbout(kind, place).map(({ text }) => text)

export const reviewsChanges = {
  SUBMIT_COURSE_EVAL: {
    open: show => changeReviews('SUBMIT_COURSE_EVAL', {}, show),
    fields: () => ({ course_id: '1', eval: 'Windy 💨', general_eval: 5 }),
    // The first entry of the name is the English one.
    about: () => ({ name: courseOf('1')!.name[0] }),
    held: async () => reviewsOf('course', 1),
    alike: true,
  },
  HOTEL_EVAL: {
    open: show => changeReviews('HOTEL_EVAL', {}, show),
    fields: () => ({ hotel_id: '3', content: 'Quiet 😴', rating_overall: 4 }),
    about: () => ({ name: hotelOf('3')!.name[0] }),
    // This 3 must match hotel_id '3' in fields, or the reading is about another hotel.
    held: async () => reviewsOf('hotel', 3),
    alike: true,
  },
  CREATE_REVIEW: {
    open: show => changeReviews('CREATE_REVIEW', {}, show),
    fields: () => ({ skiing_id: '1', content: 'Good snow 🎿', rating_overall: 4 }),
    about: () => ({ name: resortOf('1')!.name[0] }),
    held: async () => reviewsOf('resort', 1),
    alike: true,
    hidden: true,
  },
  SUBMIT_ROUTE_EVAL: {
    open: show => changeReviews('SUBMIT_ROUTE_EVAL', {}, show),
    fields: () => ({ route_id: '1', eval: 'On time', general_eval: 4 }),
    held: async () => reviewsOf('route', 1),
    hidden: true,
  },
} satisfies Samples
