import { isNative } from './native'
import { simulated } from './simulated'

/** A browser can't tell whether an app has opened, but it loses the focus if one has. */
const focusLost = () =>
  new Promise<boolean>(resolve => {
    addEventListener('blur', () => resolve(true), { once: true })
    setTimeout(() => resolve(false), 1000)
  })

/** Opens another app by its URL scheme. False if it isn't installed. */
export const openApp = async (address: string) => {
  if (isNative) {
    const { AppLauncher } = await import('@capacitor/app-launcher')
    return (await AppLauncher.openUrl({ url: address })).completed
  }
  simulated.handedOver?.push(address)
  location.href = address
  return focusLost()
}
