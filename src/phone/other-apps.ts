import { isNative } from './native'
import { simulated } from './simulated'

/** A browser cannot say whether an app took the address, but it loses the focus to one that did. */
const focusLost = () =>
  new Promise<boolean>(resolve => {
    addEventListener('blur', () => resolve(true), { once: true })
    setTimeout(() => resolve(false), 1000)
  })

/** Hands an address of another app's scheme to the phone; false when there is no such app. */
export const openApp = async (address: string) => {
  if (isNative) {
    const { AppLauncher } = await import('@capacitor/app-launcher')
    return (await AppLauncher.openUrl({ url: address })).completed
  }
  simulated.handedOver?.push(address)
  location.href = address
  return focusLost()
}
