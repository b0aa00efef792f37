import { sayIn, type Words } from './words'

/** Case and accents do not count: "malaga" finds Málaga, "oahu" Oʻahu. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\p{M}ʻ’']/gu, '')
    .toLowerCase()

const traditional = sayIn('3')

/** Everything that somebody may type to find a thing, whatever language they read. */
export const searchText = (names: Words[]) => plain(names.flatMap(name => [...name, traditional(name)]).join('\n'))

/** Tells whether a search text holds what was typed. */
export const matcher = (typed: string) => {
  const wanted = plain(typed.trim())
  return (text: string) => text.includes(wanted)
}
