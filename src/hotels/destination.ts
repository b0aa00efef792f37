import { stored } from '@/phone/storage'

/** Where to look for a hotel: in a region, or around a landmark. The other identifier is empty. */
export interface HotelDestination {
  region_id: string
  region_name: string
  place_id: string
}

/** The same, or around a point, or one single hotel. What does not apply is empty. */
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

/** A region, a single hotel or the person's own position. Of this and a landmark one is the empty text. */
export const chosenRegion = stored<(Partial<SearchPlace> & { region_name: string }) | ''>(
  'selectedHotelRegion',
  'personal',
  { region_name: '' },
)
export const chosenLandmark = stored<{ place_id: string; region_name: string } | ''>('selectedHotelPlace', 'personal', {
  region_name: '',
})

export const chosenDestination = {
  set: ({ region_id, region_name, place_id }: HotelDestination) => {
    chosenLandmark.set(place_id && { place_id, region_name })
    chosenRegion.set(place_id ? '' : { region_name, region_id })
  },
  /** Nothing where none is stored. */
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
