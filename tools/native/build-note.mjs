import { readFileSync } from 'node:fs'

/** What the build says of itself: settings take effect there, and not in the sync. */
export const { missing, forShop } = JSON.parse(readFileSync('dist/build.json', 'utf8'))
