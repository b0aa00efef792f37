/*
 * Builds a club's full English and Chinese names by putting its short names in place of the ~ in a
 * pattern. The country picks the patterns, or the land if the country has none.
 */
import type { Land } from '../places'
import type { Words } from '../words'
import type { ClubName } from './clubs'

type Form = readonly [en: string, zh: string]

const international: Form[] = [
  ['~ Golf Club', '~高尔夫俱乐部'],
  ['~ Golf & Country Club', '~高尔夫乡村俱乐部'],
  ['~ Golf Resort', '~高尔夫度假村'],
]

const links: Form = ['~ Links', '~林克斯球场']

/** By country. */
const national: Record<string, Form[]> = {
  JP: [
    ['~ Country Club', '~乡村俱乐部'],
    ['~ Golf Club', '~高尔夫俱乐部'],
  ],
  KR: [['~ Country Club', '~乡村俱乐部']],
  ES: [['Club de Golf ~', '~高尔夫俱乐部']],
  PT: [['Clube de Golfe ~', '~高尔夫俱乐部']],
  FR: [['Golf ~', '~高尔夫球场']],
  DE: [['Golfclub ~', '~高尔夫俱乐部']],
  IT: [['Golf Club ~', '~高尔夫俱乐部']],
}

export const fullName = ([en, zh]: ClubName, country: string, land: Land, id: number): Words => {
  // National forms win over the coast, so a seaside course in JP is never called Links.
  const forms = national[country] ?? (land === 'sea' ? [links, ...international] : international)
  const form = forms[id % forms.length]!
  return [form[0].replace('~', en), form[1].replace('~', zh)]
}
