import { carServicePages } from '@/car-service/pages'
import { clubMarketPages } from '@/club-market/pages'
import { openCommunity } from '@/community/pages'
import { golfPages } from '@/golf/pages'
import { hotelsPages } from '@/hotels/pages'
import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import { skiPages } from '@/ski/pages'
import { travelPages } from '@/travel/pages'
import { openCard } from './card-entry'
import golf from './pictures/golf.webp'
import hotel from './pictures/hotel.webp'
import travel from './pictures/travel.webp'

/** The texts are functions so that they follow the language. */
export const categories = [
  { picture: golf, text: () => $t('index.category.golf'), open: () => openPage(golfPages.golfHome) },
  { picture: hotel, text: () => $t('index.category.hotel'), open: () => openPage(hotelsPages.hotelHome) },
  { picture: travel, text: () => $t('index.category.travel'), open: () => openPage(travelPages.travelHome) },
]

export const shortcuts = [
  { icon: 'car', text: () => $t('carRentalCar'), open: () => openPage(carServicePages.carHome) },
  { icon: 'transfer', text: () => $t('CAR_TITLE'), open: () => openPage(carServicePages.carHome, { type: 'car' }) },
  { icon: 'membership', text: () => $t('MEMBERSHIP'), open: () => openPage(clubMarketPages.marketHome) },
  { icon: 'ski', text: () => $t('index.category.ski'), open: () => openPage(skiPages.skiHome) },
  { icon: 'card', text: () => 'QLM', open: openCard },
  { icon: 'flame', text: () => $t('COMMUNITY_HOT'), open: () => openCommunity('hotTopics') },
  { icon: 'trophy', text: () => $t('TOP100_TEXT4'), open: () => openCommunity('ranking') },
]
