/*
 * Turns a found hotel into the offer shown for it. A price or star rating that is missing,
 * unreadable or 0 becomes undefined, and 4.5 stars become 4. The first space in the distance is
 * made non-breaking, so that number and unit stay on one line.
 */
import type { Offered } from '@/booking/offers/offered'
import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { openPage } from '@/phone/pages'
import { hotelQuery, type Travellers } from '../hotel-search'
import { hotelsPages } from '../pages'
import type { FoundHotel } from '../service'

/** A nearby hotel, which opens for the same stay and party. */
export const nearbyOffer =
  (travellers: Travellers) =>
  (hotel: FoundHotel): Offered => ({
    key: String(hotel.hotel_id),
    picture: hotel.img_url ?? '',
    title: hotel.hotel_name,
    subtitle: hotel.distance && phrase($t('DistanceFromTheHotel'), String(hotel.distance).replace(' ', '\u00a0')),
    code: hotel.min_price?.currency_code ?? '',
    price: readAmount(hotel.min_price?.price) || undefined,
    from: true,
    score: String(hotel.score ?? ''),
    stars: Math.trunc(Number(hotel.star_rating)) || undefined,
    // Uses the travellers given when the offer was made, so offers must be made anew after a
    // change.
    open: () => openPage(hotelsPages.hotelDetail, { hotel_id: hotel.hotel_id, ...hotelQuery(travellers) }),
  })
