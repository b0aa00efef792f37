import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { Converter } from 'opencc-js/cn2t'
import { languages } from '@/locales/languages'
import type vocabulary from '@/locales/en.json'

/**
 * English, Chinese, German, Japanese, Korean, Thai, French, Spanish, Swedish, Dutch, Vietnamese, Malay and Indonesian.
 * Missing languages are looked up in `translations.tsv`, and fall back to English.
 */
export type Words = readonly [
  en: string,
  zh: string,
  de?: string,
  ja?: string,
  ko?: string,
  th?: string,
  fr?: string,
  es?: string,
  sv?: string,
  nl?: string,
  vi?: string,
  ms?: string,
  id?: string,
]
/** Texts that the app has, too, are given by their key, and so exist in all fourteen languages. */
export type Text = Words | keyof typeof vocabulary

/** Returns a text in one language. */
export interface Say {
  (text: Text): string
  /** The language's code, "1" to "14". */
  language: string
}

const positions: Record<string, number> = {
  1: 1,
  2: 3,
  3: 1,
  5: 4,
  6: 5,
  7: 2,
  8: 6,
  9: 7,
  10: 8,
  11: 9,
  12: 10,
  13: 11,
  14: 12,
}
const traditional = '3'

/** The texts in Thai and all later languages of `Words`, by their English text. */
const translations = new Map(
  readFileSync(join(import.meta.dirname, 'translations.tsv'), 'utf8')
    .split('\n')
    .map(line => line.split('\t'))
    .map(([english = '', ...others]) => [english, others]),
)
const firstTranslated = 5

/** A text in the language at a position of `Words`. */
export const textAt = (text: Words, position: number) =>
  text[position] || translations.get(text[0])?.[position - firstTranslated] || text[0]
export const languageCount = 13

const catalogues = new Map<string, typeof vocabulary>()
const catalogueOf = (language: string) => {
  const { catalogue } = languages[Number(language) - 1] ?? languages[3]!
  if (!catalogues.has(catalogue)) {
    const file = join(import.meta.dirname, `../src/locales/${catalogue}.json`)
    catalogues.set(catalogue, JSON.parse(readFileSync(file, 'utf8')) as typeof vocabulary)
  }
  return catalogues.get(catalogue)!
}

/** Created on first use, as that is slow. */
let toTraditional: ReturnType<typeof Converter> | undefined
const converted = new Map<string, string>()

const inTraditional = (text: string) => {
  toTraditional ??= Converter({ from: 'cn', to: 'hk' })
  if (!converted.has(text)) converted.set(text, toTraditional(text))
  return converted.get(text)!
}

export const sayIn = (language: string): Say => {
  const position = positions[language] ?? 0
  const say = (text: Text) => {
    if (typeof text === 'string') return catalogueOf(language)[text]
    const plain = textAt(text, position)
    return language === traditional ? inTraditional(plain) : plain
  }
  return Object.assign(say, { language })
}
