import { device } from './device'
import { fileUrl } from './files'
import { isNative, nativePlatform } from './native'
import { compareVersions } from './versions'

/** An app that came from a shop gets its next version there, too. Others install it. A browser plays that, for trying the app. */
export const installsOwnUpdates = !isNative || (nativePlatform === 'android' && !import.meta.env.VITE_SHOP)

/** How a browser's stand-in for a package describes itself. */
interface PlayedPackage {
  app: string
  signer: string
  version: string
}

const playInstaller = async (name: string) => {
  const file = await fetch((await fileUrl(name)) ?? '')
  const found = (await file.json().catch(() => ({}))) as Partial<PlayedPackage>
  const isNext = compareVersions(found.version ?? '', device.appVersion) > 0
  if (found.app !== 'com.vantoro.app' || found.signer !== 'vantoro' || !isNext) throw new Error('refused')
}

/**
 * Hands a kept file, the app's next version, to the phone's installer. That takes only a later package of this very app,
 * signed by its makers; it fails for any other, and where the person thinks better of it.
 */
export const installPackage = async (name: string) => {
  if (!isNative) return playInstaller(name)
  const [{ installer }, { pathOf }] = await Promise.all([import('./apps'), import('./phone-files')])
  await installer.install({ path: await pathOf(name) })
}

export const restartApp = () => location.reload()
