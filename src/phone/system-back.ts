import { isNative } from './native'
import { pressSystemBack } from './pages'

let leaving = false

export const leaveApp = async () => {
  if (isNative) {
    const { App } = await import('@capacitor/app')
    return App.minimizeApp()
  }
  leaving = true
  history.back()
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
