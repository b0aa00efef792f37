import { device } from './device'
import { fileUrl } from './files'
import { isNative, nativePlatform } from './native'
import { compareVersions } from './versions'

/** Whether the app installs its updates itself. Otherwise, users get them from the app store. Simulated in browsers. */
export const installsOwnUpdates = !isNative || (nativePlatform === 'android' && import.meta.env.VITE_SHOP !== 'on')

/** The content of a simulated package. */
interface SimulatedPackage {
  app: string
  signer: string
  version: string
}

const simulateInstaller = async (name: string) => {
  const file = await fetch((await fileUrl(name)) ?? '')
  const found = (await file.json().catch(() => ({}))) as Partial<SimulatedPackage>
  const isNext = compareVersions(found.version ?? '', device.appVersion) > 0
  if (found.app !== 'com.vantoro.app' || found.signer !== 'vantoro' || !isNext) throw new Error('refused')
}

/**
 * Opens a saved file in the phone's installer, which only accepts later versions of this app with the same signature.
 * Rejects for any other file, or if the user cancels.
 */
export const installPackage = async (name: string) => {
  if (!isNative) return simulateInstaller(name)
  const [{ installer }, { pathOf }] = await Promise.all([import('./apps'), import('./phone-files')])
  await installer.install({ path: await pathOf(name) })
}

export const restartApp = () => location.reload()
