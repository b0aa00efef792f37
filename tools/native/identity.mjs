import { readFileSync } from 'node:fs'

/** The app's identity on Android and iOS. */

export const { version } = JSON.parse(readFileSync('package.json', 'utf8'))
const placeOf = version => version.split('.').reduce((place, part) => place * 1000 + Number(part), 0)
/** Must grow with each release: phones compare only this number. It was 6420 for 6.4.2. */
export const versionCode = placeOf(version) - placeOf('6.4.2') + 6420

export const linkScheme = 'vantoro'
export const chineseName = '岚途'
