import type { Id } from '@/service/id'
import { readAmount } from '@/locales/amounts'
import { serviceNow } from '@/service/clock'
import type { Amount } from '@/service/money'

/** Related offers: hotels, sales and packages. The domains add where each leads. */

export interface NearbyHotel {
  hotel_id: Id
  img_url: string
  hotel_score: string
  hotel_name: string
  star_rating: Amount
  currency_code: string
  reference_price: Amount
}

interface TravelOffer {
  id: Id
  /** Can be missing in lists. */
  img_url: string
  title: string
  vice_title?: string
  currency_code: string
}

/** A combo in a flash sale. */
export interface FlashOffer extends TravelOffer {
  special_price: Amount
  /** Before the sale. */
  show_price?: Amount
  /** Seconds until the sale ends, counted from the answer. */
  surplus_time: Amount
}
/** With its end in milliseconds, which `noteSaleEnds` sets. */
type TimedSale = FlashOffer & { ends?: number }

/** A golf-and-hotel package or a plain one. */
export interface PackageOffer extends TravelOffer {
  show_price: Amount
}

/** An offer in a strip or a grid. */
export interface Offered {
  key: string
  picture: string
  title: string
  subtitle?: string
  note?: string
  /** The currency. */
  code: string
  /** Undefined if unknown, 0 if it is on request. */
  price?: Amount
  /** The price before a discount. */
  before?: Amount
  /** `price` is the lowest of several. */
  from?: boolean
  /** The end of a flash sale, in milliseconds. */
  ends?: number
  score?: Amount
  stars?: number
  open: () => unknown
}
type OfferContent = Omit<Offered, 'open'>

/** The end of a sale in milliseconds, from the seconds left. */
export const saleEnd = (surplusTime?: Amount) => {
  const end = serviceNow() + readAmount(surplusTime) * 1000
  return Number.isNaN(end) ? undefined : end
}

/** Call this as soon as the answer arrives, as the seconds left count from then. */
export const noteSaleEnds = (sales: TimedSale[]) =>
  sales.forEach(sale => {
    sale.ends = saleEnd(sale.surplus_time)
  })

const offerOf = ({ img_url, title, vice_title, currency_code }: Omit<TravelOffer, 'id'>) => ({
  picture: img_url,
  title,
  subtitle: vice_title,
  code: currency_code,
})

export const saleOf = (sale: TimedSale) =>
  ({
    ...offerOf(sale),
    key: `sale ${sale.id}`,
    price: sale.special_price,
    before: sale.show_price,
    ends: sale.ends,
  }) satisfies OfferContent

export const packageOf = (offer: PackageOffer, kind = 'package') =>
  ({ ...offerOf(offer), key: `${kind} ${offer.id}`, price: offer.show_price ?? 0 }) satisfies OfferContent

export const hotelOf = (hotel: NearbyHotel, index: number): OfferContent => ({
  key: `${index} ${hotel.hotel_id}`,
  picture: hotel.img_url,
  title: hotel.hotel_name,
  code: hotel.currency_code,
  price: readAmount(hotel.reference_price) || undefined,
  from: true,
  score: hotel.hotel_score,
  stars: Math.trunc(readAmount(hotel.star_rating)) || undefined,
})
