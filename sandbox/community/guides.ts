/*
 * Answers the map guide requests from the sandbox's own towns, courses, hotels and resorts. The
 * town lists are built once at load and hold the same town objects, so handlers can combine them
 * by identity. List requests turn towns into short guides, while a single guide is looked up with
 * placeOf and returns its centre and the landmark types. The landmarks come from a separate
 * request, which collects them around the same place. Texts are translated per request through
 * sayIn, so nothing language-dependent is stored.
 */
import type { GuideCommands, GuideLandmark, MapGuide } from '@/community/guides/service'
import { addDays, dayText, today } from '@/service/days'
import { settings } from '@/service/settings'
import { refuse, type Answers } from '../commands'
import { courses } from '../golf/courses'
import { hotelsIn } from '../hotels/hotels'
import { pageOf } from '../paging'
import { pictureAddress } from '../pictures/address'
import { placeOf, towns, type Place } from '../places'
import { matcher, searchText } from '../search-text'
import { resorts } from '../ski/resorts'
import { sayIn, type Say, type Words } from '../words'
import { articleOf } from './articles/articles'

/** Each town has a guide. */
const guideOf = ({ id, name }: Place, say: Say): MapGuide => ({
  id,
  map_name: say(name),
  image: pictureAddress(`town-${id}`),
})

/**
 * Search texts are prepared once, from the name and the wider areas of each town, so a keyword can
 * also match an area.
 */
const texts = towns.map(town => ({ town, text: searchText([town.name, ...town.within]) }))
/**
 * Takes indexes 0, 9, 18 and so on, in the order of towns.
 */
const popular = towns.filter((_, index) => index % 9 === 0)
const abroad = towns.filter(({ country }) => country.code !== 'CN')

/**
 * Keyed by country id, so a country with several towns appears once, at the position of its first
 * town.
 */
const regions = [...new Map(towns.map(town => [town.country.id, town.country])).values()]

const page = (path: string) => `https://${settings.siteName}/${path}`
const types: [GuideLandmark['landmark_type'], Words][] = [
  ['HOT_MAP', ['Maps near by', '附近地图', 'Karten in der Nähe']],
  ['HOT_GUIDE', ['Stories', '精选文章', 'Geschichten']],
  ['PICK_COURSE', ['Golf courses', '球场', 'Golfplätze']],
  ['PICK_HOTEL', ['Hotels', '酒店', 'Hotels']],
  ['PICK_SKI', ['Ski resorts', '雪场', 'Skigebiete']],
]

/**
 * Needs a place with at least one entry in towns, because the first one positions the story
 * landmark.
 */
const landmarksOf = (place: Place, say: Say): GuideLandmark[] => {
  const { longitude, latitude } = place.towns[0]!
  // Builds the dates for the hotel links: arrival 14 days from today and departure 16 days from
  // today, so two nights, joined by a slash to fit the path.
  const stay = [14, 16].map(days => dayText(addDays(today(), days))).join('/')
  const mark = (
    landmark_type: GuideLandmark['landmark_type'],
    at: { longitude: number; latitude: number },
    name: Words,
    path: string,
    image = '',
  ): GuideLandmark => ({
    longitude: at.longitude.toFixed(5),
    latitude: at.latitude.toFixed(5),
    landmark_name: say(name),
    image,
    landmark_type,
    href: page(path),
  })
  // Courses without a position are dropped, since a landmark needs coordinates. Near-by maps are
  // at most three other towns whose first area is the same. The story is shifted by 0.06 and 0.05
  // degrees so that it doesn't sit exactly on the town's own point.
  return [
    ...courses.flatMap(({ id, name, town, position }) =>
      town.id === place.id && position
        ? mark('PICK_COURSE', position, name, `course.php?act=detail&golf_course_id=${id}`)
        : [],
    ),
    ...hotelsIn(place.id).map(hotel => mark('PICK_HOTEL', hotel, hotel.name, `hotel/${hotel.id}/${stay}`)),
    ...resorts
      .filter(({ town }) => town.id === place.id)
      .map(resort => mark('PICK_SKI', resort, resort.name, `skiing.php?skiing_id=${resort.id}`)),
    ...towns
      .filter(({ id, within }) => id !== place.id && within[0] === place.within[0])
      .slice(0, 3)
      .map(({ id, name, towns: [town] }) =>
        mark('HOT_MAP', town!, name, `map.php?id=${id}`, pictureAddress(`town-${id}`)),
      ),
    mark(
      'HOT_GUIDE',
      { longitude: longitude + 0.06, latitude: latitude + 0.05 },
      articleOf(place.id)?.title ?? place.name,
      `news.php?act=news_detail&news_id=${place.id}`,
      pictureAddress(`food-${place.id}`),
    ),
  ]
}

const missing: Words = ['This map is no longer there.', '该地图已下架。', 'Diese Karte gibt es nicht mehr.']

export const guides: Answers<GuideCommands> = {
  GETMapGuideList: ({ keyword, region_id, is_hot, is_world, page_param }, { language }) => {
    const [say, matches] = [sayIn(language), matcher(keyword ?? '')]
    // is_hot wins when both flags are set.
    const among = is_hot ? popular : is_world ? abroad : towns
    const found = texts.filter(
      ({ town, text }) =>
        among.includes(town) && (!keyword || matches(text)) && (!region_id || String(town.country.id) === region_id),
    )
    // The total counts all matches, not just those on this page.
    const list = pageOf(found, String(page_param.page_number ?? 1), String(page_param.page_size))
    return { succeed: 1, data: { list: list.map(({ town }) => guideOf(town, say)), total: found.length } }
  },
  GETMapGuideAreaList: (_, { language }) => {
    const all = regions.map(({ id, name }) => ({ region_id: id, region_name: sayIn(language)(name) }))
    return { succeed: 1, data: { hot_place: all.slice(0, 6), relation_place: all } }
  },
  GETRECOMMENDDATA: (_, { language }) => {
    const some = (among: Place[]) => among.slice(0, 6).map(town => guideOf(town, sayIn(language)))
    return { succeed: 1, data: { allList: some(towns), hotList: some(popular), worldList: some(abroad) } }
  },
  GETMapGuideInfo: ({ id }, { language }) => {
    const [place, say] = [placeOf(id), sayIn(language)]
    const [town] = place?.towns ?? []
    // A place without towns is refused like an unknown one, as there would be no centre to return.
    if (!place || !town) return refuse(say(missing))
    return {
      succeed: 1,
      data: {
        base_info: {
          id: place.id,
          longitude: String(town.longitude),
          latitude: String(town.latitude),
          map_view_level: 12,
        },
        landmark_type_list: types.map(([key, name]) => ({ key, val: say(name) })),
      },
    }
  },
  GETMapGuideLANDMARKList: ({ map_id }, { language }) => {
    const place = placeOf(map_id)
    // An unknown map gives an empty list here, not a refusal as in GETMapGuideInfo.
    return { succeed: 1, data: { list: place ? landmarksOf(place, sayIn(language)) : [] } }
  },
}
