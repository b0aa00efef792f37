interface NativeBridge {
  isNativePlatform?: () => boolean
  getPlatform?: () => string
}

const bridge = (globalThis as { Capacitor?: NativeBridge }).Capacitor

/** False in a browser, where the phone's features are simulated. Only phones load plugins. */
export const isNative = bridge?.isNativePlatform?.() ?? false
export const nativePlatform = bridge?.getPlatform?.() ?? 'web'
