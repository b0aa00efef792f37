import en from '../src/locales/en.json'
import german from '../src/locales/german.json'
import chinese from '../src/locales/zh-Hans.json'

/** For stories that run in several languages. */
export type Texts = Record<keyof typeof en, string>
export { chinese, en, german }
