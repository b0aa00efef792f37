const endsWord = /[\p{Script=Latin}\p{N})?!.,:]$/u
const beginsWord = /^[\p{Script=Latin}\p{N}(]/u

/**
 * Joins texts, names and numbers into one phrase. Languages that part their words get a blank where none is yet:
 * "Golf Service" and "Login is required", but 高尔夫服务 and 需要登录.
 */
export const phrase = (...parts: (string | number)[]) =>
  parts.map(String).filter(Boolean).reduce((text, part) => text + (endsWord.test(text) && beginsWord.test(part) ? ' ' : '') + part, '')
