import { readFileSync } from 'node:fs'

/** What both phones are told of the app. */

export const { version } = JSON.parse(readFileSync('package.json', 'utf8'))
const placeOf = version => version.split('.').reduce((place, part) => place * 1000 + Number(part), 0)
/** Phones take a package for a later one by this number alone. It was 6420 for 6.4.2. */
export const versionCode = placeOf(version) - placeOf('6.4.2') + 6420

export const linkScheme = 'vantoro'
export const chineseName = '岚途'
