import type { Plugin } from 'vite'

/**
 * The addresses that the app asks for its contents, and what it encrypts passwords with. In a browser it can ask its own
 * origin for them; on a phone nothing answers there.
 */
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

/** What the sync of the phones' projects has to know of the build that they take in. */
export interface BuildNote {
  /** Settings without which it can't run on a phone. */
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
