import { readAmount } from '@/locales/amounts'
import { serviceNow } from '@/service/clock'
import type { Amount } from '@/service/money'

/** What is offered around a thing that can be booked. The domain says where each leads. */

export interface NearbyHotel {
  hotel_id: number
  img_url: string
  hotel_score: string
  hotel_name: string
  star_rating: number
  currency_code: string
  reference_price: number
}

interface TravelOffer {
  id: number
  /** Lists may come without. */
  img_url: string
  title: string
  vice_title?: string
  currency_code: string
}

/** A combo on sale for a short time. */
export interface FlashOffer extends TravelOffer {
  special_price: number
  /** Before the sale. */
  show_price?: number
  /** Seconds until the sale ends, counted from the answer. */
  surplus_time: number
  /** The moment itself, noted when the answer came. */
  ends?: number
}

/** A golf-and-hotel package or a plain one. */
export interface PackageOffer extends TravelOffer {
  show_price: number
}

/** One of several in a strip to scroll through sideways, or in a grid. */
export interface Offered {
  key: string
  picture: string
  title: string
  subtitle?: string
  /** One more line. */
  note?: string
  code: string
  /** Nothing where none is known, 0 where it has to be asked for. */
  price?: Amount
  before?: Amount
  /** The lowest of several. */
  from?: boolean
  /** The moment when a flash sale ends. */
  ends?: number
  score?: Amount
  stars?: number
  open: () => unknown
}
type Told = Omit<Offered, 'open'>

/** When a sale ends that has so many seconds left. Nothing where the service does not say. */
export const saleEnd = (surplusTime?: Amount) => {
  const end = serviceNow() + readAmount(surplusTime) * 1000
  return Number.isNaN(end) ? undefined : end
}

/** To be called when an answer comes, since the service counts from there. */
export const noteSaleEnds = (sales: FlashOffer[]) =>
  sales.forEach(sale => {
    sale.ends = saleEnd(sale.surplus_time)
  })

const offerOf = ({ img_url, title, vice_title, currency_code }: Omit<TravelOffer, 'id'>) => ({
  picture: img_url,
  title,
  subtitle: vice_title,
  code: currency_code,
})

export const saleOf = (sale: FlashOffer) =>
  ({
    ...offerOf(sale),
    key: `sale ${sale.id}`,
    price: sale.special_price,
    before: sale.show_price,
    ends: sale.ends,
  }) satisfies Told

export const packageOf = (offer: PackageOffer, kind = 'package') =>
  ({ ...offerOf(offer), key: `${kind} ${offer.id}`, price: offer.show_price ?? 0 }) satisfies Told

export const hotelOf = (hotel: NearbyHotel, place: number): Told => ({
  key: `${place} ${hotel.hotel_id}`,
  picture: hotel.img_url,
  title: hotel.hotel_name,
  code: hotel.currency_code,
  price: readAmount(hotel.reference_price) || undefined,
  from: true,
  score: hotel.hotel_score,
  stars: Math.trunc(hotel.star_rating) || undefined,
})
