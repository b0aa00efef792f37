import type { Query } from './page-stack'

/** Query values as text, without those that are null or undefined. */
export const queryOf = (values: object): Query =>
  Object.fromEntries(
    Object.entries(values)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [name, String(value)]),
  )

/** Writes a page address. Values may contain any character. */
export const writeAddress = (path: string, values: object = {}) => {
  const query = Object.entries(queryOf(values))
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')
  return '/' + path + (query && '?' + query)
}

/** Keeps a value with a broken "%" as it is. */
const decode = (text: string) => {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

export const readQuery = (text: string): Query =>
  Object.fromEntries(
    text
      .split('&')
      .filter(Boolean)
      .map(piece => {
        const at = piece.indexOf('=')
        return at < 0 ? [piece, ''] : [piece.slice(0, at), decode(piece.slice(at + 1))]
      }),
  )

/** Reads a page address, with or without the leading "/", or relative to `from`. */
export const readAddress = (text: string, from = '') => {
  const [path = '', ...rest] = text.trim().split('?')
  return {
    path: path.startsWith('.') ? resolve(path, from) : path.replace(/^\/+/, ''),
    query: readQuery(rest.join('?')),
  }
}

const resolve = (path: string, from: string) => {
  const folders = from.split('/').slice(0, -1)
  for (const step of path.split('/')) {
    if (step === '..') folders.pop()
    else if (step !== '.') folders.push(step)
  }
  return folders.join('/')
}
