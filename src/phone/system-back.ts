import { isNative, nativePlatform } from './native'
import { pressSystemBack } from './pages'

let leaving = false

const leaveBrowser = () => {
  leaving = true
  history.back()
}

/** Moves the app to the background, like the back key. iOS has no such function. */
export const leaveApp = async () => {
  if (!isNative) return leaveBrowser()
  if (nativePlatform === 'android') await (await import('@capacitor/app')).App.minimizeApp()
}

/** Ends the app. iOS has no such function. */
export const quitApp = async () => {
  if (!isNative) return leaveBrowser()
  if (nativePlatform === 'android') await (await import('@capacitor/app')).App.exitApp()
}

/** Treats the browser's back button as the phone's back key, by always keeping one history entry to go back from. */
const followBrowser = () => {
  history.pushState(null, '')
  addEventListener('popstate', () => {
    pressSystemBack()
    if (!leaving) history.pushState(null, '')
  })
}

export const followSystemBack = async () => {
  if (!isNative) return followBrowser()
  const { App } = await import('@capacitor/app')
  await App.addListener('backButton', pressSystemBack)
}
