import { describe, expect, it } from 'vitest'
import english from './en.json'
import chinese from './zh-Hans.json'

type Texts = Record<string, string>
const files = Object.entries(import.meta.glob<Texts>('./*.json', { import: 'default', eager: true }))
const keysWhere = (texts: Texts, test: (text: string, key: string) => unknown) =>
  Object.keys(texts).filter(key => test(texts[key]!, key))

/** Placeholders for numbers. */
const placeholders = {
  BookableDays: 'XX',
  carSeats: 'XX',
  carBags: 'XX',
  carDoors: 'XX',
  placesFound: 'XX',
  pointsCount: 'XX',
  usePoints: 'XX',
  roomCount: 'XX',
  adultCount: 'XX',
  childCount: 'XX',
  photoNumber: 'XX',
  chooseAttribute: 'XX',
  seeAllGoods: 'XX',
  lowestPrice: 'XX',
  quoted: 'XX',
  membershipsLeft: 'XX',
  tripDay: 'XX',
  uploadsFailed: 'XX',
  SkiingMapTitle: 'XX',
  SkiingMapTotalTitle: 'YY',
  hotelMapTitle: 'XX',
  hotelMapTotalTitle: 'YY',
}
const names: Texts = { './zh-Hans.json': '岚途', './zh-HK.json': '岚途' }

describe.each(files)('%s', (file, texts) => {
  it('has exactly the expected keys', () => {
    expect(Object.keys(texts).sort()).toEqual(Object.keys(chinese).sort())
  })

  it('has only plain texts', () => {
    expect(keysWhere(texts, text => typeof text !== 'string' || /[\n\r\t\\<>]|&#?\w+;/.test(text))).toEqual([])
  })

  it('has at most two plural forms', () => {
    expect(keysWhere(texts, text => text.split('|').length > 2)).toEqual([])
  })

  it('has each placeholder once', () => {
    // The singular form needs no number.
    const found = Object.entries(texts).flatMap(([key, text]) =>
      (text.split('|').at(-1)!.match(/XX|YY/g) ?? []).map(placeholder => [key, placeholder]),
    )
    expect(found.sort()).toEqual(Object.entries(placeholders).sort())
  })

  it('uses the names of the product and the card', () => {
    const name = names[file] ?? 'Vantoro'
    expect(texts).toMatchObject({ lumero: name, qlm: 'Q.L.M' })
    expect(
      keysWhere(
        chinese,
        (text, key) => text.includes('岚途') && !texts[key]?.toLowerCase().includes(name.toLowerCase()),
      ),
    ).toEqual([])
    expect(keysWhere(english, (text, key) => text.includes('Q.L.M') && !/q\.?l\.?m/i.test(texts[key]!))).toEqual([])
  })
})
