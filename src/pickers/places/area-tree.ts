/*
 * Turns the service's flat lists of areas, provinces and cities into one nested tree for a single
 * language. Cities are joined to provinces by parent, and provinces to areas by `area_type`.
 */
import { sameId } from '@/service/id'
import type { AreaTree } from '../service'

export interface Place {
  id: string
  name: string
}
interface Province extends Place {
  cities: Place[]
}
export interface Area {
  name: string
  provinces: Province[]
}

const placeOf = ({ region_id, name }: { region_id: string; name: string }): Place => ({ id: region_id, name })

/** The service sends the tree in all languages. */
export const treeIn = (language: string, { area, province, city }: AreaTree): Area[] => {
  const inLanguage = <T extends { language: string | number }>(records: T[]) =>
    records.filter(record => sameId(record.language, language))
  const cities = inLanguage(city.region)
  // Keeps `area_type` for the join with areas below. A province without cities gets an empty list.
  const provinces = inLanguage(province.region).map(record => ({
    ...placeOf(record),
    area_type: record.area_type,
    cities: cities.filter(({ parent_id }) => sameId(parent_id, record.region_id)).map(placeOf),
  }))
  return inLanguage(area).map(({ area_name, area_type }) => ({
    name: area_name,
    provinces: provinces.filter(found => sameId(found.area_type, area_type)),
  }))
}
