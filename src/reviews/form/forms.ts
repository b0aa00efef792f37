import { askGolf } from '@/golf/service'
import { askHotel } from '@/hotels/service'
import type { TextKey } from '@/locales'
import { languageCode } from '@/locales/languages'
import type { ChangingKey } from '@/service/endpoints'
import { succeeded, type Answer, type Outcome, type Sends } from '@/service/requests'
import { iconUrl } from '@/service/icon-url'
import { userInfo } from '@/service/session'
import { reviewsPages } from '../pages'
import { changeReviews, profileFields, skiAspects, type ReviewCommands } from '../service'

/** The words for one to five stars. */
const quality: TextKey[] = ['poor', 'bad', 'common', 'good', 'veryGood']
const difficulty: TextKey[] = ['veryEasy', 'easy', 'moderate', 'littleDifficult', 'veryDifficult']
const value: TextKey[] = ['uneconomic', 'noCostEffective', 'common', 'bargain', 'VeryCostEffective']
const contentment: TextKey[] = ['veryPoor', 'poor', 'common', 'satisfaction', 'great']

export interface Aspect {
  field: string
  label: TextKey
  words: TextKey[]
}

/** The subject of a review, as shown on the form's first card. */
interface Reviewed {
  name: string
  secondName?: string
  picture?: string
  /** Icons of the included services. */
  icons?: string[]
}

type Query = Record<string, string>
/** Shows why a review wasn't accepted. `mayBeDone` says that it may have arrived earlier. */
type Refused = (answer?: Outcome, mayBeDone?: boolean) => unknown

/** A review as entered, with the scores by field. */
export interface Draft {
  text: string
  companion: number
  scores: Record<string, number>
  /** 0 until the box has been tapped. */
  is_anonymous: '1' | '0' | 0
  media_list: (string | number)[]
  order_id: string
}

/** The differences between the five review forms. */
export interface ReviewForm {
  reviewed: (query: Query) => Promise<Answer<Reviewed>>
  /** Shown until there is an overall score. */
  prompt: TextKey
  overall: Aspect
  aspects: Aspect[]
  /** Whether only the first overall score is copied to all aspects, or each one. */
  copies: 'first' | 'each'
  companions?: true
  placeholder: TextKey
  /** Shows the number of photos. */
  counted?: true
  /** Says that good reviews earn points. */
  rewarded?: true
  /** Sends the ids of photos as texts, but not those of videos. */
  photosAsText?: true
  /** Can only be submitted once something has been typed. */
  typed?: true
  /** Called when the form opens. Returns the function that sends a review of the place with this name. */
  open: (query: Query, refused: Refused) => (draft: Draft, name?: string) => Promise<unknown>
  thanks?: TextKey
  /** Shown instead of the service's reason. */
  refusal?: TextKey
}

/** `place` is the query's field with the place's identifier. */
const sends =
  <Key extends keyof ReviewCommands & ChangingKey>(
    key: Key,
    place: string,
    fieldsOf: (id: string, draft: Draft) => Sends<ReviewCommands, Key>,
  ): ReviewForm['open'] =>
  ({ [place]: id = '' }, refused) => {
    const send = changeReviews(key, { id }, refused)
    return (draft, name) => send(fieldsOf(id, draft), { name })
  }

const byContentment = (fields: readonly (readonly [field: string, label: TextKey])[]): Aspect[] =>
  fields.map(([field, label]) => ({ field, label, words: contentment }))

const fromQuery = async (name = '', secondName = ''): Promise<Answer<Reviewed>> => ({
  succeed: 1,
  data: { name, secondName },
})

