import { packageOf, saleOf, type FlashOffer, type Offered, type PackageOffer } from '@/booking/offers/offered'
import { openPage } from '@/phone/pages'
import { travelPages } from '@/travel/pages'

/** Something of the travel pages that is offered beside a course. */
export interface TravelDeal extends Offered {
  price: number
}

export const flashDeals = (sales: FlashOffer[]): TravelDeal[] =>
  sales.map(sale => ({ ...saleOf(sale), open: () => openPage(travelPages.combo, { wxa_id: sale.id }) }))

type Packages = 'ball_and_hotel_list' | 'trip_list'
const pages = { ball_and_hotel_list: travelPages.golfPackage, trip_list: travelPages.plainPackage }

const packagesOf = (kind: Packages, packages: PackageOffer[]): TravelDeal[] =>
  packages.map(offer => ({
    ...packageOf(offer, kind),
    open: () => openPage(pages[kind], { tourism_id: offer.id }),
  }))

export const packageDeals = (record: Record<Packages, PackageOffer[]>) => [
  ...packagesOf('ball_and_hotel_list', record.ball_and_hotel_list),
  ...packagesOf('trip_list', record.trip_list),
]
