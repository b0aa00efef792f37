import type { CarOrder, CarServiceCommands } from '@/car-service/service'
import { answerFor } from '../booking/listed'
import type { Answers } from '../commands'
import { foundRegions } from '../places/search'
import { isWeekend, pricedDays } from '../priced-days'
import { matcher } from '../search-text'
import { sayIn } from '../words'
import { routeTexts } from './routes'

export const carService: Answers<CarServiceCommands> = {
  CAR_KEYWORD_SEARCH: ({ keyword }, { language }) => {
    const [say, matches] = [sayIn(language), matcher(keyword)]
    return {
      succeed: 1,
      data: {
        place_list: foundRegions(keyword, say),
        route_list: routeTexts
          .filter(({ text }) => matches(text))
          .slice(0, 20)
          .map(({ route: { id, name } }) => ({ route_id: String(id), route_name: say(name) })),
      },
    }
  },
  ORDER_CAR_INFO: answerFor<CarOrder>('car'),
  GET_ROUTE_PRICE: ({ route_id }, caller) => ({
    succeed: 1,
    data: pricedDays(caller, 120, day => 180 + (Number(route_id) % 9) * 30 + (isWeekend(day) ? 40 : 0)),
  }),
}
