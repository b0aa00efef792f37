import { isNative } from './native'

let held: Promise<unknown> = Promise.resolve()

/** For a first page that is drawn but has still to learn what it begins with. */
export const holdLaunchScreen = (until: Promise<unknown>) => {
  held = until
}

/** Our launch screen stands in index.html and stays until a page has drawn, or has failed to. */
export const closeLaunchScreen = async () => {
  await held.catch(() => {})
  document.querySelector('.launch')?.remove()
}

/** A phone covers the app with a picture of its own until ours is there. */
export const hideSplashScreen = async () => {
  if (!isNative) return
  const { SplashScreen } = await import('@capacitor/splash-screen')
  await SplashScreen.hide()
}
