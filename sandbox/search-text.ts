import { sayIn, type Words } from './words'

/** Removes case and accents: "malaga" finds Málaga, "oahu" Oʻahu. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\p{M}ʻ’']/gu, '')
    .toLowerCase()

const traditional = sayIn('3')

/** The text to search in: the names in all languages. */
export const searchText = (names: Words[]) => plain(names.flatMap(name => [...name, traditional(name)]).join('\n'))

/** Returns a function that checks whether a search text contains the typed text. */
export const matcher = (typed: string) => {
  const wanted = plain(typed.trim())
  return (text: string) => text.includes(wanted)
}
