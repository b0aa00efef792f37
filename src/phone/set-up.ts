import { setUpDevice } from './device'
import { hideSplashScreen } from './launch-screen'
import { isNative } from './native'
import { followLinks } from './outside'
import { browserStore, setUpStorage } from './storage'

const store = async () => (isNative ? (await import('./phone-store')).phoneStore : browserStore)

/** What the app needs to know of the phone before it starts. It starts without what a plugin fails to tell. */
export const setUpPhone = async () => {
  await Promise.allSettled([store().then(setUpStorage), setUpDevice(), followLinks()])
  void hideSplashScreen()
}
