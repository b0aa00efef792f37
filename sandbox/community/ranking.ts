/*
 * Ranks all courses once, when the module loads, and answers the ranking commands from that
 * result. Every course gets a place in the world, its continent, country, province and city,
 * counted in a single pass over the sorted list. That pass also fills a shared map of counts,
 * which is later only read, to leave out regions without a course. The handlers then look up
 * regions, filter the sorted list and turn names into the language of the request. The statements
 * at the top depend on their order: sorting comes first, then the continent lookup, then the
 * counting.
 */
import type { RankedCourse, RankingCommands, SubRegion } from '@/community/ranking/service'
import type { Answers } from '../commands'
import { courses, type Course } from '../golf/courses'
import { coverOf } from '../golf/pictures'
import { markAddress, serviceIcon } from '../marks'
import { continents, type Continent } from '../places'
import { sayIn, type Say, type Words } from '../words'

/**
 * The spread makes a copy, because sort works in place and would otherwise reorder the shared
 * courses array. A higher standing comes first and equal standings go by the lower id, so the
 * order is the same on each start. With two courses of standing 80 and ids 7 and 3, the one with
 * id 3 is placed ahead. Both the counting below and the filter in TOP100INDEX rely on this order.
 */
const ranked = [...courses].sort((one, other) => other.standing - one.standing || one.id - other.id)
/** Doesn't collide with the ids of countries. */
const idOf = (part: Continent) => 9000 + continents.indexOf(part)
/**
 * Countries are nested inside continents, so this turns the nesting round to find a continent from
 * a country id. If a country were listed under two continents, the later one would win.
 */
const partOf = new Map(continents.flatMap(part => part.countries.map(country => [country.id, part] as const)))

/**
 * Gives the id of the region that a course belongs to at each level. The world level has the same
 * value for every course, so all of them fall into one group. The country of a course has to be
 * listed under some continent, as the exclamation mark only quiets the type checker. The keys
 * double as the names of the rank fields in the reply, so renaming one changes what the client
 * receives.
 */
const regionsOf = (course: Course) => ({
  world: '',
  continent: idOf(partOf.get(course.country.id)!),
  country: course.country.id,
  province: course.region.id,
  city: course.town.id,
})
/**
 * Derived from the function above, so a new level there is at once a valid column, though it still
 * needs an entry in the table below to be requested.
 */
type Column = keyof ReturnType<typeof regionsOf>
/**
 * Translates the region_type of a request into a level. Requests carry text, and the unquoted keys
 * 0, 1 and 2 are stored as strings by JavaScript, so looking up '1' finds 'province'.
 */
const columns: Record<string, Column> = { '': 'world', '-1': 'continent', 0: 'country', 1: 'province', 2: 'city' }

/**
 * Counts courses by level and region under keys such as 'country 12'. The level is part of the key
 * because ids of different levels may be equal. While the pass runs, a value is the last rank
 * given out; afterwards it is the number of courses in that region.
 */
const ranks = new Map<string, number>()
/**
 * Building this map fills ranks as a side effect, so it has to stay ahead of any call to has. The
 * courses themselves are the keys, compared by identity, so a copy of a course would not be found.
 */
const ranksByCourse = new Map(
  ranked.map(course => {
    // Adds the course to the count of each of its regions, and the new count is its rank there. If
    // the third course in the sorted list is the second from its country, it gets world 3 and
    // country 2. Courses with equal standing still get different ranks, since each one raises the
    // count.
    const own = Object.entries(regionsOf(course)).map(([column, id]) => {
      const rank = (ranks.get(`${column} ${id}`) ?? 0) + 1
      ranks.set(`${column} ${id}`, rank)
      return [column, rank]
    })
    // Object.fromEntries loses the key names for the type checker, so the cast restores them. It
    // holds because the entries come from regionsOf, which returns every column.
    return [course, Object.fromEntries(own) as Record<Column, number>]
  }),
)

/**
 * Each text has five languages here, with Japanese and Korean after German. One holds <b> tags, so
 * the receiver gets markup and not plain text. The entry is chosen by the parity of the course id,
 * so a third one would not be picked unless that remainder changed as well.
 */
const reasons: Words[] = [
  [
    'Every fairway ends at something worth seeing, and the greens are fair to those who dare.',
    '每一条球道的尽头都有值得一看的风景，果岭对敢于进攻的人很公平。',
    'Jedes Fairway endet vor einem Anblick, und die Grüns belohnen, wer etwas wagt.',
    'どのフェアウェイの先にも見どころがあり、攻める人に応えてくれるグリーンです。',
    '페어웨이마다 볼거리가 있고, 과감한 샷에 보답하는 그린입니다.',
  ],
  [
    '<b>Wind</b> chooses the clubs here, and the walk from green to tee is short.',
    '这里由<b>海风</b>决定用哪支球杆，果岭到发球台只有几步路。',
    'Hier sucht der <b>Wind</b> die Schläger aus, und vom Grün zum Abschlag sind es wenige Schritte.',
    'ここでは<b>風</b>がクラブを選びます。グリーンから次のティーまではすぐです。',
    '이곳에서는 <b>바람</b>이 클럽을 고릅니다. 그린에서 티까지도 가깝습니다.',
  ],
]

/**
 * Builds one row of the ranking list. The ranks come from the map made at load and are not
 * recounted for the page or the filter, so a course keeps its world rank in a list limited to one
 * country.
 */
