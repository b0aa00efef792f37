import { readFileSync } from 'node:fs'
import { settings } from './settings.mjs'

/** The app's identity on Android and iOS. */

export const { version } = JSON.parse(readFileSync('package.json', 'utf8'))
const placeOf = version => version.split('.').reduce((place, part) => place * 1000 + Number(part), 0)
/**
 * Must grow with each upload to a shop, and phones compare only this number. It was 6420 for 6.4.2. By default, nine
 * numbers are left between two versions, for uploads that repeat a rejected one.
 */
export const buildNumber = settings.VITE_BUILD_NUMBER || (placeOf(version) - placeOf('6.4.2')) * 10 + 6420

export const linkScheme = 'vantoro'
export const chineseName = '岚途'
