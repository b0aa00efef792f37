import { device } from '@/phone/device'
import { outsideAddress } from '@/phone/outside-address'
import { compareVersions } from '@/phone/versions'
import type { AppVersion } from '../person'

/** How the running app stands to what the service says of its versions. */
export const standingOf = ({ present_version, lowest_version }: AppVersion) => {
  const isNewer = (version?: string) => compareVersions(version ?? '', device.appVersion) > 0
  const forced = isNewer(lowest_version)
  return {
    outdated: forced || isNewer(present_version),
    /** It is not allowed any more. */
    forced,
    latest: present_version || lowest_version,
  }
}

/** Packages come over a safe way only, or from where the app itself comes from. */
export const packageAddress = ({ download_url = '' }: AppVersion) => {
  const address = outsideAddress(download_url)
  const isSafe = address && (address.startsWith('https:') || new URL(address).origin === location.origin)
  return isSafe ? address : undefined
}

export const megabytes = (bytes: number) => (bytes / 1024 / 1024).toFixed(2)
