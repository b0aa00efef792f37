import { languageCode } from '@/locales/languages'
import { addressOf, openAddress } from '@/phone/pages'
import { stored } from '@/phone/storage'
import type { FoundPlace } from '@/pickers/places/found-place'
import { storedPlace, type ChosenPlace } from '@/pickers/places/chosen-place'
import { addSearch } from '@/service/search-history'
import { normalize } from '@/service/shapes'
import { pageOf, type ListPage } from '@/ui/list/paged-list'
import { travelPages } from '../pages'
import { askTravelSearch, keywordLists, type KeywordHolidays } from './service'

/** A region, a golf-and-hotel package or a plain one. */
type TravelPlace = ChosenPlace<'ball' | 'travel'>

/** Oldest first. */
export const pastTravelPlaces = stored<TravelPlace[]>('historyTravel', 'personal', [storedPlace])

interface FoundTravelPlace extends FoundPlace {
  place: TravelPlace
  address: string
}

const packageRow =
  (type: 'ball' | 'travel') =>
  ({ id, title }: KeywordHolidays['tourism_list'][number]): FoundTravelPlace => ({
    name: title,
    icon: type === 'ball' ? 'golf' : 'travel',
    place: { id: String(id), name: title, type },
    address: addressOf(type === 'ball' ? travelPages.golfPackage : travelPages.plainPackage, { tourism_id: id }),
  })

const regionRow = ({ region_id, region_name, place, region_type }: KeywordHolidays['area_list'][number]) => ({
  name: region_name,
  icon: 'pin',
  where: place,
  place: { id: String(region_id), name: region_name, type: 'region' as const },
  address: addressOf(travelPages.holidayList, { keyword: region_name, region_id, region_type }),
})

/** Regions come first. */
export const findHolidays = async (keyword: string): Promise<ListPage<FoundTravelPlace>> => {
  const answer = await askTravelSearch('KEYWORD_TOURISM_V2', { language: languageCode(), keyword })
  const { succeed, area_list, tourism_list, tourism_travel_list } = normalize(answer, keywordLists) as KeywordHolidays
  const rows = [
    ...area_list.map(regionRow),
    ...tourism_list.map(packageRow('ball')),
    ...tourism_travel_list.map(packageRow('travel')),
  ]
  return succeed === undefined ? { rows, more: false } : pageOf(answer, () => rows)
}

/** Also adds it to the recent searches on the home tab. */
export const openFound = ({ name, place: { type }, address }: FoundTravelPlace) => {
  openAddress(address)
  addSearch({ icon: 'travel', name, type, date: '', url: address })
}
