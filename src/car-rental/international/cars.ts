import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import { readRows } from '@/phone/faults'
import { pageOf } from '@/ui/list/paged-list'
import { capacity } from '../capacity'
import type { CarFinder } from '../channels'
import { includedTerm } from '../rental-terms'
import { comingPeriod } from '../period/rental-period'
import { carRentalPages } from '../pages'
import { chosenPlaces, type RentalPlace } from '../places/rental-place'
import { readJson } from '@/service/read-json'
import type { CarFacts, CarGroup, SupplierOffer } from '../found-cars'
import { defaultAge, type RentalSearch, type CompleteSearch } from '../search/rental-search'
import { getLangAndCurrency } from './money'
import { internationalPlaces } from './places'
import { askInternational, type CarSearchRequest, type Quote, type Vehicle } from './service'

const gears = { 1: 'gearAutomatic', 0: 'gearManual' } as const
const fuels = { 2: 'hybridCar', 3: 'electricCar' } as const

/** The feature that a flag stands for, if any. */
const featureFor = <Key extends string>(icon: string, flag: Vehicle['doors'], texts: Partial<Record<string, Key>>) => {
  const key = texts[String(flag)]
  return key ? [{ icon, key }] : []
}

export const carOf = (vehicle: Vehicle, group?: string): CarFacts => ({
  name: vehicle.vehicle_name,
  group,
  type: vehicle.cartype_name,
  picture: vehicle.image_url,
  features: [
    ...capacity('carSeats', vehicle.passengers),
    ...capacity('carBags', vehicle.baggage),
    ...capacity('carDoors', vehicle.doors),
    ...[
      ...featureFor('gearbox', vehicle.transmission, gears),
      ...featureFor('wind', vehicle.air_conditioner, { 0: 'withoutCooling' } as const),
      ...featureFor('bolt', vehicle.fuel_type, fuels),
    ].map(({ icon, key }) => ({ icon, text: $t(key) })),
  ],
})

const offerOf = ({ quote_info, location_info, package_info, price_info, reference_info }: Quote): SupplierOffer => ({
  logo: quote_info.vendor_image,
  address: location_info.pickup?.address,
  tags: [],
  included: package_info.map(({ name }) => includedTerm(name)),
  price: { code: price_info.currency, amount: price_info.daily_price },
  open: () =>
    openPage(carRentalPages.carDetail, {
      book_reference: reference_info.book_reference,
      daily_price: price_info.daily_price,
    }),
})

export const groupOf = ({ quote, list }: { quote: Quote; list: Quote[] }): CarGroup => {
  const { vehicle_info, quote_info } = quote
  return {
    car: carOf(vehicle_info, quote_info.group_type),
    featured: offerOf(quote),
    // Only the quotes of `list` have their supplier's logo.
    offers: list.map(offerOf),
    singleSupplier: list.length < 2,
  }
}

export const carSearchRequest = ({ pickUp, dropOff, period, age, nationality }: CompleteSearch): CarSearchRequest => ({
  pickup_date: period.startDate,
  pickup_time: period.startTime,
  dropoff_date: period.endDate,
  dropoff_time: period.endTime,
  citizen_country_code: nationality,
  driver_age: age,
  dropoff_iata: dropOff.code,
  pickup_iata: pickUp.code,
  pickup_lat: pickUp.latitude ?? '',
  pickup_lng: pickUp.longitude ?? '',
  dropoff_lat: dropOff.latitude ?? '',
  dropoff_lng: dropOff.longitude ?? '',
})

/** The query has no place names: they are taken from the chosen place if its code matches. */
const placeIn = (code = '', latitude: string | number = '', longitude: string | number = '', chosen?: RentalPlace) =>
  chosen?.code === code ? chosen : { id: code, name: code, code, latitude, longitude, record: {} }

const firstSearch = (item1?: string): RentalSearch => {
  const request = readJson<CarSearchRequest>(item1)
  const { pickUp, dropOff } = chosenPlaces(internationalPlaces)
  const { pickup_date = '', pickup_time = '', dropoff_date = '', dropoff_time = '' } = request
  const period = { startDate: pickup_date, startTime: pickup_time, endDate: dropoff_date, endTime: dropoff_time }
  return {
    pickUp: placeIn(request.pickup_iata, request.pickup_lat, request.pickup_lng, pickUp),
    dropOff: placeIn(request.dropoff_iata, request.dropoff_lat, request.dropoff_lng, dropOff),
    period: comingPeriod(period, 3),
    age: request.driver_age ?? defaultAge,
    nationality: request.citizen_country_code ?? 'CN',
  }
}

export const internationalCars = ({ item1 }: Partial<Record<string, string>>): CarFinder => ({
  first: firstSearch(item1),
  find: async search => {
    const request = { ...carSearchRequest(search as CompleteSearch), channel: 'm' as const, ...getLangAndCurrency() }
    return pageOf(await askInternational('CARRENTAL_SEARCH', request), ({ data }) => readRows(data, groupOf))
  },
})
