interface NativeBridge {
  isNativePlatform?: () => boolean
  getPlatform?: () => string
}

const bridge = (globalThis as { Capacitor?: NativeBridge }).Capacitor

/** False in a browser, where each part of the phone has a stand-in. Plugins are loaded on phones only. */
export const isNative = bridge?.isNativePlatform?.() ?? false
export const nativePlatform = bridge?.getPlatform?.() ?? 'web'
