import type { CapacitorConfig } from '@capacitor/cli'

export default {
  appId: 'com.vantoro.app',
  appName: 'Vantoro',
  webDir: 'dist',
  backgroundColor: '#ffffff',
  plugins: {
    // The app says when it has something to show.
    SplashScreen: { launchAutoHide: false, backgroundColor: '#ffffff' },
    StatusBar: { overlaysWebView: true, style: 'LIGHT' },
  },
} satisfies CapacitorConfig
