/*
 * Builds searches and turns the packages found into the groups of the car list. `buildSearch`
 * exchanges a search for a `clid`, and `chineseCars` remembers which search that `clid` belongs
 * to, so the list can be requested without building again. `carGroupWith` then joins each package
 * with its car and store.
 */
import { $t } from '@/locales'
import { readRows } from '@/phone/faults'
import { openPage } from '@/phone/pages'
import { is } from '@/service/flags'
import { hasId, sameId } from '@/service/id'
import type { Amount, Money } from '@/service/money'
import { noAnswer, reasonOf, succeeded } from '@/service/requests'
import { pageOf } from '@/ui/list/paged-list'
import { capacity } from '../capacity'
import type { CarFinder } from '../channels'
import { includedTerm } from '../rental-terms'
import { isSet } from '../is-set'
import { carRentalPages } from '../pages'
import { chosenPeriod } from '../period/chosen-period'
import { comingPeriod } from '../period/rental-period'
import { chosenPlaces } from '../places/rental-place'
import type { CarFacts, CarGroup } from '../found-cars'
import { driverCountry, defaultAge, type RentalSearch } from '../search/rental-search'
import { notePeriod } from './search-periods'
import { chinesePlaces } from './places'
import { askChina, type FoundPackages, type PackageGroup, type PackageShop, type RentalPackage } from './service'

/**
 * The transmission comes from the group, the rest from the package. A condition that fails spreads
 * an empty array and adds no entry. Air conditioning is mentioned only if it is lacking: `String`
 * lets 0 and "0" match, while a missing value doesn't.
 */
const featuresOf = ({ productInfo, feature }: RentalPackage, transmission: PackageGroup['transmission']) => [
  ...capacity('carSeats', productInfo.seat),
  ...capacity('carBags', productInfo.trunkNum),
  ...capacity('carDoors', productInfo.door),
  ...(is(transmission, 1) ? [{ icon: 'gearbox', text: $t('gearAutomatic') }] : []),
  ...(is(transmission, 2) ? [{ icon: 'gearbox', text: $t('gearManual') }] : []),
  ...(String(productInfo.airConditioner) === '0' ? [{ icon: 'wind', text: $t('withoutCooling') }] : []),
  ...(isSet(feature.isHybrid) ? [{ icon: 'bolt', text: $t('hybridCar') }] : []),
  ...(isSet(feature.isElectric) ? [{ icon: 'bolt', text: $t('electricCar') }] : []),
]

/**
 * If no group matches the package, the default `{}` leaves the name empty and the type and picture
 * undefined.
 */
const carOf = (found: RentalPackage, group: Partial<PackageGroup> = {}): CarFacts => ({
  name: group.carName ?? '',
  group: isSet(found.productInfo.isFix) ? 'fixed' : 'similar',
  type: group.featureCarModel,
  picture: group.carImage,
  features: featuresOf(found, group.transmission),
})

/** Scores are sent as numbers, or as texts such as "4.8分". */
export const readScore = (score?: Amount) => Number.parseFloat(String(score)) || undefined

/** Daily prices are texts, which may contain the currency: "¥151". */
export const dailyPrice = (text?: Amount): Money => ({
  code: /[A-Z]{3}/.exec(String(text))?.[0] ?? 'CNY',
  amount: /\d[\d,.]*/.exec(String(text))?.[0] ?? '',
})

/**
 * Accepts `{}` for a package whose store isn't in the list. A score of 0 or an unreadable one
 * becomes undefined, and the licence text is passed on only if its `type` is set.
 */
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
  score: readScore(score),
  praise: comment,
  company: dealerType,
  address: shopAddress,
  licence: license && isSet(license.type) ? license.cn : undefined,
  tags: commentTag,
})

/** Packages refer to their car, store and tags, which are sent in separate lists. */
const carGroupWith =
  ({ group, shopList, tagList }: FoundPackages, clid: string) =>
  (found: RentalPackage): CarGroup => {
    const { id, bid, unitPrice, tag } = found
    const shop = shopList.find(one => sameId(one.id, found.pickupShopId)) ?? {}
    const offer = {
      ...shopFacts(shop),
      included: tagList.policy.filter(({ key }) => hasId(tag.policy, key)).map(({ text }) => includedTerm(text)),
      price: dailyPrice(unitPrice),
      // The `clid` is the one this list was requested with, so a car opens with its own search
      // even after another has been built.
      open: () => openPage(carRentalPages.carDetailChina, { id, clid, bid }),
    }
    // Packages aren't merged: two offers of the same car give two groups, each with one offer that
    // is also the featured one.
    return {
      car: carOf(
        found,
        group.find(one => sameId(one.groupId, found.groupId)),
      ),
      featured: offer,
      offers: [offer],
    }
  }

/** The service builds a search first. Its cars are then requested by its identifier. */
export const buildSearch = async ({ pickUp, dropOff, period }: RentalSearch) => {
  const answer = await askChina('ZUCHESEARCHBUILD', {
    pickupLandmark: pickUp?.code ?? '',
    dropoffLandmark: dropOff?.code ?? '',
    fromDate0: period.startDate,
    fromDate1: period.startTime,
    toDate0: period.endDate,
    toDate1: period.endTime,
  })
  // An answer that succeeded but has no `clid` counts as a refusal too, since the list can't be
  // requested without it.
  if (!succeeded(answer) || !answer.data.clid) return { refused: reasonOf(answer) }
  // Periods are kept in a `Map`, where 17 and "17" are different keys. As a text, it matches the
  // `clid` that pages get from their query.
  const clid = String(answer.data.clid)
  notePeriod(clid, period)
  return { clid }
}

/**
 * A lost or refused answer leaves both names undefined instead of rejecting.
 */
const namesOf = async (clid: string) => {
  const answer = await askChina('ZUCHESEARCHINFO', { clid }).catch(noAnswer)
  const { pickupLandmarkCn, dropoffLandmarkCn } = (answer && succeeded(answer) && answer.data) || {}
  return { pickUp: pickupLandmarkCn, dropOff: dropoffLandmarkCn }
}

export const chineseCars = ({ clid: opened = '' }: Partial<Record<string, string>>): CarFinder => {
  const first: RentalSearch = {
    ...chosenPlaces(chinesePlaces),
    period: comingPeriod(chosenPeriod.get(), 3),
    age: defaultAge,
    nationality: driverCountry.get() || 'CN',
  }
  // Pairs the first search with the `clid` the page was opened with, so the first `find` requests
  // its list directly.
  let built: { search: RentalSearch; clid: string } | undefined = { search: first, clid: opened }
  return {
    first,
    names: () => namesOf(opened),
    find: async search => {
      // Searches are compared by identity: passing the same object again reuses its `clid`, but a
      // copy with equal values builds a new search.
      if (search !== built?.search) {
        const answer = await buildSearch(search)
        // Compared with undefined, so that an empty reason still counts as a refusal. `built` then
        // keeps its earlier value.
        if (answer.refused !== undefined) return answer
        built = { search, clid: answer.clid }
      }
      const { clid } = built
      const page = pageOf(await askChina('ZUCHESEARCHLIST', { id: clid }), ({ data }) =>
        readRows(data.packages, carGroupWith(data, clid)),
      )
      // The search may have expired, so a retry builds a new one.
      if ('refused' in page) built = undefined
      return page
    },
  }
}
