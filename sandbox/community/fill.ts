import type { Words } from '../words'

const languages = [0, 1, 2, 3, 4] as const

/** Replaces placeholders such as "{course}" by names. Languages that the text lacks stay missing. */
export const fill = (text: Words, names: Record<string, Words>) =>
  languages.map(language =>
    text[language]?.replace(/\{(\w+)\}/g, (_, name: string) => names[name]![language] || names[name]![0]),
  ) as unknown as Words

/** Joins sentences, with a space between them except in Chinese and Japanese. */
export const join = (texts: Words[]) =>
  languages.map(language =>
    texts.every(text => text[language])
      ? texts.map(text => text[language]).join([1, 3].includes(language) ? '' : ' ')
      : undefined,
  ) as unknown as Words
