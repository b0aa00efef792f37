import type {
  InternationalCommands,
  InternationalPlace,
  Quote,
  QuoteDetails,
  Vehicle,
} from '@/car-rental/international/service'
import { hundredths } from '@/service/money'
import { refuse, type Answers, type Caller } from '../commands'
import { inVaryingFormat } from '../varying-format'
import { tradedCurrency } from '../money'
import { countriesIn } from '../pickers/country-names'
import { pictureAddress } from '../pictures/address'
import { sayIn, type Say, type Words } from '../words'
import { costOf, extrasOf } from './cost'
import type { Model } from './models'
import { includedIn, offerNamed, offersFor, type CarOffer } from './offers'
import { findRentalPlaces } from './place-search'
import type { RentalPlace } from './places'
import { beginSearch, isExpired, searchOf } from './searches'
import type { Store } from './stores'
import { covers, included, notes, rentalReasons } from './words'

const office: Words = ['City office', '市区门店', 'Stadtbüro', '市内営業所', '시내 영업소']

const placeRecord = ({ code, kind, name, town, latitude, longitude }: RentalPlace, say: Say): InternationalPlace => ({
  id: code,
  iata: Number(code) || code,
  latitude,
  longitude,
  ...(kind === 'airport'
    ? { location_in: 'airport', airport_name: say(name) }
    : { location_in: 'downtown', state_name: say(name), vendor_name: say(office) }),
  city_name: say(town.name),
  state_code: town.country.code === 'US' ? 'US' : '',
  region_name: say(town.country.name),
  region_code: town.country.code,
})

const fuels = { petrol: 1, hybrid: 2, electric: 3 }

const vehicle = (model: Model, say: Say): Vehicle => ({
  vehicle_name: model.name,
  cartype_name: say(model.class),
  passengers: model.seats,
  baggage: model.bags,
  doors: model.doors,
  transmission: model.automatic ? 1 : 0,
  air_conditioner: model.airConditioned ? 1 : 0,
  fuel_type: fuels[model.fuel],
  image_url: pictureAddress(model.picture),
})

const quoteInfo = ({ model, supplier }: CarOffer) => ({
  group_type: model.fixed ? 'fixed' : 'similar',
  vendor_image: supplier.logo,
})

const quoteOf = (offer: CarOffer, say: Say): Quote => {
  const { currency, dailyPrice } = costOf(offer)
  return {
    vehicle_info: vehicle(offer.model, say),
    quote_info: quoteInfo(offer),
    package_info: includedIn(offer).map(key => ({ name: say(included[key]) })),
    price_info: { currency, daily_price: dailyPrice },
    location_info: { pickup: { address: say(offer.from.address) } },
    reference_info: { book_reference: offer.reference },
  }
}

const cheapestFirst = (one: CarOffer, other: CarOffer) => costOf(one).dailyPrice - costOf(other).dailyPrice

/** Each car with its lowest price. Its suppliers come unsorted. */
const groupsOf = (offers: CarOffer[], say: Say) => {
  const sorted = offers.toSorted(cheapestFirst)
  return [...new Set(sorted.map(({ model }) => model.id))].map(id => {
    const quote = quoteOf(
      sorted.find(({ model }) => model.id === id)!,
      say,
    )
    const list = offers.filter(({ model }) => model.id === id).map(offer => quoteOf(offer, say))
    return inVaryingFormat(id, { quote, list })
  })
}

const storeRecord = ({ name, address, place, openingHours: [from, to], directions }: Store, say: Say) => ({
  name: say(name),
  address: say(address),
  lat: place.latitude,
  lng: place.longitude,
  open_time: to - from === 24 ? '' : `${from}:00–${to}:00`,
  guide: directions ? say(directions) : '',
})

const fuelTip: Words = [
  'Fuel, tolls and extras are paid on the spot.',
  '燃油、过路费和附加服务需到店支付。',
  'Kraftstoff, Maut und Extras werden vor Ort bezahlt.',
  '燃料代、通行料、追加サービスは現地払いです。',
  '연료, 통행료, 추가 서비스는 현지에서 결제합니다.',
]
const idNotice: Words = [
  '<p>Please have your <b>voucher</b> and your passport ready at the desk.</p>',
  '<p>请在柜台出示<b>取车凭证</b>和护照。</p>',
  '<p>Bitte halten Sie am Schalter <b>Gutschein</b> und Reisepass bereit.</p>',
]

