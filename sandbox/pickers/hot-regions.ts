import type { HotRegion, RegionGroup, RegionKind } from '@/pickers/service'
import { placeOf, towns, type Country, type Place } from '../places'
import { pictureAddress, type PictureName } from '../pictures/address'
import { skiTowns } from '../ski/resorts'
import type { Say } from '../words'

const forCars = [310, 531, 558, 8101, 8114, 8201, 1204, 1210, 8402, 6201, 3402, 6104]
const forTravel = [521, 310, 8112, 1204, 8402, 6201, 35101, 4401, 6401, 97101]
const placesOf = (ids: number[]) => ids.map(id => placeOf(id)!)

/** For each kind: all towns with offers, the popular ones, and their pictures. */
const kinds: Record<RegionKind, { towns: Place[]; hot: Place[]; picture: (id: number) => PictureName }> = {
  skiing_region: { towns: skiTowns, hot: skiTowns.slice(0, 10), picture: id => `ski-${id}` },
  car_region: { towns, hot: placesOf(forCars), picture: id => `town-${id}` },
  travel_region: { towns, hot: placesOf(forTravel), picture: id => `town-${id}` },
}
/** Requests can contain an unknown kind: it has no regions. */
const kindOf = (kind: string) => kinds[kind as RegionKind] ?? { towns: [], hot: [], picture: () => 'town-1' }

export const countriesFor = (kind: string, say: Say) =>
  [...new Set<Country>(kindOf(kind).towns.map(({ country }) => country))].map(({ id, name }) => ({
    region_id: String(id),
    region_name: say(name),
  }))

export const hotRegionsFor = (kind: string, say: Say): HotRegion[] => {
  const { hot, picture } = kindOf(kind)
  return hot.map(({ id, name }) => ({
    region_id: String(id),
    region_name: say(name),
    image: pictureAddress(picture(id)),
  }))
}

export const groupsIn = (country: string, kind: string, say: Say): RegionGroup[] => {
  const served = new Set(kindOf(kind).towns.map(({ id }) => id))
  return (placeOf(country)?.country.regions ?? [])
    .map(region => ({
      name: say(region.name),
      child: region.towns
        .filter(({ id }) => served.has(id))
        .map(({ id, name }) => ({ id: String(id), name: say(name) })),
    }))
    .filter(({ child }) => child.length)
}
