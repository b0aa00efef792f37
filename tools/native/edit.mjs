import { existsSync, readFileSync, writeFileSync } from 'node:fs'

/** Every step can be taken again and again: each sync goes over files that the last one has completed. */
export const edit = (file, ...changes) => {
  if (!existsSync(file)) throw new Error(`${file} is missing: Capacitor makes its projects in another way now`)
  writeFileSync(
    file,
    changes.reduce((text, change) => change(text), readFileSync(file, 'utf8')),
  )
}

/** Puts the value in place of what stands behind the pattern's first group. */
export const set = (pattern, value) => text => text.replace(pattern, `$1${value}`)

/** Adds the part before the last place that is marked so, unless it is there already. */
export const add = (mark, part) => text => {
  const at = text.lastIndexOf(mark)
  if (at < 0) throw new Error(`No "${mark}" to put this before: ${part}`)
  return text.includes(part) ? text : text.slice(0, at) + part + text.slice(at)
}
