import { serviceNow } from '@/service/clock'
import { openPage } from '@/phone/pages'
import { travelPages } from '@/travel/pages'
import type { FlashOffer, PackageOffer } from './course'

/** Something of the travel pages that is offered beside a course. */
export interface TravelDeal {
  key: string
  picture: string
  title: string
  subtitle?: string
  code: string
  price: number
  /** The moment when a flash sale ends. */
  ends?: number
  open: () => void
}

/** To be called when an answer comes, since the service counts from there. */
export const noteSaleEnds = (sales: FlashOffer[]) =>
  sales.forEach(sale => {
    sale.ends = serviceNow() + sale.surplus_time * 1000
  })

const dealOf = ({ img_url, title, vice_title, currency_code }: Omit<PackageOffer, 'show_price' | 'id'>) => ({
  picture: img_url,
  title,
  subtitle: vice_title,
  code: currency_code,
})

export const flashDeals = (sales: FlashOffer[]): TravelDeal[] =>
  sales.map(sale => ({
    ...dealOf(sale),
    key: `sale ${sale.id}`,
    price: sale.special_price,
    ends: sale.ends,
    open: () => openPage(travelPages.combo, { wxa_id: sale.id }),
  }))

type Packages = 'ball_and_hotel_list' | 'trip_list'
const pages = { ball_and_hotel_list: travelPages.golfPackage, trip_list: travelPages.plainPackage }

const packagesOf = (kind: Packages, packages: PackageOffer[]): TravelDeal[] =>
  packages.map(offer => ({
    ...dealOf(offer),
    key: `${kind} ${offer.id}`,
    price: offer.show_price ?? 0,
    open: () => openPage(pages[kind], { tourism_id: offer.id }),
  }))

export const packageDeals = (record: Record<Packages, PackageOffer[]>) => [
  ...packagesOf('ball_and_hotel_list', record.ball_and_hotel_list),
  ...packagesOf('trip_list', record.trip_list),
]
