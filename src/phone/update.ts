import { isNative } from './native'

/** Hands a kept file, the app's next version, to Android's installer. Fails with the installer's reason. */
export const installPackage = async (name: string) => {
  if (!isNative) throw new Error('A browser cannot install an app.')
  const [{ installer }, { pathOf }] = await Promise.all([import('./apps'), import('./phone-files')])
  await installer.install({ path: await pathOf(name) })
}

export const restartApp = () => location.reload()
