import { emit } from './events'
import { isNative, nativePlatform } from './native'
import { onLink } from './outside'
import { appShown } from './pages'

interface Life {
  show: () => void
  hide: () => void
}

/** Calls `show` and `hide` when the app enters and leaves the foreground, before the hooks of the current page. */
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
  // On iOS, system dialogs change the state as well, but cause no `pause`.
  await App.addListener('pause', () => changed(false))
  await App.addListener('resume', () => changed(true))
}
