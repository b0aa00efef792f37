import type { ComboOrder, PackageOrder, TravelCommands, TripOrder } from '@/travel/service'
import { answerFor } from '../booking/listed'
import type { Answers } from '../commands'
import { pictureAddress } from '../pictures/address'
import { placeLine } from '../places'
import { sayIn } from '../words'
import { flashSales, secondsLeft, skiSales } from './catalogue'

export const travel: Answers<TravelCommands> = {
  LIMIT_COMBO_ORDER_INFO: answerFor<ComboOrder>('combo'),
  TRIP_ORDER_INFO: answerFor<TripOrder>('trip'),
  SEE_ORDER_INFO: answerFor<PackageOrder>('golfAndHotel'),
  GET_ACTIVITY_LIST_V3: ({ plan_type }, { language }) => {
    const say = sayIn(language)
    const limit_discount = (plan_type === 'SKIING' ? skiSales : flashSales).slice(0, 8).map(sale => ({
      wxa_id: sale.id,
      title_img: pictureAddress(sale.picture),
      surplus_time: secondsLeft(sale),
      combo_name: say(sale.name),
      combo_vice_title: say(sale.subtitle),
      region_name: placeLine([sale.place.name, sale.place.within[0]!], say),
      special_price: sale.price,
      combo_price: sale.priceBefore,
    }))
    return { succeed: 1, data: { limit_discount } }
  },
}
