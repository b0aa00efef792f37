import { describe, expect, it } from 'vitest'
import english from './en.json'
import chinese from './zh-Hans.json'

type Texts = Record<string, string>
const files = Object.entries(import.meta.glob<Texts>('./*.json', { import: 'default', eager: true }))
const keysWhere = (texts: Texts, test: (text: string, key: string) => unknown) =>
  Object.keys(texts).filter(key => test(texts[key]!, key))

/** Numbers take the place of these. */
const tokens = {
  BookableDays: 'XX',
  carSeats: 'XX',
  carBags: 'XX',
  carDoors: 'XX',
  placesFound: 'XX',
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
  it('has a text for every key and for no other', () => {
    expect(Object.keys(texts).sort()).toEqual(Object.keys(chinese).sort())
  })

  it('holds plain texts', () => {
    expect(keysWhere(texts, text => typeof text !== 'string' || /[\n\r\t\\<>]|&#?\w+;/.test(text))).toEqual([])
  })

  it('has no more than two forms of what is counted', () => {
    expect(keysWhere(texts, text => text.split('|').length > 2)).toEqual([])
  })

  it('has each place for a number once', () => {
    // One of a thing may go without its number.
    const found = Object.entries(texts).flatMap(([key, text]) =>
      (text.split('|').at(-1)!.match(/XX|YY/g) ?? []).map(token => [key, token]),
    )
    expect(found.sort()).toEqual(Object.entries(tokens).sort())
  })

  it('calls the product and the card by their names', () => {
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
