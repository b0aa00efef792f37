import { isNative, nativePlatform } from './native'
import { pressSystemBack } from './pages'

let leaving = false

const leaveBrowser = () => {
  leaving = true
  history.back()
}

/** To the background, as the back key does. iOS lets no app leave by itself. */
export const leaveApp = async () => {
  if (!isNative) return leaveBrowser()
  if (nativePlatform === 'android') await (await import('@capacitor/app')).App.minimizeApp()
}

/** For good: the next start begins afresh. */
export const quitApp = async () => {
  if (!isNative) return leaveBrowser()
  if (nativePlatform === 'android') await (await import('@capacitor/app')).App.exitApp()
}

/** A browser's back button plays the phone's back key: one entry in its history waits to be taken back, again and again. */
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
