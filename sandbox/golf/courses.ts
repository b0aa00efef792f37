import { continents, type Country, type Region, type Town } from '../places'
import { seededRandom } from '../random.mjs'
import type { Words } from '../words'
import { clubs, type ClubName } from './clubs'
import { examples } from './examples'
import { fullName } from './full-name'

export interface Course {
  id: number
  name: Words
  town: Town
  region: Region
  country: Country
  /** Unknown for some courses. */
  position?: { latitude: number; longitude: number }
  /** The quality, from 0 to 1; prices and ratings depend on it. */
  standing: number
  /** 0 if there are no reviews. */
  score: number
  reviews: number
  /** The number of pictures. */
  pictures: number
  /** The seed of the first picture. */
  cover: number
  hasVideo: boolean
  /** The number of plans on each day. */
  offers: number
  /** The number of days ahead that can be booked. */
  daysOnSale: number
  /** A weekday, with 0 for Sunday. */
  closedOn?: number
  /** Days from today. */
  closedFor?: number
  /** Days from today. */
  fullFor?: number
  /** Whether prices are also shown in the local currency. */
  localPrices: boolean
  /** Whether the prepaid card gives a discount. */
  cardPartner: boolean
}

const metresPerDegree = 111_320

/** A few kilometres from the town centre, and apart from the town's other courses. */
const placeNear = ({ latitude, longitude }: Town, position: number) => {
  const angle = position * 2.4 + latitude
  const distance = 1500 + position * 1100
  const north = (Math.cos(angle) * distance) / metresPerDegree
  const east = (Math.sin(angle) * distance) / metresPerDegree / Math.cos((latitude * Math.PI) / 180)
  return { latitude: Number((latitude + north).toFixed(5)), longitude: Number((longitude + east).toFixed(5)) }
}

const build = (country: Country, region: Region, town: Town, club: ClubName, position: number): Course => {
  const id = club[2] ?? town.id * 10 + position + 1
  const { between, whole, pick, chance } = seededRandom(`course ${id}`)
  const standing = between(0, 1)
  const reviewed = !chance(0.07)
  return {
    id,
    name: fullName(club, country.code, town.land, id),
    town,
    region,
    country,
    position: chance(0.03) ? undefined : placeNear(town, position),
    standing,
    score: reviewed ? Number((3.5 + standing * 1.1 + between(0, 0.4)).toFixed(1)) : 0,
    reviews: reviewed ? Math.ceil(between(1, 25) ** 2) : 0,
    pictures: chance(0.04) ? 0 : whole(1, 8),
    cover: id,
    hasVideo: chance(0.06),
    offers: whole(2, 6),
    daysOnSale: pick([30, 60, 90, 120]),
    closedOn: chance(0.15) ? 1 : undefined,
    localPrices: country.code !== 'CN' && chance(0.5),
    cardPartner: chance(0.4),
    ...examples[id],
  }
}

export const courses = continents
  .flatMap(continent => continent.countries)
  .flatMap(country =>
    country.regions.flatMap(region =>
      region.towns.flatMap(town =>
        (clubs[town.id] ?? []).map((club, position) => build(country, region, town, club, position)),
      ),
    ),
  )

const byId = new Map(courses.map(course => [course.id, course]))
export const courseOf = (id: number | string) => byId.get(Number(id))
