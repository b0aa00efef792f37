import type { CapacitorConfig } from '@capacitor/cli'

export default {
  appId: 'com.vantoro.app',
  appName: 'Vantoro',
  webDir: 'dist',
  backgroundColor: '#ffffff',
  zoomEnabled: true,
  // The same version as in `build.target` of `vite.config.ts`.
  android: { minWebViewVersion: 105 },
  server: { errorPath: 'update-web-view.html' },
  plugins: {
    // The app hides it after its first render.
    SplashScreen: { launchAutoHide: false, backgroundColor: '#ffffff' },
    // In dark mode the system would draw white text on the app's white pages otherwise.
    SystemBars: { style: 'LIGHT', insetsHandling: 'native', initialViewportFitValueHint: 'cover' },
  },
} satisfies CapacitorConfig
