/*
 * Answers the market's front page, its filters and its keyword search from the memberships in
 * memory. findMemberships combines the filters by id, and hotRegions uses it to count the
 * memberships of each region. The keyword search matches texts prepared at load and finds brands
 * and places as well.
 */
import type { FoundInMarket, MarketFront } from '@/club-market/service'
import { serviceIcon } from '../marks'
import { continents, placeLine, placeOf } from '../places'
import { placesNamed } from '../places/search'
import { matcher, searchText } from '../search-text'
import type { Say } from '../words'
import { brands } from './brands'
import { kinds } from './kinds'
import { memberships, membershipTexts, type Membership } from './memberships'
import { hot } from './records'

interface Wanted {
  id?: string
  brand_id?: string
  region_id?: string
  type_id?: string
}

/** Empty or "0" means no filter. */
const fits = (wanted: string | undefined, is: (id: number) => boolean) => !Number(wanted) || is(Number(wanted))

export const findMemberships = ({ id, brand_id, region_id, type_id }: Wanted) => {
  // Undefined means no filter by region, while an unknown region gives an empty list and so no
  // results.
  const towns = Number(region_id) ? (placeOf(region_id!)?.towns ?? []) : undefined
  // includes compares towns by identity, so a club must hold the same town object as the place
  // does.
  return memberships.filter(
    ({ id: own, brand, kind, club }) =>
      fits(id, wanted => own === wanted) &&
      fits(brand_id, wanted => brand?.id === wanted) &&
      fits(type_id, wanted => kind.id === wanted) &&
      (!towns || towns.includes(club.town)),
  )
}

/** The regions of China and the other countries with the most memberships. */
const hotRegions = () => {
  // China is read by position below, as the first country of the first continent.
  const countries = continents.flatMap(part => part.countries)
  // Areas without memberships are dropped before the cut, so fewer than the wanted number may come
  // back.
  const counted = (areas: { id: number }[], most: number) =>
    areas
      .map(({ id }) => ({ place: placeOf(id)!, count: findMemberships({ region_id: String(id) }).length }))
      .filter(({ count }) => count)
      .sort((one, other) => other.count - one.count)
      .slice(0, most)
      .map(({ place }) => place)
  return [...counted(countries[0]!.regions, 3), ...counted(countries.slice(1), 3)]
}

/**
 * Equal scores give 0, so the lower id decides.
 */
const byScore = (one: Membership, other: Membership) => other.club.score - one.club.score || one.id - other.id

/**
 * Odd ids are the first membership of each club, so no club appears twice among the eight. filter
 * also makes the copy that sort reorders, which leaves memberships as it is.
 */
export const marketFront = (say: Say): MarketFront => ({
  area_list: hotRegions().map(({ id, name }) => ({ region_id: id, name: say(name) })),
  type_list: kinds.map(({ id, name, icon }) => ({ id, type_name: say(name), icon_img: serviceIcon(icon) })),
  brand_list: brands.map(({ id, mark }) => ({ id, logo: mark })),
  membership_list: memberships
    .filter(({ id }) => id % 2)
    .sort(byScore)
    .slice(0, 8)
    .map(membership => hot(membership, say)),
})

/**
 * Limits the memberships found by keyword, not the brands or regions.
 */
const most = 20

export const findInMarket = (keyword: string, say: Say): FoundInMarket => {
  const matches = matcher(keyword)
  // Only places where a club of the market lies are searched, and the Set removes repeats from
  // clubs in the same town.
  const places = [...new Set(memberships.map(({ club }) => placeOf(club.town.id)!))]
  // Ids go out as strings here, the form in which findMemberships takes them.
  return {
    brand_list: brands
      .filter(({ name }) => matches(searchText([name])))
      .map(({ id, name }) => ({ brand_id: String(id), brand_name: say(name) })),
    membership_list: membershipTexts
      .filter(({ text }) => matches(text))
      .slice(0, most)
      .map(({ membership: { id, name, club } }) => ({
        id: String(id),
        card_name: say(name),
        keywords: placeLine([club.town.name, club.country.name], say),
      })),
    region_list: placesNamed(keyword, places).map(({ id, name, within }) => ({
      region_id: String(id),
      region_name: say(name),
      place: placeLine(within, say),
    })),
  }
}
