import { carServicePages } from '@/car-service/pages'
import { golfPages, openCourse, playDayQuery } from '@/golf/pages'
import { hotelsPages, openHotelsIn } from '@/hotels/pages'
import { openBrowser } from '@/phone/browser'
import { openPage } from '@/phone/pages'
import type { Sparse } from '@/phone/storage'
import { readDay, today } from '@/service/days'
import { skiDayQuery, skiPages } from '@/ski/pages'
import { openHoliday, travelPages } from '@/travel/pages'
import { homePages } from './pages'
import type { Banner, BannerInfo } from './service'

/** The most specific region that is set. */
const regionOf = ({ city, province, country }: BannerInfo) => [city, province].find(Number) ?? country

type Route = (info: BannerInfo, day: Date | undefined, link: string) => unknown

/** By the service's code in `activity_direction`. */
const routes: Record<string, Route> = {
  golf_index: () => openPage(golfPages.golfHome),
  golf_detail: ({ course_id = '' }, day = today()) => openCourse(course_id, day),
  golf_list: (info, day = today()) =>
    openPage(golfPages.courseList, {
      region: regionOf(info),
      ...playDayQuery(day),
      navtitle: info.region_name ?? '',
      keyword: '',
    }),
  car_index: () => openPage(carServicePages.carHomeOlder),
  car_list: () => openPage(carServicePages.carHomeOlder),
  hotel_index: () => openPage(hotelsPages.hotelHome),
  hotel_detail: ({ hotel_id = '' }) => openPage(hotelsPages.hotelDetail, { hotel_id }),
  hotel_list: (info, day = today()) => openHotelsIn({ region_id: regionOf(info), region_name: info.region_name }, day),
  travel_index: () => openPage(travelPages.travelHome),
  travel_detail: ({ combo_type, travel_id }) => openHoliday(combo_type, travel_id),
  travel_list: info =>
    openPage(travelPages.holidayList, { region_id: regionOf(info), keyword: info.region_name ?? '' }),
  skiing_index: () => openPage(skiPages.skiHome),
  skiing_detail: () => openPage(skiPages.skiHome),
  skiing_list: (info, day) => {
    const name = info.region_name || info.activity_content_name || ''
    // The list stores the day, so without one, the day that was chosen last stays.
    openPage(skiPages.resortList, { id: regionOf(info) ?? '', type: 'region', name, ...(day && skiDayQuery(day)) })
  },
  banner_detail: ({ banner_id = '', activity_content_name }) =>
    openPage(travelPages.themeBanner, {
      trip_banner_id: banner_id,
      routeFrom: 'travelIndex',
      trip_banner_title: activity_content_name,
    }),
  link_in: (_info, _day, link) => link && openPage(homePages.bannerLink, { web_content: link }),
  link_out: (_info, _day, link) => openBrowser(link),
}

/** Opens the target of a banner. Unknown codes are ignored. */
export const $IndexRoute = (direction: string, { other_info = {}, search_date, wap_content }: Sparse<Banner>) => {
  routes[direction]?.(other_info, readDay(search_date), wap_content ?? '')
}