const rankedCourse = (course: Course, say: Say): RankedCourse => {
  const { country, region, town } = course
  // Needed for the continent's name, picture and id below. The lookup has a result under the same
  // condition as in regionsOf: the country is listed under a continent.
  const part = partOf.get(country.id)!
  // Spreading the ranks adds the fields world, continent, country, province and city. The region
  // name is that of the town, as the first of the two is taken, while english_name ignores the
  // requested language. The continent's mark is made from the capitals of its English name, so
  // 'North America' would give 'NA', with 'W' if there are no capitals. For the reason, id 4
  // leaves remainder 1 by 3 and takes reasons[0], id 7 takes reasons[1], and id 6 is divisible by
  // 3 and skips the texts.
  return {
    id: course.id,
    image: coverOf(course),
    ...ranksByCourse.get(course)!,
    course_name: say(course.name),
    english_name: course.name[0],
    region_name: [town, region].map(({ name }) => say(name))[0],
    eval_point_avg: course.score,
    ranking_reason: course.id % 3 ? say(reasons[course.id % 2]!) : '',
    world_image: serviceIcon('globe'),
    continents_image: markAddress(part.name[0].replace(/[^A-Z]/g, '') || 'W'),
    national_flag: markAddress(country.code),
    continents_id: idOf(part),
    continents_name: say(part.name),
    country_id: country.id,
    country_region_type: '0',
    country_name: say(country.name),
  }
}

/**
 * A key exists only if at least one course was counted for that region, so presence alone is
 * enough and the number doesn't matter.
 */
const has = (column: Column, id: number) => ranks.has(`${column} ${id}`)
/**
 * Turns regions into list entries and drops those without courses, so that a choice never leads to
 * an empty ranking. The column must fit the level of the regions passed in, because the id is
 * looked up together with it. The region_type is sent back by the client later and has to name the
 * same level in the columns table: '0' with country, '1' with province, '2' with city.
 */
const subRegions = (found: { id: number; name: Words }[], column: Column, region_type: string, say: Say): SubRegion[] =>
  found
    .filter(({ id }) => has(column, id))
    .map(({ id, name }) => ({ region_id: id, region_name: say(name), region_type }))

/**
 * Used for both the slice and the page count in TOP100INDEX, which must agree or the last rows
 * could not be reached.
 */
const pageSize = 10

export const ranking: Answers<RankingCommands> = {
  // Lists the continents with their countries. Countries without courses are left out, but a
  // continent stays even if its list of children is empty.
  TOP100AREA: (_, { language }) => {
    const say = sayIn(language)
    const data = continents.map(part => ({
      name: say(part.name),
      continent_id: idOf(part),
      children: subRegions(part.countries, 'country', '0', say),
    }))
    return { succeed: 'succeed', data }
  },
  // Goes one level down from the given region: a country yields its provinces, a province its
  // towns.
  TOP100AREACHILDREN: ({ region_id }, { language }) => {
    const say = sayIn(language)
    const countries = continents.flatMap(part => part.countries)
    // The id arrives as text, so the numeric ids are converted before comparing; a strict
    // comparison with a number would never match.
    const country = countries.find(({ id }) => String(id) === region_id)
    // Searches the regions of all countries, as the request doesn't say which level its id belongs
    // to.
    const region = countries.flatMap(({ regions }) => regions).find(({ id }) => String(id) === region_id)
    // The country is tried first and wins if a region should have the same id. If neither is
    // found, the empty fallback gives an empty list instead of an error.
    const data = country
      ? subRegions(country.regions, 'province', '1', say)
      : subRegions(region?.towns ?? [], 'city', '2', say)
    return { succeed: 'succeed', data }
  },
  // Returns one page of the ranking for a region, cut from the list sorted at load.
  TOP100INDEX: ({ page, region_id, region_type }, { language }) => {
    // A region_type missing from the table is treated as the whole world.
    const column = columns[region_type] ?? 'world'
    // Filtering keeps the sorted order, so no second sort is needed. The limit of 100 applies
    // after the filter, which means the best 100 of the chosen region and not the part of the
    // world's best 100 that lies in it.
    const found = ranked.filter(course => String(regionsOf(course)[column]) === region_id).slice(0, 100)
    // Pages are counted from 1 and arrive as text. Page '3' gives (3 - 1) * 10 = 20, so the rows
    // at index 20 to 29 are returned; a page past the end gives an empty list.
    const from = (Number(page) - 1) * pageSize
    // The page count rounds up, so 23 courses make 3 pages, and none make 0. With the limit of 100
    // courses it can't go above 10. Only the rows of the requested page are built and translated.
    return {
      succeed: 'succeed',
      data: {
        list: found.slice(from, from + pageSize).map(course => rankedCourse(course, sayIn(language))),
        page_count: Math.ceil(found.length / pageSize),
      },
    }
  },
  // Offers a short choice of continents and countries. Unlike the other handlers here it reports
  // success as the number 1 and not as a word, so the two forms are not interchangeable for a
  // strict comparison.
  HOT_AREA: (_, { language }) => {
    const say = sayIn(language)
    // The first six countries are taken before those without courses are removed, so the list may
    // be shorter than six. The continents are cut to three with no such check.
    const countries = continents.flatMap(part => part.countries).slice(0, 6)
    return {
      succeed: 1,
      data: {
        continent_list: continents
          .slice(0, 3)
          .map(part => ({ id: idOf(part), continent_id: idOf(part), continent_name: say(part.name) })),
        region_list: subRegions(countries, 'country', '0', say),
      },
    }
  },
}
