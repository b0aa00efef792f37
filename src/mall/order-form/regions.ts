import { $t } from '@/locales'
import type { WheelColumn, WheelOption, WheelValue } from '@/ui/form/wheels'

/** A province, city or district of China, with its Chinese name for the address. */
export type Region = { name: string; inner: Region[] }

const region = (name: string, inner: Region[] = []): Region => ({ name, inner })

/** Each province has a line of its own, followed by an indented line for each city with its districts. */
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

/** Loaded on demand, since the file is large. */
export const loadRegions = async () => read((await import('./regions.txt?raw')).default)

/** Two cities of a province can have the same name, so the values are paths of indices such as "10/17/0". */
const optionsIn = (regions: Region[] = [], above = ''): WheelOption[] =>
  regions.map(({ name }, place) => ({ value: `${above}${place}`, text: name }))

const at = (regions: Region[], places: WheelValue) =>
  String(places)
    .split('/')
    .reduce<Region | undefined>((found, place) => found?.inner[Number(place)], region('', regions))

/** Nothing is selected until the first wheel is turned. */
export const regionColumns = (regions: Region[]): WheelColumn[] => {
  const open = [{ value: '', text: $t('pleaseSelect') }]
  const within = (places: WheelValue = '') => (places ? optionsIn(at(regions, places)?.inner, `${places}/`) : open)
  return [
    { label: $t('province'), options: () => [...open, ...optionsIn(regions)] },
    { label: $t('cityOfProvince'), options: ([province]) => within(province) },
    { label: $t('district'), options: ([, city]) => within(city) },
  ]
}

/** Such as 广东省-广州市-天河区. Empty if nothing is selected. */
export const regionText = (regions: Region[], [province, city, district]: WheelValue[]) =>
  [province, city, district].every(Boolean)
    ? [province, city, district].map(places => at(regions, places!)!.name).join('-')
    : ''

/** The values of the wheels for a region's text. */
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
