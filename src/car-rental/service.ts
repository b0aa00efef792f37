import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { asks, type Answer } from '@/service/requests'
import type { Shape } from '@/service/shapes'
import type { PackageBase, PackageKey } from './china/service'
import type { Vehicle } from './international/service'

/** An order of the international channel. The list leaves out what stands below the first lines. */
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

/** Of either channel: only the Chinese one has `goods_info`. */
export interface RentalOrder extends Partial<InternationalOrder>, Partial<ChineseOrder> {
  order_sn: string
  /** 0 to be paid, 1 ahead, 2 cancelled, 3 not confirmed yet. */
  status: Flag
  create_time: string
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

/** What an order sends of a quote, and of whoever drives and books. */
export interface SentQuote {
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
  days: number
  book_reference: string
  customer_title: 'Mr' | 'Ms'
  /** The surname; the given name stands in the other one. */
  first_name: string
  last_name: string
  email: string
  telephone_area_code: string
  telephone_no: string
  citizen_country_code: string
  driver_age: number
  remark: string
  flight_no: string
  /** JSON, like the details. */
  extra_service: string
  full_name: string
  mobile_local_area_code: string
  mobile_local: string
  details: string
  order_from: 1
}

export interface SentPackage extends PackageKey {
  partnerPaymentCode: 'homezuchePartner'
  totalAmount: Amount
  onlinePayAmount: Amount
  driver: {
    /** The surname; the given name stands in the other one. */
    firstName: string
    lastName: string
    name: string
    birth: string
    age: number
    /** The number of its type. */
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
  extras: { id: string; count: number }[]
  driver_id: Flag
  goods_info: PackageBase
}

/** Which cards are taken for the deposit, and how much that is. */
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
/** A refusal may bring a code: 4000 is for what can be mended in the form. */
type Made = Answer<{ order_sn?: string; code?: Flag }>

/** Both channels rent out cars in the same way, with commands of their own: the second of each pair is for people who read simplified Chinese. */
export interface CarRentalCommands {
  ORDERLIST: List
  ZUCHEORDERLIST: List
  ORDERPAYINFO: One<RentalDue>
  ZUCHEORDERINFO: One<RentalDue>
  ORDERDETAIL: One<RentalOrder>
  ZUCHEORDERDETAIL: One<RentalOrder>
  CREATEORDER: { sends: SentQuote; answers: Made }
  ZUCHECREATEORDER: { sends: SentPackage; answers: Made }
  ZUCHEPOLICYDEPOSIT: { sends: PackageKey; answers: Answer<DepositRules> }
  /** The next two are for orders of both channels. */
  CANCELREASON: { sends: object; answers: Answer<{ reason_id: Flag; description: string }[]> }
  BOOKINGCANCEL: { sends: { order_sn: string; reason_id: string; other_reason: string }; answers: Answer }
}

const goods: Shape<OrderedPackage> = { 'car?': { attributes: [{}] }, 'dealer?': { 'promotionTag?': { data: [{}] } } }
const order: Shape<RentalOrder> = { 'goods_info?': goods }
/** Orders of the Chinese channel are told by their goods, also where the service leaves those out. */
const orderInChina = { goods_info: goods } as object as typeof order

export const askCarRental = asks<CarRentalCommands>({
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
