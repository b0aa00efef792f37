import { languages } from '@/locales/languages'
import type { Country } from '@/pickers/service'
import { diallingCodes, popularCountries } from './dialling-codes'

/** The first character of each letter in pinyin order. No syllable begins with I, U or V. */
const firstInPinyin: [letter: string, first: string][] = [
  ['A', '阿'],
  ['B', '八'],
  ['C', '嚓'],
  ['D', '咑'],
  ['E', '妸'],
  ['F', '发'],
  ['G', '旮'],
  ['H', '哈'],
  ['J', '丌'],
  ['K', '咔'],
  ['L', '垃'],
  ['M', '妈'],
  ['N', '拏'],
  ['O', '噢'],
  ['P', '妑'],
  ['Q', '七'],
  ['R', '呥'],
  ['S', '仨'],
  ['T', '他'],
  ['W', '穵'],
  ['X', '夕'],
  ['Y', '丫'],
  ['Z', '帀'],
]
const pinyinOrder = new Intl.Collator('zh-u-co-pinyin')

/** Characters that are pronounced differently in country names. */
const pinyinExceptions: Record<string, string> = { 秘: 'B' }

const pinyinLetter = (name: string) =>
  pinyinExceptions[name[0]!] ?? firstInPinyin.findLast(([, first]) => pinyinOrder.compare(name, first) >= 0)?.[0] ?? 'A'

/** Regions with unwieldy official names. */
const shortNamed = ['HK', 'MO']

const nameIn = (language: string, code: string) =>
  new Intl.DisplayNames(language, { type: 'region', style: shortNamed.includes(code) ? 'short' : 'long' }).of(code)!

const latinLetter = (name: string) => /^[A-Z]/.exec(name.normalize('NFD').toUpperCase())?.[0]

/** Names in other scripts are listed under their English letter. */
const letterOf = (language: string, code: string, name: string) =>
  language.startsWith('zh') ? pinyinLetter(name) : (latinLetter(name) ?? latinLetter(nameIn('en', code))!)

const list = (language: string) => {
  const order = new Intl.Collator(language.startsWith('zh') ? 'zh-u-co-pinyin' : language)
  return [...diallingCodes]
    .map(([code, phone_code]): Country => {
      const country_name = nameIn(language, code)
      return { first_word: letterOf(language, code, country_name), country_name, phone_code, country_code: code }
    })
    .sort(
      (one, other) =>
        one.first_word.localeCompare(other.first_word) || order.compare(one.country_name, other.country_name),
    )
}

const lists = new Map<string, Country[]>()

/** Sorted by letter. `code` is a language, from "1" to "14". */
export const countriesIn = (code: string) => {
  const language = languages[Number(code) - 1]?.html ?? 'en'
  if (!lists.has(language)) lists.set(language, list(language))
  return lists.get(language)!
}

export const popularCountriesIn = (code: string) =>
  popularCountries.map(wanted => {
    const { country_name, phone_code } = countriesIn(code).find(({ country_code }) => country_code === wanted)!
    return { country_name, phone_code }
  })
