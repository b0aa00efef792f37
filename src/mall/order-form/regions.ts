import { $t } from '@/locales'
import type { WheelColumn, WheelOption, WheelValue } from '@/ui/form/wheels'

/** China's provinces with their cities, and these with their districts, by the names that parcels bear. */
export type Region = { name: string; inner: Region[] }

const region = (name: string, inner: Region[] = []): Region => ({ name, inner })

/** A province stands at the beginning of a line; its cities follow, set in, each with its districts. */
const read = (text: string) =>
  text
    .trim()
    .split(/\n(?! )/)
    .map(province => {
      const [name = '', ...cities] = province.split('\n  ')
      return region(
        name,
        cities.map(line => {
          const [city = '', districts = ''] = line.split(': ')
          return region(
            city,
            districts.split(' ').map(district => region(district)),
          )
        }),
      )
    })

/** They are many, so they come when somebody wants to choose. */
export const loadRegions = async () => read((await import('./regions.txt?raw')).default)

/** Two cities of a province can have one name, so each region goes by its places: "10/17/0". */
const optionsIn = (regions: Region[] = [], above = ''): WheelOption[] =>
  regions.map(({ name }, place) => ({ value: `${above}${place}`, text: name }))

const at = (regions: Region[], places: WheelValue) =>
  String(places)
    .split('/')
    .reduce<Region | undefined>((found, place) => found?.inner[Number(place)], region('', regions))

/** Nothing is chosen until somebody turns the first wheel. */
export const regionColumns = (regions: Region[]): WheelColumn[] => {
  const open = [{ value: '', text: $t('pleaseSelect') }]
  const within = (places: WheelValue = '') => (places ? optionsIn(at(regions, places)?.inner, `${places}/`) : open)
  return [
    { label: $t('province'), options: () => [...open, ...optionsIn(regions)] },
    { label: $t('cityOfProvince'), options: ([province]) => within(province) },
    { label: $t('district'), options: ([, city]) => within(city) },
  ]
}

/** 广东省-广州市-天河区; the empty text where nothing was chosen. */
export const regionText = (regions: Region[], [province, city, district]: WheelValue[]) =>
  [province, city, district].every(Boolean)
    ? [province, city, district].map(places => at(regions, places!)!.name).join('-')
    : ''

/** Where the wheels stand for a region that was chosen before. */
export const placesOf = (regions: Region[], text: string): WheelValue[] => {
  const [province, city, district] = text.split('-')
  for (const [first, { name, inner }] of regions.entries())
    for (const [second, town] of inner.entries()) {
      const third = town.inner.findIndex(({ name }) => name === district)
      if (name === province && town.name === city && third >= 0)
        return [String(first), `${first}/${second}`, `${first}/${second}/${third}`]
    }
  return []
}
