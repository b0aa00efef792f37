import { existsSync } from 'node:fs'
import { completeAndroid } from './android.mjs'
import { completeIos } from './ios.mjs'

/** Runs after each `cap sync` and adds to the native projects what `capacitor.config.ts` has no settings for. */
if (existsSync('android')) await completeAndroid()
if (existsSync('ios')) await completeIos()
