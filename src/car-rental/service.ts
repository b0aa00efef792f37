import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { asks, type Answer } from '@/service/requests'

/**
 * An order of a rented car, as its list and its pay page get it: the Chinese channel has `goods_info`, the
 * international one the other fields.
 */
export interface RentalOrder {
  order_sn: string
  /** 0 to be paid, 1 ahead, 2 cancelled. */
  status: Flag
  create_time: string
  total_amount?: Amount
  goods_info?: {
    car?: { carName: string }
    travel?: { pickup?: { dateTime: string; pickupCn: string }; dropoff?: { dateTime: string; dropoffCn: string } }
  }
  vehicle_name?: string
  pickup_date?: string
  pickup_time?: string
  pickup_address?: string
  dropoff_date?: string
  dropoff_time?: string
  dropoff_address?: string
  currency?: string
  total_price?: Amount
}

/** Cards from abroad are charged in the order's own currency, everything else in CNY. */
export interface RentalDue {
  order_sn: string
  /** What the service calls secrets for this order. */
  order_type: number
  rmb_amount: Amount
  due_amount: Amount
  currency: string
  /** Per cent on top. Only the Chinese channel tells the second. */
  allinpay_addition_fee: Amount
  lakalapay_addition_fee?: Amount
}

interface List {
  /** `status` -1 is for all. */
  sends: { page: number; limit: 5; status: '-1' | '0' | '1' | '2' }
  answers: Answer<{ list: RentalOrder[] }>
}
interface One<Data> {
  sends: { order_sn: string }
  answers: Answer<Data>
}

/** Both channels rent out cars in the same way, with commands of their own: the second of each pair is for people who read simplified Chinese. */
export interface CarRentalCommands {
  ORDERLIST: List
  ZUCHEORDERLIST: List
  ORDERPAYINFO: One<RentalDue>
  ZUCHEORDERINFO: One<RentalDue>
  ORDERDETAIL: One<RentalOrder>
  ZUCHEORDERDETAIL: One<RentalOrder>
}

export const askCarRental = asks<CarRentalCommands>({
  ORDERLIST: { data: { list: [{}] } },
  ZUCHEORDERLIST: { data: { list: [{}] } },
  ORDERPAYINFO: { data: {} },
  ZUCHEORDERINFO: { data: {} },
  ORDERDETAIL: { data: {} },
  ZUCHEORDERDETAIL: { data: {} },
})
