import { nativePlatform } from './phone/native'
import { stored } from './phone/storage'

/** Increase it when the documents change: all users are then asked again. */
const version = '1'
const accepted = stored<string>('privacyAccepted', 'kept', '')

export const acceptPrivacy = () => accepted.set(version)

/** On Android, the user has to accept first; until then, the app sends no requests. */
export const needsPrivacy = () => nativePlatform === 'android' && accepted.get() !== version
