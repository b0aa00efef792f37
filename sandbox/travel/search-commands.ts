/*
 * Answers the travel search requests: keyword suggestions, holiday lists, topic names, theme pages
 * and items related to a theme. Handlers get matching holidays from the search module, cut them to
 * a page or a fixed limit, and only then translate them into records. The three handlers that need
 * a theme look it up first and refuse with the same message if it does not exist. Theme pages and
 * related sales share one header, built from the theme and its first two holidays.
 */
import type { Theme as ThemeRecord, ThemeProduct, TravelSearchCommands } from '@/travel/search/service'
import { refuse, type Answers } from '../commands'
import { customerOf } from '../customer'
import { flyover } from '../golf/flyover'
import { inVaryingFormat } from '../varying-format'
import { pageOf } from '../paging'
import { pictureAddress } from '../pictures/address'
import { placeLine } from '../places'
import { placesNamed } from '../places/search'
import { sayIn, type Say, type Words } from '../words'
import type { Holiday } from './catalogue'
import { itinerary } from './home'
import { relatedTo } from './related'
import { findHolidays, foundHoliday, holidaysNamed, holidaysOf } from './search'
import { themeOf, type Theme } from './themes'
import { topics } from './topics'

const maxResults = 10
/**
 * Filters by kind before cutting, so golf packages cannot use up the ten places meant for trips.
 */
const ofKind = (holidays: Holiday[], kind: Holiday['kind'], say: Say) =>
  holidays
    .filter(holiday => holiday.kind === kind)
    .slice(0, maxResults)
    .map(({ id, name }) => ({ id, title: say(name) }))

const unknownTheme: Words = ['This theme is over.', '该主题已下线。', 'Dieses Thema ist vorbei.']

/** 1 for countries, 2 for regions, 3 for towns. */
const levelOf = ({ within }: { within: Words[] }) => within.length + 1

/**
 * The wordings stand in the order English, Chinese, German, Japanese, Korean. The numbers are
 * counted anew on each call, so the text follows the catalogue.
 */
const contentOf = (theme: Theme): Words => {
  const found = holidaysOf(theme.has)
  // A Set compares objects by identity. The count is right as long as places in one country share
  // the same country object.
  const countries = new Set(found.map(({ place }) => place.country)).size
  return [
    `${found.length} holidays in ${countries} ${countries === 1 ? 'country' : 'countries'}, chosen by people who have been there.`,
    `${countries}个国家和地区的${found.length}个度假套餐，由亲自去过的人挑选。`,
    `${found.length} Reisen in ${countries} ${countries === 1 ? 'Land' : 'Ländern'}, ausgesucht von Menschen, die dort waren.`,
    `${countries}か国の${found.length}の旅を、現地を知るスタッフが選びました。`,
    `${countries}개국의 여행 상품 ${found.length}개를 다녀온 사람들이 골랐습니다.`,
  ]
}

const header = (theme: Theme, say: Say): ThemeRecord => {
  const [first, second] = holidaysOf(theme.has)
  // An absent holiday adds nothing, so there are one to three pictures: a theme with a single
  // holiday gets its own picture and that holiday's.
  const pictures = [theme.picture, ...[first, second].flatMap(holiday => (holiday ? [holiday.picture] : []))]
  // Among the themes in themes.ts, the remainder 1 gives 101, 106 and 111 the flyover; the others
  // get an empty url.
  return {
    img: pictures.map(name => ({ img: pictureAddress(name) })),
    url: theme.id % 5 === 1 ? flyover : '',
    snapshot_url: pictureAddress(theme.picture),
    trip_banner_title: say(theme.name),
    trip_banner_subtitle: theme.subtitle ? say(theme.subtitle) : '',
    trip_banner_content: say(contentOf(theme)),
  }
}

/** 2 sorts by price ascending, 3 descending. */
const sorted = (holidays: Holiday[], code: string) => {
  // Any other code keeps the recommended order.
  if (code !== '2' && code !== '3') return holidays
  const sign = code === '2' ? 1 : -1
  // Sorts a copy, since sort would reorder the caller's array in place. For prices 900 and 1200,
  // code 2 gives a negative difference and puts 900 first; code 3 flips the sign.
  return [...holidays].sort((one, other) => (one.price - other.price) * sign)
}

