import { KeychainAccess, SecureStorage } from '@aparajita/capacitor-secure-storage'
import { Preferences } from '@capacitor/preferences'
import type { Store } from './storage'

/** A phone's store: the app's preferences, but for what opens the account, which the system keeps locked away. */

const lockedAway = ['token']

const write = (key: string, value: string) =>
  lockedAway.includes(key) ? SecureStorage.setItem(key, value) : Preferences.set({ key, value })

const remove = (key: string) => (lockedAway.includes(key) ? SecureStorage.removeItem(key) : Preferences.remove({ key }))

/** One after the other, so that the last word on a key stays the last. */
let latest: Promise<unknown> =
  // An iPhone's backup would take the session along to another phone.
  SecureStorage.setDefaultKeychainAccess(KeychainAccess.afterFirstUnlockThisDeviceOnly).catch(() => {})
const next = (step: () => Promise<unknown>) => {
  latest = latest.then(step).catch(() => {})
}

const readPreference = async (key: string) => [key, (await Preferences.get({ key })).value] as const
const readLocked = async (key: string) => [key, await SecureStorage.getItem(key).catch(() => null)] as const

export const phoneStore: Store = {
  load: async () => {
    await latest
    const { keys } = await Preferences.keys()
    // What is locked away can outlive the app on the phone; a new installation begins without it.
    if (!keys.length) lockedAway.forEach(key => next(() => remove(key)))
    const found = await Promise.all([...keys.map(readPreference), ...(keys.length ? lockedAway.map(readLocked) : [])])
    return Object.fromEntries(found.filter((entry): entry is [string, string] => entry[1] !== null))
  },
  // Where the phone has no more room, nothing is better than what was there before.
  write: (key, value) => next(() => write(key, value).catch(() => remove(key))),
  remove: key => next(() => remove(key)),
}
