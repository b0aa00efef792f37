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
  /** Device languages that choose it by default. */
  tags: string[]
}

/** In the order of their codes, which start at 1. */
export const languages: Language[] = [
  { name: '简体中文', catalogue: 'zh-Hans', html: 'zh-Hans', tags: ['zh-CN'] },
  { name: '日本語', catalogue: 'ja', html: 'ja', tags: ['ja-JP'] },
  { name: '繁体中文', catalogue: 'zh-HK', html: 'zh-Hant', tags: ['zh-TW', 'zh-HK', 'zh-MO'] },
  { name: 'English', catalogue: 'en', html: 'en', tags: ['en-US'] },
  { name: '한글', catalogue: 'ko', html: 'ko', tags: ['ko-KR'] },
  { name: 'ภาษาไทย', catalogue: 'thai', html: 'th', tags: ['th-TH'] },
  { name: 'Deutsch', catalogue: 'german', html: 'de', tags: ['de-DE'] },
  { name: 'France', catalogue: 'french', html: 'fr', tags: ['fr-FR'] },
  { name: 'España', catalogue: 'spain', html: 'es', tags: ['es-ES'] },
  { name: 'Sverige', catalogue: 'swedish', html: 'sv', tags: ['sv-SE'] },
  { name: 'Nederland', catalogue: 'dutch', html: 'nl', tags: ['nl-NL'] },
  { name: 'ViệtNam', catalogue: 'vietnamese', html: 'vi', tags: ['vi-VN'] },
  { name: 'Malaysia', catalogue: 'malay', html: 'ms', tags: ['ms-MY'] },
  { name: 'Indonesia', catalogue: 'indo', html: 'id', tags: ['id-ID'] },
]

const english = 4

/** The code of the phone's language, or of English if the app doesn't have it. */
export const systemLanguage = () => {
  const position = languages.findIndex(({ tags }) => tags.includes(device.languageTag))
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
