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

/** The service writes the same code now as a number, now as text. */
const isSame = (one: string | number, other: string | number) => String(one) === String(other)
const placeOf = ({ region_id, name }: { region_id: string; name: string }): Place => ({ id: region_id, name })

/** The tree in one of the languages that it comes in. */
export const treeIn = (language: string, { area, province, city }: AreaTree): Area[] => {
  const spoken = <T extends { language: string | number }>(records: T[]) =>
    records.filter(record => isSame(record.language, language))
  const cities = spoken(city.region)
  const provinces = spoken(province.region).map(record => ({
    ...placeOf(record),
    area_type: record.area_type,
    cities: cities.filter(({ parent_id }) => isSame(parent_id, record.region_id)).map(placeOf),
  }))
  return spoken(area).map(({ area_name, area_type }) => ({
    name: area_name,
    provinces: provinces.filter(found => isSame(found.area_type, area_type)),
  }))
}
