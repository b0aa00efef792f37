import { shallowReactive, shallowRef } from 'vue'
import { getLocale, htmlLanguage, languages, type CatalogueName } from './languages'
import type { OwnTexts } from './own'
import type vocabulary from './zh-Hans.json'

export type TextKey = keyof typeof vocabulary | keyof OwnTexts
type Catalogue = Partial<Record<TextKey, string>>

const catalogues = shallowReactive<Partial<Record<CatalogueName, Catalogue>>>({})
const current = shallowRef<CatalogueName>('en')

/** Where a file cannot be had, English serves until the next try. */
const load = async (name: CatalogueName) => {
  const files = import.meta.glob<Catalogue>('./*.json', { import: 'default' })
  catalogues[name] ??= await files[`./${name}.json`]?.().catch(() => undefined)
}

/** French counts none as one: "0 enfant". */
const isOne = (figure?: number | string | null) =>
  figure != null && (Number(figure) === 1 || (Number(figure) === 0 && current.value === 'french'))

/**
 * A text in the current language. Texts are plain, never markup. One may be empty; only a missing one falls back to English.
 * A figure takes the place of XX, and chooses between the forms of what is counted: "night|nights".
 */
export const $t = (key: TextKey, figure?: number | string | null): string => {
  const forms = (catalogues[current.value]?.[key] ?? catalogues.en?.[key] ?? key).split('|')
  const text = forms[isOne(figure) ? 0 : forms.length - 1]!
  return figure == null ? text : text.replace('XX', String(figure))
}

/** Follows the language code that is stored now. */
export const applyLanguage = async () => {
  await load(getLocale())
  current.value = getLocale()
  if (globalThis.document) document.documentElement.lang = htmlLanguage()
}

export const setUpTexts = () => Promise.all([applyLanguage(), load('en')])

/** So that a change of language takes effect at once. */
export const loadOtherTexts = () => Promise.all(languages.map(({ catalogue }) => load(catalogue)))
