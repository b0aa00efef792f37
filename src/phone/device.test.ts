import { expect, it } from 'vitest'
import { languageAndRegion } from './device'

it.each([
  ['zh-Hans-CN', 'zh-CN'],
  ['zh-Hant-HK', 'zh-HK'],
  ['zh-Hant', 'zh-TW'],
  ['en-GB', 'en-GB'],
  ['de', 'de-DE'],
  ['C', 'en-US'],
  ['en-US@posix', 'en-US'],
])('reads the language %s as %s', (tag, expected) => expect(languageAndRegion(tag)).toBe(expected))