export const detailsOf = (offer: CarOffer, requestedCurrency: string, say: Say): QuoteDetails => {
  const { search, supplier, from, to, model } = offer
  const { total, currency, days } = costOf(offer, tradedCurrency(requestedCurrency))
  const [min, max] = supplier.ages
  return {
    vehicle_info: vehicle(model, say),
    quote_info: quoteInfo(offer),
    package_info: includedIn(offer).map((key, index) => ({
      id: key === 'cancel' ? 99 : index + 1,
      name: say(included[key]),
    })),
    insurance_info: covers.map(({ name }) => ({ name: say(name) })),
    pickup_date: search.begin.date,
    pickup_time: search.begin.time,
    dropoff_date: search.end.date,
    dropoff_time: search.end.time,
    location_info: { pickup: storeRecord(from, say), dropoff: storeRecord(to, say) },
    price_info: { total_price: total, total_currency: currency },
    driver_age: { can_drive_age: { min, max } },
    tips: [say(fuelTip)],
    other_info: {
      phone_reqs: 1,
      flight_num_reqs: from.place.kind === 'airport' && supplier.id % 4 === 0 ? 1 : 0,
      notice: [say(idNotice)],
    },
    extra_service: extrasOf(offer).map(({ name, currency: local, dailyPrice, maxCount }) => ({
      name: say(name),
      currency: local,
      price: (hundredths(dailyPrice) * Math.min(days, 5)) / 100,
      max_count: maxCount,
    })),
    reference_info: { book_reference: offer.reference },
  }
}

/** Answers with an offer until its price expires. */
const withOffer = <Data>(reference: string, { language }: Caller, tell: (offer: CarOffer, say: Say) => Data) => {
  const [offer, say] = [offerNamed(reference), sayIn(language)]
  return offer && !isExpired(offer.search) ? { succeed: 1, data: tell(offer, say) } : refuse(say(rentalReasons.expired))
}

export const internationalRental: Answers<InternationalCommands> = {
  SEARCHCITY: ({ keywords }, { language }) => {
    const say = sayIn(language)
    const found = findRentalPlaces(keywords).map(place => placeRecord(place, say))
    return {
      succeed: 1,
      data: {
        airport: found.filter(({ location_in }) => location_in === 'airport'),
        downtown: found.filter(({ location_in }) => location_in === 'downtown'),
      },
    }
  },
  NATIONALITY: () => ({
    succeed: 1,
    data: countriesIn('4').map(({ country_code, country_name }) => ({
      region_code: country_code,
      region_en: country_name,
    })),
  }),
  CARRENTAL_SEARCH: (request, { language }) => {
    const say = sayIn(language)
    const built = beginSearch({
      from: request.pickup_iata,
      to: request.dropoff_iata,
      begin: { date: request.pickup_date, time: request.pickup_time },
      end: { date: request.dropoff_date, time: request.dropoff_time },
      age: request.driver_age,
      nationality: request.citizen_country_code,
      currency: tradedCurrency(request.return_currency),
    })
    return 'refused' in built
      ? refuse(say(built.refused))
      : { succeed: 1, data: groupsOf(offersFor(searchOf(built.code)!), say) }
  },
  QUOTEDETAIL: ({ book_reference, currency }, caller) =>
    withOffer(book_reference, caller, (offer, say) => ({
      details: inVaryingFormat(offer.model.id, detailsOf(offer, currency, say)),
    })),
  TERMS: ({ book_reference }, caller) =>
    withOffer(book_reference, caller, ({ supplier }, say) =>
      [
        `<h2>${supplier.name.replace('&', '&amp;')}</h2>`,
        ...notes.map(({ name, text }) => `<h3>${say(name)}</h3><p>${say(text)}</p>`),
      ].join(''),
    ),
}