const courseForm: ReviewForm = {
  reviewed: async ({ golf_course_id = '', playDate = '' }) => {
    const { data, ...answer } = await askGolf('COURSE_DETAIL', { golf_course_id, playDate })
    const served = data?.combo_list?.[0]?.service_content_img ?? ''
    const icons = served.split('/').filter(Boolean)
    return {
      ...answer,
      data: {
        name: data?.course_name ?? '',
        picture: data?.images?.[0],
        icons: icons.map(iconUrl),
      },
    }
  },
  prompt: 'clickOnTheStarRating',
  overall: { field: 'general_eval', label: 'overallEval', words: quality },
  aspects: [
    { field: 'green_fairway', label: 'GreenQuality', words: quality },
    { field: 'course_diff', label: 'DifficultCourse', words: difficulty },
    { field: 'caddie_service', label: 'StaffServices', words: quality },
    { field: 'club_facilities', label: 'TheClubhouseFacilities', words: quality },
    { field: 'catering_qlty', label: 'FoodQuality', words: quality },
    { field: 'price_exp', label: 'WhetherThePriceIsGood', words: value },
  ],
  copies: 'first',
  companions: true,
  placeholder: 'PostGraphicReview',
  photosAsText: true,
  counted: true,
  open: sends('SUBMIT_COURSE_EVAL', 'golf_course_id', (course_id, { text, scores, media_list, ...draft }) => ({
    ...profileFields(userInfo.get()),
    course_id,
    eval_title: '' as const,
    eval: text,
    ...scores,
    media_list,
    images: '' as const,
    ...draft,
  })),
}

const hotelForm: ReviewForm = {
  reviewed: async ({ hotel_id = '' }) => {
    const answer = await askHotel('HOTEL_DETAIL', {}, { id: hotel_id })
    const { hotel_name, hotel_name_en } = answer.data ?? {}
    return {
      succeed: succeeded(answer) ? 1 : 0,
      reason: answer.msg,
      data: { name: hotel_name ?? '', secondName: hotel_name_en },
    }
  },
  prompt: 'overall',
  overall: { field: 'rating_overall', label: 'overall', words: contentment },
  aspects: byContentment([
    ['rating_location', 'location'],
    ['rating_service', 'service'],
    ['rating_cleanliness', 'health'],
    ['rating_facility', 'facilities'],
  ]),
  copies: 'first',
  placeholder: 'shareHotelTratff',
  counted: true,
  rewarded: true,
  open: sends('HOTEL_EVAL', 'hotel_id', (hotel_id, { text, scores, is_anonymous, media_list, order_id }) => ({
    hotel_id,
    content: text,
    lan_type: languageCode(),
    order_id,
    ...scores,
    media_list,
    is_anonymous,
  })),
  thanks: 'evalSucceed',
}

const skiForm: ReviewForm = {
  ...hotelForm,
  reviewed: ({ skiing_name, skiing_name_en }) => fromQuery(skiing_name, skiing_name_en),
  aspects: byContentment(skiAspects),
  copies: 'each',
  placeholder: 'shareSkiTips',
  counted: undefined,
  open: sends('CREATE_REVIEW', 'skiing_id', (skiing_id, { text, scores, is_anonymous, media_list, order_id }) => ({
    skiing_id,
    content: text,
    ...scores,
    is_anonymous: is_anonymous || '0',
    media_list,
    order_id,
  })),
  thanks: 'evalSucceedWaiting',
  refusal: 'systemException',
}

const routeForm: ReviewForm = {
  ...skiForm,
  reviewed: ({ route_name, skiing_name_en }) => fromQuery(route_name, skiing_name_en),
  overall: { field: 'general_eval', label: 'overall', words: contentment },
  aspects: byContentment([
    ['car_service', 'Vehicle'],
    ['driver_service', 'Driver'],
  ]),
  placeholder: 'ShareCarTips',
  typed: true,
  open: sends('SUBMIT_ROUTE_EVAL', 'route_id', (route_id, { text, scores, is_anonymous, media_list, order_id }) => ({
    route_id,
    eval: text,
    ...scores,
    is_anonymous: is_anonymous || '0',
    media_list,
    order_id,
  })),
}

/** By page address. */
export const reviewForms: Record<string, ReviewForm> = {
  [reviewsPages.courseReviewForm.address]: courseForm,
  [reviewsPages.hotelReviewForm.address]: hotelForm,
  [reviewsPages.skiReviewForm.address]: skiForm,
  [reviewsPages.carReviewForm.address]: routeForm,
  [reviewsPages.clubReviewForm.address]: routeForm,
}
