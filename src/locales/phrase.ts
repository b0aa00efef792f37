const afterWord = /[\p{Script=Latin}\p{N})?!.,:]$/u
const word = /^[\p{Script=Latin}\p{N}(]/u
/** Thai and Korean words part from Latin ones and from figures that follow them. */
const afterOwnScript = /[\p{Script=Thai}\p{Script=Hangul}]$/u
const foreign = /^[\p{Script=Latin}\p{N}]/u

const parts = (text: string, next: string) =>
  (afterWord.test(text) && word.test(next)) || (afterOwnScript.test(text) && foreign.test(next))

/**
 * Joins texts, names and numbers into one phrase. Languages that part their words get a blank where none is yet:
 * "Golf Service" and "Login is required", but 高尔夫服务 and 需要登录.
 */
export const phrase = (...pieces: (string | number)[]) =>
  pieces.map(String).filter(Boolean).reduce((text, next) => text + (parts(text, next) ? ' ' : '') + next, '')
