import type { Id } from '@/service/id'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { createAsk, type Answer } from '@/service/requests'
import type { Shape } from '@/service/shapes'

/** The rental service for all languages except simplified Chinese. */

/** An airport or a city office. A chosen place is stored as sent. */
export interface InternationalPlace {
  id: Id
  location_in: 'airport' | 'downtown'
  /** Identifies the place in a search. */
  iata: number | string
  latitude: number | string
  longitude: number | string
  airport_name?: string
  state_name?: string
  vendor_name?: string
  city_name?: string
  state_code?: string
  region_name?: string
  region_code?: string
}

/** Also the car list's query, as JSON. */
export interface CarSearchRequest {
  pickup_date: string
  pickup_time: string
  dropoff_date: string
  dropoff_time: string
  /** Country code. */
  citizen_country_code: string
  /** "30~60", or an age. */
  driver_age: number | string
  dropoff_iata: string
  pickup_iata: string
  pickup_lat: number | string
  pickup_lng: number | string
  dropoff_lat: number | string
  dropoff_lng: number | string
}

export interface Vehicle {
  vehicle_name: string
  cartype_name?: string
  passengers?: Amount
  baggage?: Amount
  doors?: Amount
  /** 1 automatic, 0 manual. */
  transmission?: Flag
  /** 0 for none. */
  air_conditioner?: Flag
  /** 2 hybrid, 3 electric. */
  fuel_type?: Flag
  image_url?: string
}

/** One supplier's price for a car. */
export interface Quote {
  vehicle_info: Vehicle
  quote_info: { group_type?: string; vendor_image?: string }
  package_info: { name: string }[]
  price_info: { currency: string; daily_price: Amount }
  location_info: { pickup?: { address?: string } }
  reference_info: { book_reference: string }
}

export interface InternationalStore {
  name: string
  address?: string
  lat?: Amount
  lng?: Amount
  open_time?: string
  guide?: string
}
export interface StorePair {
  pickup?: InternationalStore
  dropoff?: InternationalStore
}

/** A quote with all details. Orders are made from it. */
export interface QuoteDetails {
  vehicle_info: Vehicle
  quote_info: { group_type?: string; vendor_image?: string }
  /** 99 is free cancellation until the pick-up. The app adds the time. */
  package_info: { id?: Flag; name: string }[]
  insurance_info: { name: string }[]
  pickup_date: string
  pickup_time: string
  dropoff_date: string
  dropoff_time: string
  location_info: StorePair
  price_info: { total_price: Amount; total_currency: string }
  driver_age?: { can_drive_age?: { min?: Amount; max?: Amount } }
  tips: string[]
  other_info: { phone_reqs?: Flag; flight_num_reqs?: Flag; notice: string[] }
  /** Paid at the store, priced for the whole rental. */
  extra_service: { name: string; currency: string; price: Amount; max_count: Amount }[]
  reference_info: { book_reference: string }
}

export interface InternationalCommands {
  SEARCHCITY: {
    sends: { keywords: string }
    answers: Answer<{ airport: InternationalPlace[]; downtown: InternationalPlace[] }>
  }
  /** All countries a driver can come from. */
  NATIONALITY: { sends: object; answers: Answer<{ region_code: string; region_en: string }[]> }
  CARRENTAL_SEARCH: {
    sends: CarSearchRequest & { channel: 'm'; return_currency: string; lang?: string }
    /** For each car, the quote to show in the list, and those of all suppliers. */
    answers: Answer<{ quote: Quote; list: Quote[] }[]>
  }
  QUOTEDETAIL: { sends: { book_reference: string; currency: string }; answers: Answer<{ details: QuoteDetails }> }
  /** Markup. */
  TERMS: { sends: { book_reference: string }; answers: Answer<string> }
}

const quote: Shape<Quote> = {
  vehicle_info: {},
  quote_info: {},
  package_info: [{}],
  price_info: {},
  location_info: {},
  reference_info: {},
}

export const askInternational = createAsk<InternationalCommands>({
  SEARCHCITY: { data: { airport: [{}], downtown: [{}] } },
  NATIONALITY: { data: [{}] },
  CARRENTAL_SEARCH: { data: [{ quote, list: [quote] }] },
  QUOTEDETAIL: {
    data: {
      details: {
        vehicle_info: {},
        quote_info: {},
        package_info: [{}],
        insurance_info: [{}],
        location_info: {},
        price_info: {},
        tips: [],
        other_info: { notice: [] },
        extra_service: [{}],
        reference_info: {},
      },
    },
  },
})
