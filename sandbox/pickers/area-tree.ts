import { languages } from '@/locales/languages'
import type { AreaTree } from '@/pickers/service'
import { areas, type Country, type Region, type Town } from '../places'
import { sayIn } from '../words'

/** An area is either a country with regions, or a part of the world with countries. */
const provincesOf = (area: (typeof areas)[number]): (Region | Country)[] =>
  'regions' in area ? area.regions : area.countries

const citiesOf = (province: Region | Country): Town[] =>
  'towns' in province ? province.towns : province.regions.flatMap(({ towns }) => towns)

const treeIn = (language: string): AreaTree => {
  const say = sayIn(language)
  const provinces = areas.flatMap((area, position) =>
    provincesOf(area).map(province => ({ province, area_type: position + 1 })),
  )
  return {
    area: areas.map(({ name }, position) => ({ area_name: say(name), area_type: position + 1, language })),
    province: {
      region: provinces.map(({ province: { id, name }, area_type }) => ({
        region_id: String(id),
        name: say(name),
        area_type,
        language,
      })),
    },
    city: {
      region: provinces.flatMap(({ province }) =>
        citiesOf(province).map(({ id, name }) => ({
          region_id: String(id),
          name: say(name),
          parent_id: String(province.id),
          language,
        })),
      ),
    },
  }
}

const trees = languages.map((_, position) => treeIn(String(position + 1)))

/** In all languages at once; the app picks its own. */
export const areaTree: AreaTree = {
  area: trees.flatMap(({ area }) => area),
  province: { region: trees.flatMap(({ province }) => province.region) },
  city: { region: trees.flatMap(({ city }) => city.region) },
}
