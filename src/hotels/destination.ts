import { stored } from '@/phone/storage'

/** A region, or a landmark to search around. The identifier that doesn't apply is empty. */
export interface HotelDestination {
  region_id: string
  region_name: string
  place_id: string
}

/** A `HotelDestination`, a point to search around, or a single hotel. Fields that don't apply are empty. */
export interface SearchPlace extends HotelDestination {
  hotel_id: string
  latitude: string
  longitude: string
}

export const placeOf = (known: Partial<SearchPlace>): SearchPlace => ({
  region_id: known.region_id ?? '',
  region_name: known.region_name ?? '',
  place_id: known.place_id ?? '',
  hotel_id: known.hotel_id ?? '',
  latitude: known.latitude ?? '',
  longitude: known.longitude ?? '',
})

/** A region, a single hotel or the user's position. Empty while a landmark is chosen, and the other way round. */
export const chosenRegion = stored<(Partial<SearchPlace> & { region_name: string }) | ''>(
  'selectedHotelRegion',
  'personal',
  { region_name: '' },
)
export const chosenLandmark = stored<{ place_id?: string; region_name: string } | ''>(
  'selectedHotelPlace',
  'personal',
  { region_name: '' },
)

export const chosenDestination = {
  set: ({ region_id, region_name, place_id }: HotelDestination) => {
    chosenLandmark.set(place_id && { place_id, region_name })
    chosenRegion.set(place_id ? '' : { region_name, region_id })
  },
  get: (): SearchPlace | undefined => {
    const found = chosenLandmark.get() || chosenRegion.get()
    return found ? placeOf(found) : undefined
  },
  clear: () => {
    chosenLandmark.set('')
    chosenRegion.set('')
  },
}

export const chooseHotel = (region_name: string, hotel_id: string) => {
  chosenLandmark.set('')
  chosenRegion.set({ region_name, hotel_id })
}
