interface FormPart {
  type: string
  key: string
  value: string
  fileName: string
}
interface Options {
  key: string
  value: string
  url: string
  method: string
  headers: Record<string, string>
  data: string | FormPart[]
  dataType?: string
}

declare global {
  interface Window {
    /** The calls of plugins so far, each as "Plugin.method" with its options. */
    nativeCalls: [string, Options][]
    sendNativeEvent: (event: string, data?: object) => void
  }
}

/**
 * Simulates the native side of an Android phone. Runs in the page before the app does, so it can't use anything outside
 * this function. Preferences are kept in localStorage, and secure storage holds the token of a member. The plugin method
 * that localStorage names as `failing` throws an error.
 */
export const simulateAndroid = () => {
  if (self !== top) return
  const listeners: Record<string, (data: object) => void> = {}
  const answers: Record<string, (options: Options) => unknown> = {
    'Preferences.keys': () => ({ keys: Object.keys(localStorage) }),
    'Preferences.get': ({ key }) => ({ value: localStorage.getItem(key) }),
    'Preferences.set': ({ key, value }) => localStorage.setItem(key, value),
    'Preferences.remove': ({ key }) => localStorage.removeItem(key),
    'SecureStorage.internalGetItem': () => ({ data: '"member-1"' }),
    'SecureStorage.internalSetItem': () => {},
    'SecureStorage.internalRemoveItem': () => ({ success: true }),
    'Device.getInfo': () => ({ operatingSystem: 'android', osVersion: '14' }),
    'Device.getLanguageTag': () => ({ value: 'en-US' }),
    'App.getState': () => ({ isActive: true }),
    'App.exitApp': () => {},
    'SplashScreen.hide': () => {},
    'SystemBars.setStyle': () => {},
    'Geolocation.checkPermissions': () => ({ coarseLocation: 'granted' }),
    'Geolocation.getCurrentPosition': () => {
      throw new Error('No Google services')
    },
    'NetworkPosition.get': () => ({ latitude: 22.5, longitude: 114 }),
    'TextSize.get': () => ({ scale: 1.3 }),
    'Network.getStatus': () => ({ connected: navigator.onLine, connectionType: navigator.onLine ? 'wifi' : 'none' }),
    'Filesystem.mkdir': () => {},
    'Filesystem.downloadFile': () => {
      throw new Error('No room')
    },
    'InAppBrowser.openInWebView': () => {},
    'InAppBrowser.close': () => {},
    'WeChat.pay': () => ({ outcome: 'cancelled' }),
    'CapacitorCalendar.createEventWithPrompt': () => ({ id: null }),
    'AppLauncher.openUrl': () => ({ completed: false }),
    'CapacitorHttp.request': async ({ url, method, headers, data }) => {
      const form = new FormData()
      if (typeof data === 'object') {
        for (const { type, key, value, fileName } of data)
          form.append(key, type === 'string' ? value : new File([atob(value)], fileName))
      }
      const answer = await fetch(
        url,
        typeof data === 'object' ? { method, body: form } : { method, headers, body: data },
      )
      return { status: answer.status, data: await answer.text(), headers: {} }
    },
  }
  const names = [...new Set(Object.keys(answers).map(name => name.split('.')[0]!))]
  const methods = (plugin: string) =>
    Object.keys(answers)
      .filter(name => name.startsWith(plugin + '.'))
      .map(name => ({ name: name.split('.')[1], rtype: 'promise' }))

  window.nativeCalls = []
  window.sendNativeEvent = (event, data = {}) => listeners[event]?.(data)
  Object.assign(window, {
    androidBridge: {},
    Capacitor: {
      isNativePlatform: () => true,
      getPlatform: () => 'android',
      PluginHeaders: names.map(name => ({
        name,
        methods: [...methods(name), { name: 'addListener' }, { name: 'removeListener' }],
      })),
      nativePromise: async (plugin: string, method: string, options: Options) => {
        window.nativeCalls.push([`${plugin}.${method}`, options])
        if (localStorage.failing === JSON.stringify(`${plugin}.${method}`)) throw new Error('The plugin has failed')
        return answers[`${plugin}.${method}`]!(options)
      },
      nativeCallback: async (_: string, method: string, { eventName }: { eventName: string }, listener: () => void) => {
        if (method === 'addListener') listeners[eventName] = listener
        return eventName
      },
    },
  })
}
