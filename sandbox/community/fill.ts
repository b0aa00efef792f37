import type { Words } from '../words'

const languages = [0, 1, 2, 3, 4] as const

/** Puts names into a text: "{course}" stands for the one that is called so. A language that the text lacks stays missing. */
export const fill = (text: Words, names: Record<string, Words>) =>
  languages.map(language =>
    text[language]?.replace(/\{(\w+)\}/g, (_, name: string) => names[name]![language] || names[name]![0]),
  ) as unknown as Words

/** One after the other, as each language parts sentences. */
export const join = (texts: Words[]) =>
  languages.map(language =>
    texts.every(text => text[language])
      ? texts.map(text => text[language]).join([1, 3].includes(language) ? '' : ' ')
      : undefined,
  ) as unknown as Words
