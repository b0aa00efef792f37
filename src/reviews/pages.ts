/*
 * Defines the review pages: an address, the type of its query and the view to load. The forms
 * share one view and the lists another; `reviewForms` and `reviewLists` look up their differences
 * by the same address, so a new form or list needs an entry there too. Views are imported only
 * when their function is called.
 */
import { page } from '@/phone/pages'

/**
 * `as const` keeps the bar and title as literal types, which would otherwise widen to `string`.
 */
const form = {
  bar: 'standard',
  title: 'commentsSendPoints',
  view: () => import('./form/ReviewForm.vue'),
} as const
/**
 * Has no title, as each kind in `reviewLists` brings its own.
 */
const list = { view: () => import('./list/ReviewList.vue') }

interface RouteQuery {
  route_id: string
  route_name: string
}

export const reviewsPages = {
  courseReviewForm: page<{ golf_course_id: string; playDate: string; order_id?: string }>(
    'pagesB/golf/evaluate/index',
    form,
  ),
  courseReviews: page<{ course_id: string; course_name: string }>('pagesB/golf/evaluate-all/index', list),
  courseReviewFigures: page<{ course_id: string; course_name: string }>('pagesB/golf/evaluate-new/index', {
    bar: 'standard',
    title: 'EvaluationOfStatistical',
    view: () => import('./CourseFigures.vue'),
  }),
  hotelReviewForm: page<{ hotel_id: string; order_id?: string }>('pagesC/hotel/evaluate/index', form),
  hotelReviews: page<{ hotel_id: string; hotel_name?: string }>('pagesC/hotel/evaluate/index-all', list),
  myReviewsSample: page('pagesC/hotel/myevaluate/index', { view: () => import('./mine/MyReviews.vue') }),
  skiReviewForm: page<{ skiing_id: string; skiing_name: string; skiing_name_en?: string; order_id?: string }>(
    'pagesD/skiing/evaluate/index',
    form,
  ),
  skiReviews: page<{ skiing_id: string }>('pagesD/skiing/evaluate-all/index', list),
  carReviewForm: page<RouteQuery & { order_id?: string }>('pagesE/car/evaluate/index', form),
  carReviews: page<RouteQuery>('pagesE/car/evaluate-all/index', list),
  clubReviewForm: page<RouteQuery>('pagesF/membership/evaluate/index', form),
  clubReviews: page<RouteQuery>('pagesF/membership/evaluate-all/index', list),
  myReviews: page('pagesA/user/my-evaluate/index', { view: () => import('./mine/MyReviews.vue') }),
}
