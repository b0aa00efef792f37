import { isNative } from './native'
import { appShown } from './pages'

interface Life { show: () => void; hide: () => void }

/** Tells the app when it comes to the front and when it leaves it, and then the page that shows. */
export const followAppLife = async ({ show, hide }: Life) => {
  const changed = (front: boolean) => {
    if (front) show()
    else hide()
    appShown(front)
  }
  if (isNative) {
    const { App } = await import('@capacitor/app')
    await App.addListener('appStateChange', ({ isActive }) => changed(isActive))
  } else {
    document.addEventListener('visibilitychange', () => changed(!document.hidden))
  }
  addEventListener('pagehide', hide)
}
