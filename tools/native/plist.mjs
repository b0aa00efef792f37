import { writeFileSync } from 'node:fs'

const xmlOf = value => {
  if (Array.isArray(value)) return `<array>${value.map(xmlOf).join('')}</array>`
  if (typeof value === 'boolean') return `<${value}/>`
  return typeof value === 'string' ? `<string>${value}</string>` : `<dict>${entriesOf(value).join('')}</dict>`
}

/** One plist entry for each key. */
export const entriesOf = values => Object.entries(values).map(([key, value]) => `\n\t<key>${key}</key>${xmlOf(value)}`)

export const writePlist = (file, values) =>
  writeFileSync(
    file,
    `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0">${xmlOf(values)}</plist>
`,
  )
