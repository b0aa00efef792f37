import { shallowReactive, shallowRef } from 'vue'
import { getLocale, htmlLanguage, languages, type CatalogueName } from './languages'
import type { OwnTexts } from './own'
import type vocabulary from './zh-Hans.json'

export type TextKey = keyof typeof vocabulary | keyof OwnTexts
type Catalogue = Partial<Record<TextKey, string>>

const catalogues = shallowReactive<Partial<Record<CatalogueName, Catalogue>>>({})
const current = shallowRef<CatalogueName>('en')

/** The language of the texts on the screen. Reactive, unlike the stored one. */
export const shownLanguage = () => current.value

/** If a file can't be loaded, texts are in English until the next attempt. */
const load = async (name: CatalogueName) => {
  const files = import.meta.glob<Catalogue>('./*.json', { import: 'default' })
  catalogues[name] ??= await files[`./${name}.json`]?.().catch(() => undefined)
}

/** French uses the singular for 0, too: "0 enfant". The count may be a text such as "1.000", which isn't one. */
const isSingular = (count?: number | string | null) =>
  String(count) === '1' || (String(count) === '0' && current.value === 'french')

/**
 * A plain text in the current language; missing ones fall back to English. `count` replaces XX, and chooses between
 * singular and plural: "night|nights".
 */
export const $t = (key: TextKey, count?: number | string | null): string => {
  const forms = (catalogues[current.value]?.[key] ?? catalogues.en?.[key] ?? key).split('|')
  const text = forms[isSingular(count) ? 0 : forms.length - 1]!
  return count == null ? text : text.replace('XX', String(count))
}

/** Loads and shows the texts of the stored language. */
export const applyLanguage = async () => {
  await load(getLocale())
  current.value = getLocale()
  if (globalThis.document) document.documentElement.lang = htmlLanguage()
}

export const setUpTexts = () => Promise.all([applyLanguage(), load('en')])

/** Preloads all languages, so that a change takes effect at once. */
export const loadOtherTexts = () => Promise.all(languages.map(({ catalogue }) => load(catalogue)))
