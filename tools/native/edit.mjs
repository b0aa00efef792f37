import { readFileSync, writeFileSync } from 'node:fs'

/** Changes a file of a native project. All changes are idempotent, since each sync repeats them. */
export const edit = (file, ...changes) => {
  try {
    const text = changes.reduce((text, change) => change(text), readFileSync(file, 'utf8'))
    writeFileSync(file, text)
  } catch (fault) {
    throw new Error(`${file} can't be completed. Has Capacitor's project template changed?`, { cause: fault })
  }
}

/** Replaces what the pattern matches after its first group. The pattern must also match the result. */
export const set = (pattern, value) => text => {
  if (text.search(pattern) < 0) throw new Error(`Nothing matches ${pattern}`)
  return text.replace(pattern, `$1${value}`)
}

/** Removes what an earlier sync may have left. */
export const remove = pattern => text => text.replace(pattern, '')

/** Inserts the part before the last occurrence of the mark, unless the file already contains it. */
export const add = (mark, part) => text => {
  const at = text.lastIndexOf(mark)
  if (at < 0) throw new Error(`No "${mark}" to put this before: ${part}`)
  return text.includes(part) ? text : text.slice(0, at) + part + text.slice(at)
}
