import { htmlLanguage } from './languages'

/** What a piece ends with, and what parts from it when it follows. Units after a figure bring their own blank. */
const partings = [
  [/[\p{Script=Latin}\p{N})”“»’?!.,:]$/u, /^[\p{Script=Latin}\p{N}(“„«‘”]/u],
  [/\p{Script=Hangul}$/u, /^[\p{Script=Latin}\p{N}\p{Script=Hangul}]/u],
  [/\p{Script=Thai}$/u, /^[\p{Script=Latin}\p{N}“]/u],
  [/[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]$/u, /^\p{Script=Latin}/u],
] as const

const part = (text: string, next: string) => partings.some(([end, start]) => end.test(text) && start.test(next))

/**
 * Joins texts, names and numbers into one phrase. Languages that part their words get a blank where none is yet:
 * "Golf booking" and "requires a login", but 高尔夫服务 and 需要登录. What the service left out is left out.
 */
export const phrase = (...pieces: (string | number | null | undefined)[]) =>
  pieces
    .map(piece => String(piece ?? ''))
    .filter(Boolean)
    .reduce((text, next) => text + (part(text, next) ? ' ' : '') + next, '')

const colons: Partial<Record<string, string>> = { 'zh-Hans': '：', 'zh-Hant': '：', ja: '：', fr: '\u00a0: ' }

/** "Balance: CNY 50", or what leads to a list: "You can:". */
export const labelled = (label: string, value?: string | number | null) =>
  `${label}${colons[htmlLanguage()] ?? ': '}${value ?? ''}`.trimEnd()

/** For buttons that stand more than once, what one of them does to what: "Delete, Ann". */
export const actionLabel = (action: string, what?: string | number | null) => [action, what].filter(Boolean).join(', ')

const questionMarks: Partial<Record<string, string>> = { 'zh-Hans': '？', 'zh-Hant': '？', ja: '？', fr: '\u202f?' }

/** Some texts ask already. */
export const question = (text: string) => (/[?？]$/.test(text) ? text : text + (questionMarks[htmlLanguage()] ?? '?'))
