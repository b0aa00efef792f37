import { isNative } from './native'

/** Our launch screen stands in index.html and stays until a page has drawn, or has failed to. */
export const closeLaunchScreen = () => document.querySelector('.launch')?.remove()

/** A phone covers the app with a picture of its own until ours is there. */
export const uncoverApp = async () => {
  if (!isNative) return
  const { SplashScreen } = await import('@capacitor/splash-screen')
  await SplashScreen.hide()
}
