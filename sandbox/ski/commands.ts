import type { SkiCommands, SkiOrder } from '@/ski/service'
import { answerFor } from '../booking/listed'
import type { Answers } from '../commands'
import { foundRegions } from '../places/search'
import { isWeekend, pricedDays } from '../priced-days'
import { matcher } from '../search-text'
import { sayIn } from '../words'
import { resortTexts, skiTowns } from './resorts'

const skiMonths = [0, 1, 2, 3, 10, 11]

export const ski: Answers<SkiCommands> = {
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
