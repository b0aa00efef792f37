/*
 * Answers the home tab's commands with sample banners, map guides, viewing history and an advert.
 * Samples hold their texts as lists of translations, and each handler picks one language through
 * sayIn just before it replies. The history puts the member's own viewed entries ahead of the
 * samples. Dates are counted from today on each request.
 */
import type { Banner, HomeCommands, ViewedItem } from '@/home/service'
import { addDays, dayText, today } from '@/service/days'
import { viewedRoute } from '../car-service/viewed'
import type { Answers } from '../commands'
import { viewedCourse } from '../golf/viewed'
import { viewedHotel } from '../hotels/viewed'
import { inVaryingFormat } from '../varying-format'
import { memberOf, type Member } from '../members'
import { viewedResort } from '../ski/viewed'
import { sayIn, type Say } from '../words'
import { banners, type Region, type SampleBanner } from './banners'
import { advert, guides, viewed, type Viewed } from './samples'

const picture = (name: string) => `/sandbox/pictures/${name}.svg`

/**
 * Every field of the region except its name passes through unchanged, so a new field in Region
 * also reaches the reply.
 */
const regionInfo = ({ name, ...ids }: Region, text: Say) => ({ ...ids, region_name: text(name) })

/**
 * A days value of 0 gives today's date; just a missing value leaves search_date undefined.
 * sample.info is spread last, so it wins over a title, text or region field with the same key.
 */
const banner = (sample: SampleBanner, text: Say): Banner => ({
  img: picture(sample.picture),
  img_height: sample.height,
  activity_direction: sample.to,
  search_date: sample.days === undefined ? undefined : dayText(addDays(today(), sample.days)),
  wap_content: sample.link,
  other_info: {
    activity_content_name: text(sample.title),
    propaganda: text(sample.text),
    ...(sample.region && regionInfo(sample.region, text)),
    ...sample.info,
  },
})

const viewedItem = ({ name, picture: drawn, ...item }: Viewed, text: Say): ViewedItem => ({
  ...item,
  name: text(name),
  img: picture(drawn),
})

/**
 * historyOf offers every viewed entry, a text such as HOTEL 3, to each of these functions and
 * drops null or undefined results. The same text form, type then space then id, is what keeps a
 * sample from appearing twice.
 */
const viewedKinds = [viewedCourse, viewedHotel, viewedResort, viewedRoute]

/** What the member has just viewed, then the samples, with their nulls. */
const historyOf = (member: Member | undefined, text: Say) =>
  member
    ? [
        ...member.viewed.flatMap(thing => viewedKinds.flatMap(kind => kind(thing, text) ?? [])),
        ...viewed
          .filter(item => !item || !member.viewed.includes(`${item.type} ${item.id}`))
          .map(item => item && viewedItem(item, text)),
      ]
    : []

export const home: Answers<HomeCommands> = {
  INDEX_BANNER_LIST: ({ page, page_size }, { language }) => {
    const [size, text] = [Number(page_size), sayIn(language)]
    // Pages count from 1: page 2 with a size of 5 covers indexes 5 to 9. A page past the end gives
    // an empty list, while count stays the total of all banners.
    const from = (Number(page) - 1) * size
    return {
      succeed: 1,
      data: banners.slice(from, from + size).map((sample, place) => inVaryingFormat(place, banner(sample, text))),
      count: banners.length,
    }
  },
  INDEX_MapGuide_LIST: (_, { language }) => {
    const text = sayIn(language)
    return {
      succeed: 1,
      data: {
        list: guides.map(({ id, name, picture: drawn }) => ({ id, map_name: text(name), image: picture(drawn) })),
      },
    }
  },
  // A caller without a member gets an empty list. The cast is needed because the samples' nulls
  // stay in the list.
  GET_USER_HISTORY: (_, caller) => ({
    succeed: 1,
    data: historyOf(memberOf(caller), sayIn(caller.language)) as ViewedItem[],
  }),
  GET_RECOMMENT_ACTIVITY: () => ({ status: true, data: { img2show: advert(dayText(addDays(today(), 2))) } }),
}
