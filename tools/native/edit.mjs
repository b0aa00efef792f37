import { existsSync, readFileSync, writeFileSync } from 'node:fs'

/** Changes a file of a native project. All changes are idempotent, since each sync repeats them. */
export const edit = (file, ...changes) => {
  if (!existsSync(file)) throw new Error(`${file} is missing: has Capacitor's project template changed?`)
  writeFileSync(
    file,
    changes.reduce((text, change) => change(text), readFileSync(file, 'utf8')),
  )
}

/** Replaces what the pattern matches after its first group. */
export const set = (pattern, value) => text => text.replace(pattern, `$1${value}`)

/** Inserts the part before the last occurrence of the mark, unless the file already contains it. */
export const add = (mark, part) => text => {
  const at = text.lastIndexOf(mark)
  if (at < 0) throw new Error(`No "${mark}" to put this before: ${part}`)
  return text.includes(part) ? text : text.slice(0, at) + part + text.slice(at)
}
