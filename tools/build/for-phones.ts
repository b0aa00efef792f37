import type { Plugin } from 'vite'

/** Saves the build's settings for `cap sync`: `tools/native/` checks them and completes the native projects with them. */
export const forPhones = (): Plugin => ({
  name: 'for-phones',
  apply: 'build',
  generateBundle() {
    this.emitFile({ type: 'asset', fileName: 'build.json', source: JSON.stringify(this.environment.config.env) })
  },
})
