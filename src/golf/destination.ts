import { stored } from '@/phone/storage'

/** Where the member wants to play: an area, a course, a landmark, or the places near them. Without a name it counts as none. */
export interface GolfDestination {
  id?: string
  name: string
  type?: 'region' | 'golf' | 'landmark'
  latitude?: number
  longitude?: number
}

export const selectedGolfRegion = stored<GolfDestination>('selectedGolfRegion', 'kept')
