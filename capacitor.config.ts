import type { CapacitorConfig } from '@capacitor/cli'

export default {
  appId: 'com.vantoro.app',
  appName: 'Vantoro',
  webDir: 'dist',
  backgroundColor: '#ffffff',
  zoomEnabled: true,
  // As `vite.config.ts` says of the engines that the build is for.
  android: { minWebViewVersion: 105 },
  server: { errorPath: 'update-web-view.html' },
  plugins: {
    // The app says when it has something to show.
    SplashScreen: { launchAutoHide: false, backgroundColor: '#ffffff' },
    // Left to itself, a phone with a dark look writes white on the app's white pages.
    SystemBars: { style: 'LIGHT', insetsHandling: 'native', initialViewportFitValueHint: 'cover' },
  },
} satisfies CapacitorConfig
