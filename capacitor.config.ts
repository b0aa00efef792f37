import type { CapacitorConfig } from '@capacitor/cli'

export default {
  appId: 'com.vantoro.app',
  appName: 'Vantoro',
  webDir: 'dist',
  backgroundColor: '#ffffff',
  plugins: {
    // The app says when it has something to show.
    SplashScreen: { launchAutoHide: false, backgroundColor: '#ffffff' },
    // Left to itself, a phone with a dark look writes white on the app's white pages.
    SystemBars: { style: 'LIGHT', initialViewportFitValueHint: 'cover' },
  },
} satisfies CapacitorConfig
