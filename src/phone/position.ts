import { wait } from './idle'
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

const timeout = 10_000

/**
 * Without Google's services, the plugin asks GPS. Up to Android 11, GPS needs the permission for the exact position; the
 * networks around the phone don't.
 */
const fromNetworks = async () => {
  const { networkPosition } = await import('./apps')
  return Promise.race([networkPosition.get(), wait(timeout)])
}

/** The phone's approximate position (WGS 84). `why` is shown before the system asks for permission. */
export const position = async (why: Question): Promise<Place | NoPlace> => {
  if (simulated.place) return simulated.place
  const { Geolocation } = await import('@capacitor/geolocation')
  // Users may allow only the approximate position, which is enough here.
  const permission = async () => (await Geolocation.checkPermissions()).coarseLocation
  try {
    const allowed = await permission()
    if (allowed === 'denied' || (allowed !== 'granted' && !(await explain(why)))) return { reason: 'refused' }
    const { latitude, longitude } = (await Geolocation.getCurrentPosition({ timeout })).coords
    return { latitude, longitude }
  } catch {
    const found = nativePlatform === 'android' && (await fromNetworks().catch(() => undefined))
    if (found) return found
    return { reason: (await permission().catch(() => '')) === 'denied' ? 'refused' : 'unavailable' }
  }
}
