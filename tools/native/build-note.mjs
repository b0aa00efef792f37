import { readFileSync } from 'node:fs'

/** The note that the build left (`tools/build/for-phones.ts`): settings take effect in the build, not in the sync. */
export const { missing, forShop } = JSON.parse(readFileSync('dist/build.json', 'utf8'))
