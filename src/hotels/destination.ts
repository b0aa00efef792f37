import { stored } from '@/phone/storage'

/** Where to look for a hotel: in a region, or around a landmark. The other identifier is empty. */
export interface HotelDestination {
  region_id: string
  region_name: string
  place_id: string
}

/** A region, or a single hotel. Of this and a landmark one is the empty text. */
export const chosenRegion = stored<{ region_name: string; region_id?: string; hotel_id?: string } | ''>(
  'selectedHotelRegion',
  'personal',
  { region_name: '' },
)
export const chosenLandmark = stored<{ place_id: string; region_name: string } | ''>('selectedHotelPlace', 'personal', {
  place_id: '',
  region_name: '',
})

export const chosenDestination = {
  set: ({ region_id, region_name, place_id }: HotelDestination) => {
    chosenLandmark.set(place_id && { place_id, region_name })
    chosenRegion.set(place_id ? '' : { region_name, region_id })
  },
}

export const chooseHotel = (region_name: string, hotel_id: string) => {
  chosenLandmark.set('')
  chosenRegion.set({ region_name, hotel_id })
}
