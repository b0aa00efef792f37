import { version } from '../../package.json'
import { isNative } from './native'

interface DeviceInfo {
  /** "Android" or "iOS". */
  os: string
  osVersion: string
  /** language-REGION, such as de-DE. */
  languageTag: string
  appVersion: string
  /** The manufacturer's name for the phone. */
  model: string
}

/** A browser counts as the phone that it emulates, else as an Android phone. */
const readBrowser = (agent: string): Pick<DeviceInfo, 'os' | 'osVersion'> => {
  const [, apple] = /(?:iPhone|CPU) OS ([\d_]+)/.exec(agent) ?? []
  const [, android] = /Android ([\d.]+)/.exec(agent) ?? []
  return apple ? { os: 'iOS', osVersion: apple.replaceAll('_', '.') } : { os: 'Android', osVersion: android ?? '14' }
}

/** Phones report languages with or without script and region: zh-Hans-CN, de. */
export const languageAndRegion = (tag: string) => {
  // `maximize` loads tables, which delays the start.
  if (/^[a-z]{2,3}-[A-Z]{2}$/.test(tag)) return tag
  try {
    const { language, region } = new Intl.Locale(tag).maximize()
    return `${language}-${region}`
  } catch {
    // Some systems report "C".
    return 'en-US'
  }
}

const browser = globalThis.navigator

export const device: DeviceInfo = {
  ...readBrowser(browser?.userAgent ?? ''),
  languageTag: languageAndRegion(browser?.language || 'en-US'),
  appVersion: version,
  model: 'browser',
}

/** Replaces the values of the web view by those of the system, which are more exact. */
export const setUpDevice = async () => {
  if (!isNative) return
  const { Device } = await import('@capacitor/device')
  const learnInfo = async () => {
    const { operatingSystem, osVersion, model } = await Device.getInfo()
    Object.assign(device, { os: operatingSystem === 'ios' ? 'iOS' : 'Android', osVersion, model })
  }
  const learnLanguage = async () => {
    device.languageTag = languageAndRegion((await Device.getLanguageTag()).value)
  }
  await Promise.allSettled([learnInfo(), learnLanguage()])
}
