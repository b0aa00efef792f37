import { existsSync } from 'node:fs'
import { completeAndroid } from './android.mjs'
import { completeIos } from './ios.mjs'

/** Runs after each `cap sync` and puts into the native projects what Capacitor's settings have no place for. */
if (existsSync('android')) await completeAndroid()
if (existsSync('ios')) await completeIos()
