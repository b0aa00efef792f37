/*
 * Checks how an overall score spreads to the aspects in four forms, and how the average scores of
 * a ski resort come about.
 */
import { expect, it } from 'vitest'
import type { Attachments } from '@/ui/media/attachments'
import { useDraft } from './form/draft'
import { reviewForms } from './form/forms'
import { skiRatings } from './list/lists'
import { reviewsPages } from './pages'
import { skiAspects, type SkiReview } from './service'

/**
 * `ids` alone is enough because the tests never call `draft`, which may also need `idsOf`.
 */
const none = { ids: () => [] as number[] } as Attachments

it.each<[keyof typeof reviewsPages, string, number]>([
  ['courseReviewForm', 'caddie_service', 4],
  ['hotelReviewForm', 'rating_service', 4],
  ['skiReviewForm', 'rating_food', 2],
  ['carReviewForm', 'driver_service', 2],
])('%s: changing the overall score leaves %s at %i', (page, aspect, stars) => {
  const form = reviewForms[reviewsPages[page].address]!
  const review = useDraft(form, none)
  // Two different scores are needed to tell 'first' from 'each'.
  review.rate(form.overall.field, 4)
  review.rate(form.overall.field, 2)
  expect(review.scores[aspect]).toBe(stars)
})

it('averages the scores of a ski resort over its aspects and reviews', () => {
  // The first aspect is the text '1' in each review, so reading texts is covered too.
  const review = (stars: number) =>
    Object.fromEntries(skiAspects.map(([field], index) => [field, index ? stars : '1'])) as unknown as SkiReview
  const { overall, aspects } = skiRatings([review(5), review(4)])!
  expect([overall, aspects[0]!.score, aspects[7]!.score]).toEqual(['4.1', 1, 4.5])
  expect(skiRatings([])).toBeUndefined()
})
