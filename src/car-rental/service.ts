import { createChange } from '@/service/change'
import { type Flag, is } from '@/service/flags'
import type { Amount } from '@/service/money'
import { createAsk, type Answer, dataOf, hasRecord } from '@/service/requests'
import type { Shape } from '@/service/shapes'
import type { PackageBase, PackageKey } from './china/service'
import type { Vehicle } from './international/service'

/** An order of the international channel. The order list only has the fields above the blank line. */
interface InternationalOrder {
  vehicle_name: string
  pickup_date: string
  pickup_time: string
  pickup_address: string
  dropoff_date: string
  dropoff_time: string
  dropoff_address: string
  currency: string
  total_price: Amount

  pay_amount: Amount
  days: Amount
  image_url: string
  vehicle_info: Omit<Vehicle, 'vehicle_name'>
  pickup_name: string
  pickup_lat: Amount
  pickup_lng: Amount
  dropoff_name: string
  dropoff_lat: Amount
  dropoff_lng: Amount
  full_name: string
  email: string
  mobile: string
  mobile_local: string
  flight_no: string
  remark: string
}

/** The package as it was ordered. */
export type OrderedPackage = PackageKey & {
  car?: PackageBase['car']
  dealer?: PackageBase['dealer'] & { dealerCn?: string }
  travel?: PackageBase['travel'] & { days?: Amount }
}

/** An order of the Chinese channel, in CNY. */
interface ChineseOrder {
  goods_info: OrderedPackage
  total_amount: Amount
  online_pay_amount: Amount
  contact_name: string
  contact_phone: string
  email: string
  mobile_local: string
  flight_no: string
  demand: string
}

/** An order of either channel. Only the Chinese one has `goods_info`. */
export interface RentalOrder extends Partial<InternationalOrder>, Partial<ChineseOrder> {
  order_sn: string
  /** 0 unpaid, 1 upcoming, 2 cancelled, 3 awaiting confirmation. */
  status: Flag
  create_time: string
}

/** Cards from abroad are charged in the order's own currency, everything else in CNY. */
export interface RentalDue {
  order_sn: string
  /** Sent when requesting the payment secret. */
  order_type: Flag
  rmb_amount: Amount
  due_amount: Amount
  currency: string
  /** Surcharges in per cent. Only the Chinese channel has the second. */
  allinpay_addition_fee: Amount
  lakalapay_addition_fee?: Amount
}

export interface InternationalOrderRequest {
  total_price: Amount
  currency: string
  driver_id: Flag
  vehicle_name: string
  image_url?: string
  passengers?: Amount
  pickup_name?: string
  pickup_address?: string
  pickup_lat?: Amount
  pickup_lng?: Amount
  pickup_date: string
  pickup_time: string
  dropoff_name?: string
  dropoff_address?: string
  dropoff_lat?: Amount
  dropoff_lng?: Amount
  dropoff_date: string
  dropoff_time: string
  days: Amount
  book_reference: string
  customer_title: 'Mr' | 'Ms'
  /** The surname; `last_name` is the given name. */
  first_name: string
  last_name: string
  email: string
  telephone_area_code: string
  telephone_no: string
  citizen_country_code: string
  driver_age: number
  remark: string
  flight_no: string
  /** JSON, like `details`. */
  extra_service: string
  full_name: string
  mobile_local_area_code: string
  mobile_local: string
  details: string
  order_from: 1
}

export interface ChinaOrderRequest extends PackageKey {
  partnerPaymentCode: 'homezuchePartner'
  totalAmount: Amount
  onlinePayAmount: Amount
  driver: {
    /** The surname; `lastName` is the given name. */
    firstName: string
    lastName: string
    name: string
    birth: string
    age: number
    /** Identifier of the licence type. */
    license: Flag
  }
  contact: {
    userTitle: 'male' | 'female'
    name: string
    phoneCode: string
    phone: string
    localPhoneCode: string
    localPhone: string
    email: string
    flightNo: string
  }
  demand: string
  extras: { id: string; count: Amount }[]
  driver_id: Flag
  goods_info: PackageBase
}

/** The deposit, and the cards accepted for it. */
export interface DepositRules {
  desc: {
    data: {
      title?: string
      creditDesc?: string
      content: {
        cardContent: { unSupportData?: { title?: string; img?: string }; imgs: string[] }
        depositSummary?: string
        otherContent?: string
      }
    }[]
    cnNode?: { title?: string; content?: string }
  }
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
/** Refusals may have a code: 4000 means that the user can fix the form. */
type Made = Answer<{ order_sn?: string; code?: Flag }>

/** Both channels have the same commands: the ones with `ZUCHE` belong to the Chinese channel. */
export interface CarRentalCommands {
  ORDERLIST: List
  ZUCHEORDERLIST: List
  ORDERPAYINFO: One<RentalDue>
  ZUCHEORDERINFO: One<RentalDue>
  ORDERDETAIL: One<RentalOrder>
  ZUCHEORDERDETAIL: One<RentalOrder>
  CREATEORDER: { sends: InternationalOrderRequest; answers: Made }
  ZUCHECREATEORDER: { sends: ChinaOrderRequest; answers: Made }
  ZUCHEPOLICYDEPOSIT: { sends: PackageKey; answers: Answer<DepositRules> }
  /** The next two are used by both channels. */
  CANCELREASON: { sends: object; answers: Answer<{ reason_id: Flag; description: string }[]> }
  BOOKINGCANCEL: { sends: { order_sn: string; reason_id: string; other_reason: string }; answers: Answer }
}

const goods: Shape<OrderedPackage> = { 'car?': { attributes: [{}] }, 'dealer?': { 'promotionTag?': { data: [{}] } } }
const order: Shape<RentalOrder> = { 'goods_info?': goods }
/** Orders of the Chinese channel are recognised by `goods_info`, so it is added where the service leaves it out. */
const orderInChina = { goods_info: goods } as object as typeof order

export const askCarRental = createAsk<CarRentalCommands>({
  ORDERLIST: { data: { list: [order] } },
  ZUCHEORDERLIST: { data: { list: [orderInChina] } },
  ORDERPAYINFO: { data: {} },
  ZUCHEORDERINFO: { data: {} },
  ORDERDETAIL: { data: order },
  ZUCHEORDERDETAIL: { data: orderInChina },
  CREATEORDER: { data: {} },
  ZUCHECREATEORDER: { data: {} },
  ZUCHEPOLICYDEPOSIT: { data: { desc: { data: [{ content: { cardContent: { imgs: [] } } }] } } },
  CANCELREASON: { data: [{}] },
})

export const changeRental = createChange<CarRentalCommands>({
  BOOKINGCANCEL: {
    isDone: async ({ order_sn }) => {
      const asked = (['ORDERDETAIL', 'ZUCHEORDERDETAIL'] as const).map(key => askCarRental(key, { order_sn }))
      const answers = await Promise.all(asked)
      return is(dataOf(answers.find(hasRecord) ?? answers[0]!).status, 2)
    },
  },
})
