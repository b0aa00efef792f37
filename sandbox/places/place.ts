/*
 * Defines the shape of countries, regions and towns and the helpers that build them. Towns are
 * made first and handed to `region`, whose results go to `country`; the arrays are kept as passed,
 * without copying, sorting or checking. The helpers also bring names into one order: English,
 * Chinese, German, Japanese, Korean.
 */
import type { Words } from '../words'

/** The landscape, which selects pictures and texts. */
export type Land = 'sea' | 'forest' | 'desert' | 'mountain'

interface Named {
  id: number
  name: Words
}
export interface Town extends Named {
  latitude: number
  longitude: number
  land: Land
}
export interface Region extends Named {
  towns: Town[]
}
export interface Country extends Named {
  /** ISO 3166. */
  code: string
  currency: string
  regions: Region[]
}

/** In the order of `Words`. */
const nameOf = (code: string) =>
  ['en', 'zh-Hans', 'de', 'ja', 'ko'].map(language =>
    new Intl.DisplayNames(language, { type: 'region' }).of(code),
  ) as unknown as Words

/**
 * Names are looked up from the code through `Intl.DisplayNames`, so "JP" gives Japan, 日本, Japan,
 * 日本, 일본. A malformed code throws a RangeError while the modules load, and a well-formed but
 * unknown one comes back as the code itself.
 */
export const country = (id: number, code: string, currency: string, regions: Region[]): Country => ({
  id,
  name: nameOf(code),
  code,
  currency,
  regions,
})

/** `de` is only needed if it differs from English. */
export const region = (
  id: number,
  [en, zh, ja, ko, de = en]: [en: string, zh: string, ja: string, ko: string, de?: string],
  towns: Town[],
): Region => ({ id, name: [en, zh, de, ja, ko], towns })

/**
 * German comes last so that it can be left out, and then copies `en`. Latitude precedes longitude,
 * and swapping them still compiles.
 */
export const town = (
  id: number,
  latitude: number,
  longitude: number,
  land: Land,
  en: string,
  zh: string,
  ja: string,
  ko: string,
  de = en,
): Town => ({ id, name: [en, zh, de, ja, ko], latitude, longitude, land })
