import { isNative } from './native'

let open = true

/** What covers the app until its first page has drawn. Closing it again does nothing. */
export const closeLaunchScreen = async () => {
  if (!open) return
  open = false
  document.querySelector('.launch')?.remove()
  if (!isNative) return
  const { SplashScreen } = await import('@capacitor/splash-screen')
  await SplashScreen.hide()
}
