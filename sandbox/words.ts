import { Converter } from 'opencc-js/cn2t'

/** English, Chinese, German, Japanese and Korean. English stands in for what is missing. */
export type Words = readonly [en: string, zh: string, de?: string, ja?: string, ko?: string]

/** Gives a text in one language. */
export interface Say {
  (words: Words): string
  /** The code that the app asks with, "1" to "14". */
  language: string
}

const positions: Record<string, number> = { 1: 1, 2: 3, 3: 1, 5: 4, 7: 2 }
const traditional = '3'

/** Made when somebody asks for it: it takes longer to make than all else here. */
let toTraditional: ReturnType<typeof Converter> | undefined
const converted = new Map<string, string>()

const inTraditional = (text: string) => {
  toTraditional ??= Converter({ from: 'cn', to: 'hk' })
  if (!converted.has(text)) converted.set(text, toTraditional(text))
  return converted.get(text)!
}

export const sayIn = (language: string): Say => {
  const position = positions[language] ?? 0
  const plain = (words: Words) => words[position] || words[0]
  return Object.assign(language === traditional ? (words: Words) => inTraditional(plain(words)) : plain, { language })
}
