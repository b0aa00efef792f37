import { stored } from '@/phone/storage'
import type { GolfDestination } from '../pages'

interface PastDestination {
  /** Empty for a landmark, which has a location. */
  id?: string
  name: string
  type?: GolfDestination['type']
  location?: { lat?: string; lng?: string }
}

/** Oldest first. */
const golfRegion = stored<PastDestination[]>('golfRegion', 'personal', [{ name: '' }])

const recordOf = ({ id = '', name, type, latitude = '', longitude = '' }: GolfDestination): PastDestination =>
  type === 'landmark' ? { id: '', name, type, location: { lat: latitude, lng: longitude } } : { id, name, type }

const destinationOf = ({ id, name, type, location }: PastDestination): GolfDestination =>
  location
    ? { name, type, latitude: String(location.lat ?? ''), longitude: String(location.lng ?? '') }
    : { id, name, type }

/** The latest first. */
export const pastDestinations = () => (golfRegion.get() || []).map(destinationOf).reverse()

/** Replaces an earlier destination with the same name. */
export const rememberDestination = (destination: GolfDestination) =>
  golfRegion.set([...(golfRegion.get() || []).filter(({ name }) => name !== destination.name), recordOf(destination)])

export const forgetDestinations = () => golfRegion.remove()
