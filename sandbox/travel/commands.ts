/*
 * Answers travel commands: the three order lookups share `answerFor`, each with its own vertical
 * and record type, while the activity list is built per request in the caller's language.
 */
import type { ComboOrder, PackageOrder, TravelCommands, TripOrder } from '@/travel/service'
import { answerFor } from '../booking/listed'
import type { Answers } from '../commands'
import { sayIn } from '../words'
import { travelOffers } from './home'

export const travel: Answers<TravelCommands> = {
  LIMIT_COMBO_ORDER_INFO: answerFor<ComboOrder>('combo'),
  TRIP_ORDER_INFO: answerFor<TripOrder>('trip'),
  SEE_ORDER_INFO: answerFor<PackageOrder>('golfAndHotel'),
  GET_ACTIVITY_LIST_V3: ({ plan_type }, { language }) => ({
    succeed: 1,
    data: travelOffers(sayIn(language), plan_type),
  }),
}
