import { fillSearch, selectedGolfRegion } from '@/golf/search/destination'
import type { CourseListFields } from '@/golf/list/course-search'
import { pickersPages } from './pages'
import type { AreaTree } from './service'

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

interface AreaChooser {
  /** How many pages down the choice is wanted: the pages between were only the way here. */
  steps: number
  handBack: (place: Place, wanted: Partial<CourseListFields> & { area_id?: string; area_name?: string }) => void
}

/** By address: one view, and where the choice goes. */
export const areaChoosers: Record<string, AreaChooser> = {
  [pickersPages.golfArea.address]: {
    steps: 2,
    handBack: place => selectedGolfRegion.set({ ...place, type: 'region' }),
  },
  [pickersPages.courseListArea.address]: {
    steps: 2,
    handBack: (place, list) => fillSearch(list, { ...place, type: 'region' }),
  },
  [pickersPages.groupArea.address]: {
    steps: 1,
    handBack: ({ id, name }, group) => {
      group.area_id = id
      group.area_name = name
    },
  },
}
