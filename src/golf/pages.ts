import type { ChosenCoupon, CouponQuery } from '@/booking/form/chosen-coupon'
import { openPage, page, type NoQuery } from '@/phone/pages'
import { stored, type Sparse } from '@/phone/storage'
import { areaChooser, dayCalendar, type DayQuery } from '@/pickers/pages'
import type { Place } from '@/pickers/places/area-tree'
import { longWeekday } from '@/service/weekdays'
import { dayText, readDay, today } from '@/service/days'
import { membersOnly } from '@/service/sign-in'
import { playInfo, type PlayInfo } from './tee-times/play-info'

/** The last day chosen in a golf calendar. */
export const chosenPlayDate = stored<string>('_sel_golf_date', 'personal', '')

/** A region, a course, a landmark, or the surroundings of the member. Ignored if it has no name. */
export interface GolfDestination {
  id?: string
  name: string
  /** Undefined for the surroundings of the member. */
  type?: 'region' | 'golf' | 'landmark'
  latitude?: string
  longitude?: string
}
export const selectedGolfRegion = stored<Sparse<GolfDestination>>('selectedGolfRegion', 'personal', {})

/** The plan's tee times, and how many may play. */
export interface TeeTimeQuery {
  time_begin: string
  time_to: string
  /** The day to play. */
  bdate: string
  golf_course_id?: string
  /** Minutes from one tee time to the next; 0 for a single start. */
  time_long: string
  min_number_of_player: string
  max_number_of_player: string
  /** "1" for group bookings. */
  is_fee?: string
  /** The tee times for groups, as JSON. */
  time_list_arr?: string
  sync_platform_code?: string
}

const keywordSearch = { view: () => import('./search/KeywordSearch.vue') }

export const golfPages = {
  golfHome: page<{ newback?: string }>('pagesB/golf/booklists/index', {
    // The height of the placeholder for the next courses.
    bottomReach: 400,
    view: () => import('./search/GolfHome.vue'),
  }),
  keywordSearch: page<NoQuery, GolfDestination>('pagesB/golf/search/index', {
    ...keywordSearch,
    stores: selectedGolfRegion,
  }),
  courseListSearch: page<NoQuery, GolfDestination>('pagesB/golf/search/index1', keywordSearch),
  area: page<NoQuery, Place>('pagesB/golf/shuru_address/index', areaChooser),
  courseListArea: page<NoQuery, Place>('pagesB/golf/shuru_address/index1', areaChooser),
  playDay: page<DayQuery, string>('pagesB/golf/date-picker/new-date-picker', {
    ...dayCalendar,
    stores: chosenPlayDate,
  }),
  courseListDay: page<DayQuery, string>('pagesB/golf/date-picker/new-date-picker2', dayCalendar),
  /** A calendar with the prices of a course. */
  priceDay: page<{ id: string; name?: string }, string>('pagesB/golf/date-picker/price-date-picker', {
    stores: chosenPlayDate,
    view: () => import('./PriceDay.vue'),
  }),
  areaSearch: page('pagesB/golf/areaSearch/index', { view: () => import('./search/AreaSearch.vue') }),
  hotDestinations: page('pagesB/golf/hot-area/index', { view: () => import('./search/PopularDestinations.vue') }),
  flashSales: page('pagesB/golf/limited-list/index', {
    bar: 'standard',
    title: 'flashSales',
    view: () => import('./search/FlashSales.vue'),
  }),
  courseList: page<{
    keyword?: string
    region?: string
    navtitle?: string
    playDate?: string
    week?: string
    latitude?: string
    longitude?: string
  }>('pagesB/golf/ball-lists/index', { view: () => import('./list/CourseList.vue') }),
  /** Offers distances if `isdistance` is given, whatever its value. */
  courseFilter: page<{ isdistance?: string }>('pagesB/golf/shaixuan/index', {
    bar: 'standard',
    title: 'SortFilter',
    view: () => import('./list/CourseFilter.vue'),
  }),
  courseDetail: page<{ golf_course_id: string; playDate?: string; week?: string }>('pagesB/golf/ball-item/index', {
    view: () => import('./detail/CourseDetail.vue'),
  }),
  album: page<{ id: string; course_index_id: string }>('pagesB/golf/album/index', {
    view: () => import('./album/Album.vue'),
  }),
  /** An album without a course; shows the golf home page instead. */
  albumSample: page('pagesB/golf/golfPicture/index', { view: () => import('./search/GolfHome.vue') }),
  orderForm: page<{ combo_id: string; time_begin: string; time_to: string; playDate?: string }>(
    'pagesB/golf/place-order-pthy/index',
    { view: () => import('./order-form/OrderForm.vue') },
  ),
  teeTimes: page<TeeTimeQuery, PlayInfo>('pagesB/golf/data-percon/index', {
    stores: playInfo,
    view: () => import('./tee-times/TeeTimes.vue'),
  }),
  coupons: page<CouponQuery, ChosenCoupon>('pagesB/golf/quan/index', {
    view: () => import('@/booking/form/Coupons.vue'),
  }),
  remark: page<{ remarkText?: string }, string>('pagesB/golf/remaker/index', {
    bar: 'standard',
    title: 'COURSE_REMARK_TEXT1',
    view: () => import('./order-form/Remark.vue'),
  }),
  agreement: page<{ code: string }>('pagesB/golf/agreement/index', {
    bar: 'standard',
    title: 'COURSE_AGREEMENT_TEXT1',
    view: () => import('@/booking/form/Agreement.vue'),
  }),
  orderDetail: page<{ order_id: string }>('pagesB/golf/orderitem/index', {
    view: () => import('./order/OrderDetail.vue'),
  }),
  orderByCode: page<{ short_code: string }>('pagesB/golf/noorderDetail/index', {
    view: () => import('./order/OrderByCode.vue'),
  }),
  /** The names are joined by ",". */
  editPlayers: page<{ order_id: string; participator: string }>('pagesB/golf/editPlayer/index', {
    bar: 'standard',
    title: 'editPlayers',
    view: () => import('./order/EditPlayers.vue'),
  }),
}

/** The day to show on the page of a course or of a list. */
export const playDayQuery = (day: Date, week = longWeekday(day)) => ({ playDate: dayText(day), week })

/** Opens a course with its plans of a day, by default today. */
export const openCourse = (golf_course_id: number | string, day?: Date | string) =>
  openPage(golfPages.courseDetail, {
    golf_course_id,
    ...playDayQuery(day instanceof Date ? day : (readDay(day) ?? today())),
  })

/** Guests can look around, but not book. */
export const asMember = membersOnly('golfNeedLoginTips')
