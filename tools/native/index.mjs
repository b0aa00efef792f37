import { completeAndroid } from './android.mjs'
import { completeIos } from './ios.mjs'

/**
 * Runs after `cap sync` for each platform, and adds to its native project what `capacitor.config.ts` has no settings for.
 * The other project may belong to another build.
 */
const complete = { android: completeAndroid, ios: completeIos }
await complete[process.env.CAPACITOR_PLATFORM_NAME]?.()
