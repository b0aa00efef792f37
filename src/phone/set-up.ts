import { setUpDevice } from './device'
import { hideSplashScreen } from './launch-screen'
import { isNative } from './native'
import { followLinks } from './outside'
import { browserStore, setUpStorage } from './storage'

const store = async () => (isNative ? (await import('./phone-store')).phoneStore : browserStore)

/** Loads what the app needs from the phone before it starts. The app starts even if a plugin fails. */
export const setUpPhone = async () => {
  await Promise.allSettled([store().then(setUpStorage), setUpDevice(), followLinks()])
  void hideSplashScreen()
}
