import { KeychainAccess, SecureStorage } from '@aparajita/capacitor-secure-storage'
import { Preferences } from '@capacitor/preferences'
import type { Store } from './storage'

/** Stores values in the app's preferences, and the session token in the system's secure storage. */

const secureKeys = ['token']

const write = (key: string, value: string) =>
  secureKeys.includes(key) ? SecureStorage.setItem(key, value) : Preferences.set({ key, value })

const remove = (key: string) => (secureKeys.includes(key) ? SecureStorage.removeItem(key) : Preferences.remove({ key }))

/** Writes in order, so that the last value of a key wins. */
let latest: Promise<unknown> =
  // Keeps the session out of an iPhone's backup, which may be restored on another phone.
  SecureStorage.setDefaultKeychainAccess(KeychainAccess.afterFirstUnlockThisDeviceOnly).catch(() => {})
const next = (step: () => Promise<unknown>) => {
  latest = latest.then(step).catch(() => {})
}

const readPreference = async (key: string) => [key, (await Preferences.get({ key })).value] as const
const readSecure = async (key: string) => [key, await SecureStorage.getItem(key).catch(() => null)] as const

export const phoneStore: Store = {
  load: async () => {
    await latest
    const { keys } = await Preferences.keys()
    // Secure storage can outlive the app; a new installation starts without it.
    if (!keys.length) secureKeys.forEach(key => next(() => remove(key)))
    const found = await Promise.all([...keys.map(readPreference), ...(keys.length ? secureKeys.map(readSecure) : [])])
    return Object.fromEntries(found.filter((entry): entry is [string, string] => entry[1] !== null))
  },
  // When the storage is full, no value is better than a stale one.
  write: (key, value) => next(() => write(key, value).catch(() => remove(key))),
  remove: key => next(() => remove(key)),
}
