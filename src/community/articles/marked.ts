const escapeRegExp = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')

/** Splits a text at each match of a word, ignoring case. The odd parts are the word as it was typed. */
export const markedParts = (text: string, word: string) =>
  word
    ? text.split(new RegExp(escapeRegExp(word), 'gi')).flatMap((part, index) => (index ? [word, part] : [part]))
    : [text]
