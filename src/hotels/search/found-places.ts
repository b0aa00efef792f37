import type { FoundPlace } from '@/pickers/places/found-place'
import { pageOf } from '@/ui/list/paged-list'
import type { HotelDestination } from '../destination'
import { askHotel, type HotelPlace } from '../service'

interface FoundHotelPlace extends FoundPlace {
  place: HotelPlace
}

const icons: Record<string, string | undefined> = { region: 'pin', hotel: 'hotel', landmark: 'flag' }

const rowOf = (place: HotelPlace): FoundHotelPlace => ({
  name: place.place_name,
  icon: icons[place.place_type],
  where: place.location,
  place,
})

export const findHotelPlaces = async (keyword: string, lan_type?: string) => {
  const answer = await askHotel('HOTEL_SEARCH_KEYWORD', { keyword, lan_type, is_show_landmark: 1 })
  return pageOf(answer, ({ data }) => data.place.map(rowOf))
}

export const destinationOf = ({ place_type, place_id, place_name, region_id, name }: HotelPlace): HotelDestination =>
  place_type === 'landmark'
    ? { region_id: '', region_name: place_name, place_id }
    : { region_id: region_id || place_id, region_name: name || place_name, place_id: '' }
