import { nativePlatform } from './phone/native'
import { stored } from './phone/storage'

/** A new version of the documents asks everybody again. */
const version = '1'
const accepted = stored<string>('privacyAccepted', 'kept', '')

export const acceptPrivacy = () => accepted.set(version)

/** Android phones ask before the app is first entered. Nothing is sent to the service before that. */
export const needsPrivacy = () => nativePlatform === 'android' && accepted.get() !== version