/** Limited, since this list has a single page. */
const packagesOf = ({ has }: Theme) =>
  holidaysOf(holiday => has(holiday) && holiday.kind !== 'LIMIT_COMBO').slice(0, 2 * maxResults)

const product = (holiday: Holiday, say: Say): ThemeProduct => ({
  ...itinerary(holiday.kind === 'TRAVEL' ? '3' : '2', say)(holiday),
  tag_id: holiday.id % 5,
})

export const travelSearch: Answers<TravelSearchCommands> = {
  // The language is read from the request here, while the other handlers take it from the caller.
  KEYWORD_TOURISM_V2: ({ keyword, language }) => {
    const say = sayIn(language)
    const found = holidaysNamed(keyword)
    return {
      area_list: placesNamed(keyword)
        .slice(0, maxResults)
        .map(place => ({
          region_id: place.id,
          region_name: say(place.name),
          place: placeLine(place.within, say),
          region_type: levelOf(place),
        })),
      tourism_list: ofKind(found, 'BALL_AND_HOTEL', say),
      tourism_travel_list: ofKind(found, 'TRAVEL', say),
    }
  },
  // With a numeric region, findHolidays ignores the keyword, so the two do not narrow each other.
  TRAVEL_UNION_LIST: ({ region, keyword, page, page_size }, { language }) => ({
    succeed: 1,
    data: pageOf(findHolidays(region, keyword), page, page_size).map(holiday => foundHoliday(holiday, sayIn(language))),
  }),
  GET_BANNER_RELATION_LIST: ({ trip_banner_id, price_sort, tag_ids, page, page_size }, { language }) => {
    const [theme, say] = [themeOf(trip_banner_id), sayIn(language)]
    if (!theme) return refuse(say(unknownTheme))
    // The value of tag_ids is an index into topics. Text that is not a number, such as '1,2', or
    // an index past the end falls back to the first topic, which accepts every holiday.
    const topic = topics[Number(tag_ids)] ?? topics[0]!
    const found = holidaysOf(holiday => theme.has(holiday) && topic.has(holiday))
    return {
      succeed: 1,
      data: {
        header: header(theme, say),
        list: pageOf(sorted(found, price_sort), page, page_size).map(holiday => foundHoliday(holiday, say)),
      },
    }
  },
  // Names keep the order of topics, the same array that tag_ids indexes above.
  GET_TRIP_LABEL_LIST: (_, { language }) => ({ succeed: 1, data: topics.map(({ name }) => sayIn(language)(name)) }),
  GET_THEME_ACTIVITY_LISTL: ({ theme_id }, { language }) => {
    const [theme, say] = [themeOf(theme_id), sayIn(language)]
    if (!theme) return refuse(say(unknownTheme))
    return { succeed: 1, data: { list: packagesOf(theme).map(holiday => product(holiday, say)) } }
  },
  GETBANNERRELATIONLISTV2: ({ trip_banner_id, relation_type, page, page_size }, caller) => {
    const [theme, customer] = [themeOf(trip_banner_id), customerOf(caller)]
    if (!theme) return refuse(customer.say(unknownTheme))
    // The index counts within the page, so the format depends on a record's position, unlike in
    // foundHoliday, where it depends on the holiday's ID.
    const list = relatedTo(theme, relation_type, items => pageOf(items, page, page_size), customer).map(
      (record, index) => inVaryingFormat(index, record),
    )
    // Only the list of flash sales, type 2, also carries the theme's header and the share texts.
    if (relation_type !== '2') return { succeed: 1, data: { list } }
    const about = header(theme, customer.say)
    const share = {
      title: about.trip_banner_title,
      url: `/vantoro_wap/theme/${theme.id}`,
      content: about.trip_banner_content!,
      img_thumb: about.snapshot_url!,
    }
    return { succeed: 1, data: { list, header: about, share } }
  },
}
