import type { Plugin } from 'vite'

/** The settings without which a build can't run on a phone: there is no sandbox on its own origin there. */
const needed = [
  'VITE_APP_API',
  'VITE_HOTEL_API',
  'VITE_WEB_HOST',
  'VITE_POLICY_HOST',
  'VITE_PICTURE_HOST',
  'VITE_MAP_HOST',
  'VITE_TRANSLATION_HOST',
  'VITE_ASSISTANT_HOST',
  'VITE_PASSWORD_KEY',
]

/** What `cap sync` needs to know about the build: `tools/native/` reads it. */
interface BuildNote {
  /** The needed settings that were not set. */
  missing: string[]
  forShop: boolean
}

export const forPhones = (): Plugin => {
  let note: BuildNote
  return {
    name: 'for-phones',
    apply: 'build',
    configResolved: ({ env }) => {
      note = { missing: needed.filter(name => !env[name]), forShop: !!env.VITE_SHOP }
    },
    generateBundle() {
      this.emitFile({ type: 'asset', fileName: 'build.json', source: JSON.stringify(note) })
    },
  }
}
