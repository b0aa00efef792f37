import { askModal, type Question } from './notices'
import { simulated } from './simulated'

export interface Place {
  latitude: number
  longitude: number
}
/** "refused" by the person, or "unavailable": switched off, or not found in time. */
export interface NoPlace {
  reason: 'refused' | 'unavailable'
}

/**
 * Where the phone is (WGS 84), near enough to find what is around. `why` is put to the person before the system asks
 * for its permission.
 */
export const position = async (why: Question): Promise<Place | NoPlace> => {
  if (simulated.place) return simulated.place
  const { Geolocation } = await import('@capacitor/geolocation')
  // A person may allow the rough place alone, which is enough here.
  const permission = async () => (await Geolocation.checkPermissions()).coarseLocation
  try {
    const allowed = await permission()
    if (allowed === 'denied' || (allowed !== 'granted' && !(await askModal(why)))) return { reason: 'refused' }
    const { latitude, longitude } = (await Geolocation.getCurrentPosition({ timeout: 10_000 })).coords
    return { latitude, longitude }
  } catch {
    return { reason: (await permission().catch(() => '')) === 'denied' ? 'refused' : 'unavailable' }
  }
}
