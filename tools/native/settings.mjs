import { readFileSync } from 'node:fs'

/** The settings of the build (`tools/build/for-phones.ts`): they take effect there, not in the sync. */
export const settings = JSON.parse(readFileSync('dist/build.json', 'utf8'))

/** Whether the build is for a shop, which then brings the updates. */
export const forShop = settings.VITE_SHOP === 'on'
