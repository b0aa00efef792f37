import { version } from '../../package.json'
import { isNative } from './native'

export interface DeviceInfo {
  /** "Android" or "iOS". */
  os: string
  osVersion: string
  /** language-REGION, such as de-DE. */
  languageTag: string
  appVersion: string
  /** As its maker calls the phone. */
  model: string
}

/** A browser passes for the phone that it imitates, an Android phone where it imitates none. */
const readBrowser = (agent: string): Pick<DeviceInfo, 'os' | 'osVersion'> => {
  const [, apple] = /(?:iPhone|CPU) OS ([\d_]+)/.exec(agent) ?? []
  const [, android] = /Android ([\d.]+)/.exec(agent) ?? []
  return apple ? { os: 'iOS', osVersion: apple.replaceAll('_', '.') } : { os: 'Android', osVersion: android ?? '14' }
}

/** Phones name their language with or without a script and a region: zh-Hans-CN, de. */
export const languageAndRegion = (tag: string) => {
  // To complete a tag, browsers load tables that hold up the start.
  if (/^[a-z]{2,3}-[A-Z]{2}$/.test(tag)) return tag
  try {
    const { language, region } = new Intl.Locale(tag).maximize()
    return `${language}-${region}`
  } catch {
    // Some systems name none, but a "C".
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

/** On phones the system knows better than the web view. */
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
