import { htmlLanguage } from './languages'

/** A space goes between these ends and beginnings. Units that need one after a number have it in their text. */
const spaceBetween = [
  [/[\p{Script=Latin}\p{N})”“»’?!.,:]$/u, /^[\p{Script=Latin}\p{N}(“„«‘”−]/u],
  // Korean particles such as 을 belong to the word before them.
  [/[\p{Script=Hangul}\p{Script=Latin}):→]$/u, /^(?![을를의] )[\p{Script=Hangul}《]/u],
  [/\p{Script=Hangul}$/u, /^[\p{Script=Latin}\p{N}−‘“]/u],
  [/\p{Script=Thai}$/u, /^[\p{Script=Latin}\p{N}(“−]/u],
  [/[\p{Script=Latin}\p{N})”]$/u, /^\p{Script=Thai}/u],
  [/[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]$/u, /^[\p{Script=Latin}−]/u],
] as const

const needsSpace = (text: string, next: string) =>
  spaceBetween.some(([end, start]) => end.test(text) && start.test(next))

/** Keeps currencies on the line of their amount. */
const withWholeAmounts = (text: string) => text.replace(/\b([A-Z]{3}) (?=\d)/g, '$1\u00a0')

/**
 * Joins texts, names and numbers into one phrase, with spaces where the language has them: "Golf booking requires a login",
 * but "高尔夫服务需要登录". Skips missing pieces.
 */
export const phrase = (...pieces: (string | number | null | undefined)[]) =>
  withWholeAmounts(
    pieces
      .map(piece => String(piece ?? ''))
      .filter(Boolean)
      .reduce((text, next) => text + (needsSpace(text, next) ? ' ' : '') + next, ''),
  )

/** The texts before and after a link within a sentence. */
export const aroundLink = (before: string, link: string, after = '') => ({
  before: phrase(before, link).slice(0, -link.length),
  after: phrase(link, after).slice(link.length),
})

const colons: Partial<Record<string, string>> = { 'zh-Hans': '：', 'zh-Hant': '：', ja: '：', fr: '\u202f: ' }

/** "Balance: CNY 50", or "You can:" before a list. */
export const labelled = (label: string, value?: string | number | null) =>
  `${label}${colons[htmlLanguage()] ?? ': '}${value ?? ''}`.trimEnd()

/** The accessible name of a button that appears once for each item: "Delete, Ann". */
export const actionLabel = (action: string, item?: string | number | null) => [action, item].filter(Boolean).join(', ')

const questionMarks: Partial<Record<string, string>> = { 'zh-Hans': '？', 'zh-Hant': '？', ja: '？', fr: '\u202f?' }

/** Adds a question mark if there is none. */
export const question = (text: string) => (/[?？]$/.test(text) ? text : text + (questionMarks[htmlLanguage()] ?? '?'))
