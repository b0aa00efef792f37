import { emit } from './events'
import { isNative, nativePlatform } from './native'
import { onLink } from './outside'
import { appShown } from './pages'

interface Life {
  show: () => void
  hide: () => void
}

/** Tells the app when it comes to the front and when it leaves it, and then the page that shows. */
export const followAppLife = async ({ show, hide }: Life) => {
  const changed = (front: boolean) => {
    if (front) show()
    else hide()
    appShown(front)
    if (front) emit('appResumed', undefined)
  }
  onLink(show)
  addEventListener('pagehide', hide)
  if (!isNative) return document.addEventListener('visibilitychange', () => changed(!document.hidden))
  const { App } = await import('@capacitor/app')
  if (nativePlatform === 'android') return void App.addListener('appStateChange', ({ isActive }) => changed(isActive))
  // On iOS a question of the system counts as a change of state, but not as a pause.
  await App.addListener('pause', () => changed(false))
  await App.addListener('resume', () => changed(true))
}
