import { page } from '@/phone/pages'

export const mapsPages = {
  courseMapByDay: page('pagesB/golf/map/index'),
  courseMapNative: page('pagesB/golf/map/newmap'),
  coursePlaceNative: page<{ golf_course_id: string }>('pagesB/golf/map/detail', {
    bar: 'standard',
    title: 'CourtPosition',
  }),
  coursePlace: page('pagesB/golf/map/mapbox-detail', { bar: 'standard', title: 'CourtPosition' }),
  courseMapOlder: page('pagesB/golf/map/mapbox'),
  courseMap: page('pagesB/golf/map/mapbox1'),
  hotelPlaceNative: page('pagesC/hotel/map/detail', { bar: 'standard', title: 'hotelPlace' }),
  hotelPlace: page('pagesC/hotel/map/mapbox-detail', { bar: 'standard', title: 'hotelPlace' }),
  hotelMapNative: page('pagesC/hotel/map/newmap'),
  hotelMap: page('pagesC/hotel/map/hotelMapbox-index'),
  skiMapOlder: page('pagesD/skiing/map/index'),
  skiMapNative: page('pagesD/skiing/map/newmap'),
  skiMap: page('pagesD/skiing/map/mapbox-index'),
  skiPlaceNative: page('pagesD/skiing/map/detail', { bar: 'standard', title: 'skiResortPlace' }),
  skiPlace: page('pagesD/skiing/map/mapbox-detail', { bar: 'standard', title: 'skiResortPlace' }),
  rentalPlace: page('pagesE/carRental/map/mapbox-detail', { bar: 'standard', title: 'location' }),
  rentalPlaceNative: page('pagesE/carRental/map/detail', { bar: 'standard', title: 'location' }),
  rentalPlaceChina: page('pagesH/carRental/map/mapbox-detail', { bar: 'standard', title: 'location' }),
  rentalPlaceNativeChina: page('pagesH/carRental/map/detail', { bar: 'standard', title: 'location' }),
  guideSearch: page('pagesC/mapGuide/searchMapGuide/index'),
  guideRegions: page('pagesC/mapGuide/area/index'),
  moreGuides: page('pagesC/mapGuide/area/more'),
  guideMap: page<{ id: string; mapName?: string; communityTab?: string }>('pagesC/mapGuide/map/index', {
    bar: 'standard',
  }),
  guideRedirect: page('pagesC/mapGuide/map/map', { bar: 'standard' }),
}
