/*
 * Builds the destination picker: a row of popular regions with pictures, then all continents with
 * their countries, regions and towns.
 */
import type { PopularDestinations } from '@/golf/service'
import { continents, placeOf, type Country, type Town } from '../places'
import { pictureAddress } from '../pictures/address'
import type { Say } from '../words'

/**
 * Each id must be known to placeOf and have at least one town, because popularDestinations reads
 * both without a check.
 */
const popularRegions = [310, 1204, 521, 8101, 8402, 35101, 4401, 6101, 97101, 1005]

const pictureOf = ({ id, land }: Pick<Town, 'id' | 'land'>) => pictureAddress(`golf-${land}-${id}`)

/**
 * The pictures show the first town of up to five regions; the list below them holds every town.
 */
const countryGroup = ({ name, regions }: Country, say: Say) => ({
  name: say(name),
  image: regions
    .flatMap(({ towns }) => towns.slice(0, 1))
    .slice(0, 5)
    .map(town => ({
      region_name: say(town.name),
      region_id: String(town.id),
      addr: say(town.name),
      image: pictureOf(town),
    })),
  list: regions.map(region => ({
    name: say(region.name),
    list: region.towns.map(town => ({ region_name: say(town.name), region_id: String(town.id) })),
  })),
})

export const popularDestinations = (say: Say): PopularDestinations => ({
  head_image: popularRegions.map(id => {
    const {
      name,
      towns: [town],
    } = placeOf(id)!
    // The picture is of the region's first town, but the name and id are the region's.
    return { image: pictureOf(town!), addr: say(name), region_id: String(id) }
  }),
  area_type: continents.map(({ name, countries }) => ({
    name: say(name),
    list: countries.map(country => countryGroup(country, say)),
  })),
})
