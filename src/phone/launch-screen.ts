import { isNative } from './native'

let held: Promise<unknown> = Promise.resolve()

/** For a first page that is rendered but still waits for its data. */
export const holdLaunchScreen = (until: Promise<unknown>) => {
  held = until
}

/** Removes the launch screen of index.html once the first page has rendered or failed. */
export const closeLaunchScreen = async () => {
  await held.catch(() => {})
  document.querySelector('.launch')?.remove()
}

/** Removes the system's splash screen, as ours is visible now. */
export const hideSplashScreen = async () => {
  if (!isNative) return
  const { SplashScreen } = await import('@capacitor/splash-screen')
  await SplashScreen.hide()
}
