/*
 * Declares the commands for hotel orders with what they send and answer, and creates the functions
 * that send them. `askHotelOrder` sends a command and returns its answer; `changeHotelOrder` is
 * for cancelling, and can check with the order itself whether the change was made.
 */
import { hotelOrderStates } from './states'
import { languageCode } from '@/locales/languages'
import { createChange } from '@/service/change'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { createAsk, dataOf } from '@/service/requests'
import type { HotelOrderRequest } from '../order-form/submit/stay-request'
import type { RoomPriceRequest, RoomPrice } from '../order-form/room-price'
import type { HotelAnswer } from '../service'
import type { HotelOrder } from './hotel-order'

/** The member's prepaid card. */
export interface HotelWallet {
  qlm: { is_open_up?: Flag | boolean; balance?: Amount }
}

/**
 * The keys are the service's own command names, so their spelling must stay as it is.
 */
export interface HotelOrderCommands {
  /** The current price of a plan, for one room. */
  HOTEL_ROOM_PRICE: { sends: RoomPriceRequest; answers: HotelAnswer<RoomPrice> }
  USER_WALLET: { sends: object; answers: HotelAnswer<HotelWallet> }
  /**
   * The ID may come as a number, though other commands take it as a text.
   */
  HOTEL_CREATE_ORDER: { sends: HotelOrderRequest; answers: HotelAnswer<{ order_id?: string | number }> }
  /** The order's ID is part of the URL. */
  HOTEL_ORDER_INFO: { sends: { lan_type: string }; answers: HotelAnswer<HotelOrder> }
  /** The reason is a text in the user's language. */
  HOTEL_CANCLE: { sends: { order_id: string; cancel_reason: string }; answers: HotelAnswer<unknown> }
}

/**
 * The samples outline the nested objects and lists of the answers. Keep them in step with the
 * types above when an answer gets a new nested part.
 */
export const askHotelOrder = createAsk<HotelOrderCommands>({
  HOTEL_ROOM_PRICE: {
    data: {
      hotel_info: {},
      room_type_info: {},
      plan_info: { checkin_time_interval: [{}] },
      supplier_info: {},
      price_list: [{}],
    },
  },
  USER_WALLET: { data: { qlm: {} } },
  HOTEL_CREATE_ORDER: { data: {} },
  HOTEL_ORDER_INFO: { data: { checkin_person_list: [], button_info: {} } },
})

export const changeHotelOrder = createChange<HotelOrderCommands>({
  HOTEL_CANCLE: {
    // Reads the order anew and goes by its state. Both statuses under the tab 'cancelled' count as
    // done; an unknown status doesn't.
    isDone: async sent => {
      const answer = await askHotelOrder('HOTEL_ORDER_INFO', { lan_type: languageCode() }, { id: sent.order_id })
      return hotelOrderStates[dataOf(answer).hotel_order_status]?.tab === 'cancelled'
    },
  },
})
