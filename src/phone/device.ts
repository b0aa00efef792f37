import { version } from '../../package.json'
import { isNative } from './native'

interface DeviceInfo {
  /** "Android" or "iOS". */
  os: string
  osVersion: string
  /** With or without script and region: de, zh-Hans-CN. Some systems report "C". */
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

const browser = globalThis.navigator

export const device: DeviceInfo = {
  ...readBrowser(browser?.userAgent ?? ''),
  languageTag: browser?.language || 'en',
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
    device.languageTag = (await Device.getLanguageTag()).value
  }
  await Promise.allSettled([learnInfo(), learnLanguage()])
}
