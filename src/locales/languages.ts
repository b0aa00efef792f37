import { device } from '@/phone/device'
import { systemInfo } from './interface-settings'

export type CatalogueName =
  | 'zh-Hans'
  | 'ja'
  | 'zh-HK'
  | 'en'
  | 'ko'
  | 'thai'
  | 'german'
  | 'french'
  | 'spain'
  | 'swedish'
  | 'dutch'
  | 'vietnamese'
  | 'malay'
  | 'indo'

interface Language {
  /** Its name in choice lists. */
  name: string
  catalogue: CatalogueName
  /** The tag for the page's `lang` attribute and for `Intl`. */
  html: string
}

/** In the order of their codes, which start at 1. */
export const languages: Language[] = [
  { name: '简体中文', catalogue: 'zh-Hans', html: 'zh-Hans' },
  { name: '日本語', catalogue: 'ja', html: 'ja' },
  { name: '繁体中文', catalogue: 'zh-HK', html: 'zh-Hant' },
  { name: 'English', catalogue: 'en', html: 'en' },
  { name: '한글', catalogue: 'ko', html: 'ko' },
  { name: 'ภาษาไทย', catalogue: 'thai', html: 'th' },
  { name: 'Deutsch', catalogue: 'german', html: 'de' },
  { name: 'France', catalogue: 'french', html: 'fr' },
  { name: 'España', catalogue: 'spain', html: 'es' },
  { name: 'Sverige', catalogue: 'swedish', html: 'sv' },
  { name: 'Nederland', catalogue: 'dutch', html: 'nl' },
  { name: 'ViệtNam', catalogue: 'vietnamese', html: 'vi' },
  { name: 'Malaysia', catalogue: 'malay', html: 'ms' },
  { name: 'Indonesia', catalogue: 'indo', html: 'id' },
]

const english = 4

const isTraditional = /^zh-(Hant|TW|HK|MO)/

/**
 * The code of the phone's language, or of English if the app doesn't have it. The region only matters for Chinese: iPhones
 * report the one where the user lives, such as ja-US.
 */
export const systemLanguage = () => {
  const tag = device.languageTag
  const [language] = tag.split('-')
  const wanted = language === 'zh' ? (isTraditional.test(tag) ? 'zh-Hant' : 'zh-Hans') : language
  const position = languages.findIndex(({ html }) => html === wanted)
  return String(position < 0 ? english : position + 1)
}

/** The code of the chosen language, or else of the phone's. */
export const languageCode = () => (systemInfo.get() || { language: '' }).language || systemLanguage()

const currentLanguage = () => languages[parseInt(languageCode(), 10) - 1] ?? languages[0]!

export const getLocale = () => currentLanguage().catalogue
export const htmlLanguage = () => currentLanguage().html

/** The English name to show below the translated one; empty in English or if both are the same. */
export const englishSubtitle = (name?: string, englishName = '') =>
  languageCode() !== String(english) && englishName !== name ? englishName : ''
