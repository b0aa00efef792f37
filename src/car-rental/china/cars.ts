import { $t } from '@/locales'
import { readRows } from '@/phone/faults'
import { openPage } from '@/phone/pages'
import { is } from '@/service/flags'
import type { Amount } from '@/service/money'
import { noAnswer, reasonOf, succeeded } from '@/service/requests'
import { pageOf } from '@/ui/list/paged-list'
import { countIn } from '../car-count'
import type { CarFinder } from '../channels'
import { includedTerm } from '../included'
import { isSet } from '../is-set'
import { carRentalPages } from '../pages'
import { chosenPeriod } from '../period/chosen-period'
import { comingPeriod } from '../period/rental-period'
import { chosenPlaces } from '../places/rental-place'
import type { CarFacts, CarGroup } from '../rented-car'
import { driverCountry, usualAge, type RentalSearch } from '../search/rental-search'
import { notePeriod } from './found-periods'
import { chinesePlaces } from './places'
import { askChina, type FoundPackages, type PackageGroup, type PackageShop, type RentalPackage } from './service'

const same = (one: number | string, other: number | string) => String(one) === String(other)

const featuresOf = ({ productInfo, feature }: RentalPackage, transmission: PackageGroup['transmission']) => [
  ...countIn('carSeats', productInfo.seat),
  ...countIn('carBags', productInfo.trunkNum),
  ...countIn('carDoors', productInfo.door),
  ...(is(transmission, 1) ? [{ icon: 'gearbox', text: $t('gearAutomatic') }] : []),
  ...(is(transmission, 2) ? [{ icon: 'gearbox', text: $t('gearManual') }] : []),
  ...(String(productInfo.airConditioner) === '0' ? [{ icon: 'wind', text: $t('withoutCooling') }] : []),
  ...(isSet(feature.isHybrid) ? [{ icon: 'bolt', text: $t('hybridCar') }] : []),
  ...(isSet(feature.isElectric) ? [{ icon: 'bolt', text: $t('electricCar') }] : []),
]

const carOf = (found: RentalPackage, group: Partial<PackageGroup> = {}): CarFacts => ({
  name: group.carName ?? '',
  group: isSet(found.productInfo.isFix) ? 'fixed' : 'similar',
  type: group.featureCarModel,
  picture: group.carImage,
  features: featuresOf(found, group.transmission),
})

/** Scores come as numbers, or as texts like "4.8分". */
export const scoreIn = (told?: Amount) => Number.parseFloat(String(told)) || undefined

const shopFacts = ({
  logo,
  score,
  comment,
  dealerType,
  shopAddress,
  license,
  commentTag = [],
}: Partial<PackageShop>) => ({
  logo,
  score: scoreIn(score),
  praise: comment,
  company: dealerType,
  address: shopAddress,
  licence: license && isSet(license.type) ? license.cn : undefined,
  tags: commentTag,
})

/** A package names its car, its shop and its tags; they stand beside the list. */
const joined =
  ({ group, shopList, tagList }: FoundPackages, clid: string) =>
  (found: RentalPackage): CarGroup => {
    const { id, bid, unitPrice, tag } = found
    const shop = shopList.find(one => same(one.id, found.pickupShopId)) ?? {}
    const offer = {
      ...shopFacts(shop),
      included: tagList.policy
        .filter(({ key }) => tag.policy.some(own => same(own, key)))
        .map(({ text }) => includedTerm(text)),
      price: { code: 'CNY', amount: unitPrice },
      open: () => openPage(carRentalPages.carDetailChina, { id, clid, bid }),
    }
    return {
      car: carOf(
        found,
        group.find(one => same(one.groupId, found.groupId)),
      ),
      front: offer,
      offers: [offer],
    }
  }

/** A search is built first, and its cars are asked for by its identifier. */
export const buildSearch = async ({ pickUp, dropOff, period }: RentalSearch) => {
  const answer = await askChina('ZUCHESEARCHBUILD', {
    pickupLandmark: pickUp?.code ?? '',
    dropoffLandmark: dropOff?.code ?? '',
    fromDate0: period.startDate,
    fromDate1: period.startTime,
    toDate0: period.endDate,
    toDate1: period.endTime,
  })
  if (!succeeded(answer) || !answer.data.clid) return { refused: reasonOf(answer) }
  const clid = String(answer.data.clid)
  notePeriod(clid, period)
  return { clid }
}

const namesOf = async (clid: string) => {
  const answer = await askChina('ZUCHESEARCHINFO', { clid }).catch(noAnswer)
  const { pickupLandmarkCn, dropoffLandmarkCn } = (answer && succeeded(answer) && answer.data) || {}
  return { pickUp: pickupLandmarkCn, dropOff: dropoffLandmarkCn }
}

export const chineseCars = ({ clid: opened = '' }: Partial<Record<string, string>>): CarFinder => {
  const first: RentalSearch = {
    ...chosenPlaces(chinesePlaces),
    period: comingPeriod(chosenPeriod.get(), 3),
    age: usualAge,
    nationality: driverCountry.get() || 'CN',
  }
  let built: { search: RentalSearch; clid: string } | undefined = { search: first, clid: opened }
  return {
    first,
    names: () => namesOf(opened),
    find: async search => {
      if (search !== built?.search) {
        const answer = await buildSearch(search)
        if (answer.refused !== undefined) return answer
        built = { search, clid: answer.clid }
      }
      const { clid } = built
      const page = pageOf(await askChina('ZUCHESEARCHLIST', { id: clid }), ({ data }) =>
        readRows(data.packages, joined(data, clid)),
      )
      // It does not hold for ever: the next try builds it anew.
      if ('refused' in page) built = undefined
      return page
    },
  }
}
