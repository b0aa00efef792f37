import { page } from '@/phone/pages'

export const reviewsPages = {
  courseReviewForm: page<{ golf_course_id: string; playDate: string; order_id?: string }>(
    'pagesB/golf/evaluate/index',
    { bar: 'standard', title: 'commentsSendPoints' },
  ),
  courseReviews: page('pagesB/golf/evaluate-all/index'),
  courseReviewFigures: page('pagesB/golf/evaluate-new/index', { bar: 'standard', title: 'EvaluationOfStatistical' }),
  hotelReviewForm: page('pagesC/hotel/evaluate/index', { bar: 'standard', title: 'commentsSendPoints' }),
  hotelReviews: page('pagesC/hotel/evaluate/index-all'),
  myReviewsSample: page('pagesC/hotel/myevaluate/index'),
  skiReviewForm: page('pagesD/skiing/evaluate/index', { bar: 'standard', title: 'commentsSendPoints' }),
  skiReviews: page('pagesD/skiing/evaluate-all/index'),
  carReviewForm: page('pagesE/car/evaluate/index', { bar: 'standard', title: 'commentsSendPoints' }),
  carReviews: page('pagesE/car/evaluate-all/index'),
  clubReviewForm: page('pagesF/membership/evaluate/index', { bar: 'standard', title: 'commentsSendPoints' }),
  clubReviews: page('pagesF/membership/evaluate-all/index'),
  myReviews: page('pagesA/user/my-evaluate/index'),
}
