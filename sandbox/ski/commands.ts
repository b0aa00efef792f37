import type { SkiCommands, SkiOrder } from '@/ski/service'
import { answerFor } from '../booking/listed'
import { refuse, type Answers } from '../commands'
import { placeLine } from '../places'
import { foundRegions } from '../places/search'
import { isWeekend, pricedDays } from '../priced-days'
import { matcher } from '../search-text'
import { sayIn, type Words } from '../words'
import { resortOf, resortTexts, skiTowns } from './resorts'

const skiMonths = [0, 1, 2, 3, 10, 11]

const unknown: Words = [
  'This ski resort is no longer listed.',
  '该雪场已下架。',
  'Dieses Skigebiet ist nicht mehr gelistet.',
]

export const ski: Answers<SkiCommands> = {
  GET_SKIING_INFO: ({ skiing_id }, { language }) => {
    const [resort, say] = [resortOf(skiing_id), sayIn(language)]
    return resort
      ? {
          succeed: 1,
          data: {
            skiing_name: say(resort.name),
            skiing_name_en: resort.name[0],
            full_address: placeLine([resort.town.name, ...resort.town.within], say),
            longitude: String(resort.longitude),
            latitude: String(resort.latitude),
          },
        }
      : refuse(say(unknown))
  },
  SKIING_KEYWORD_SEARCH: ({ keyword }, { language }) => {
    const [say, matches] = [sayIn(language), matcher(keyword)]
    return {
      succeed: 1,
      data: {
        region_list: foundRegions(keyword, say, skiTowns),
        skiing_list: resortTexts
          .filter(({ text }) => matches(text))
          .slice(0, 20)
          .map(({ resort: { id, name } }) => ({ skiing_id: String(id), skiing_name: say(name) })),
      },
    }
  },
  ORDER_DETAIL: answerFor<SkiOrder>('ski'),
  GET_SKIING_DATE_PRICE: ({ skiing_id }, caller) => ({
    succeed: 1,
    data: pricedDays(caller, 240, day =>
      skiMonths.includes(day.getMonth()) ? 260.5 + (Number(skiing_id) % 12) * 25 + (isWeekend(day) ? 120 : 0) : 0,
    ),
  }),
}
