import { device } from '@/phone/device'
import { httpUrl } from '@/phone/http-url'
import { compareVersions } from '@/phone/versions'
import type { AppVersion } from '../account/service'

/** Compares the running version with the latest and the lowest supported one. */
export const compareWithLatest = ({ present_version, lowest_version }: AppVersion) => {
  const isNewer = (version?: string) => compareVersions(version ?? '', device.appVersion) > 0
  const forced = isNewer(lowest_version)
  return {
    outdated: forced || isNewer(present_version),
    /** The running version is no longer supported. */
    forced,
    latest: present_version || lowest_version,
  }
}

/** Packages are only loaded over HTTPS or from the app's own origin. */
export const packageAddress = ({ download_url = '' }: AppVersion) => {
  const address = httpUrl(download_url)
  const isSafe = address && (address.startsWith('https:') || new URL(address).origin === location.origin)
  return isSafe ? address : undefined
}

export const megabytes = (bytes: number) => (bytes / 1024 / 1024).toFixed(2)
