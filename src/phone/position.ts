import { nativePlatform } from './native'
import { askModal, type Question } from './notices'
import { simulated } from './simulated'

export interface Place {
  latitude: number
  longitude: number
}
/** Refused by the user, or unavailable: switched off, or not found in time. */
export interface NoPlace {
  reason: 'refused' | 'unavailable'
}

/** iOS shows the reason itself. The App Store rejects apps whose own question can be declined before the system's. */
const explain = async (why: Question) => nativePlatform === 'ios' || askModal(why)

/** The phone's approximate position (WGS 84). `why` is shown before the system asks for permission. */
export const position = async (why: Question): Promise<Place | NoPlace> => {
  if (simulated.place) return simulated.place
  const { Geolocation } = await import('@capacitor/geolocation')
  // Users may allow only the approximate position, which is enough here.
  const permission = async () => (await Geolocation.checkPermissions()).coarseLocation
  try {
    const allowed = await permission()
    if (allowed === 'denied' || (allowed !== 'granted' && !(await explain(why)))) return { reason: 'refused' }
    const { latitude, longitude } = (await Geolocation.getCurrentPosition({ timeout: 10_000 })).coords
    return { latitude, longitude }
  } catch {
    return { reason: (await permission().catch(() => '')) === 'denied' ? 'refused' : 'unavailable' }
  }
}
