import { packageOf, saleOf, type FlashOffer, type Offered, type PackageOffer } from '@/booking/offers/offered'
import { openPage } from '@/phone/pages'
import { travelPages } from '@/travel/pages'

export const flashDeals = (sales: FlashOffer[]): Offered[] =>
  sales.map(sale => ({ ...saleOf(sale), open: () => openPage(travelPages.combo, { wxa_id: sale.id }) }))

type Packages = 'ball_and_hotel_list' | 'trip_list'
const pages = { ball_and_hotel_list: travelPages.golfPackage, trip_list: travelPages.plainPackage }

const packagesOf = (kind: Packages, packages: PackageOffer[]): Offered[] =>
  packages.map(offer => ({
    ...packageOf(offer, kind),
    open: () => openPage(pages[kind], { tourism_id: offer.id }),
  }))

export const packageDeals = (record: Record<Packages, PackageOffer[]>) => [
  ...packagesOf('ball_and_hotel_list', record.ball_and_hotel_list),
  ...packagesOf('trip_list', record.trip_list),
]
