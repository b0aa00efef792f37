const literally = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')

/** Cuts a text at each place where it holds a word, in whatever letters: the odd pieces are the word as it was typed. */
export const markedParts = (text: string, word: string) =>
  word
    ? text.split(new RegExp(literally(word), 'gi')).flatMap((part, place) => (place ? [word, part] : [part]))
    : [text]
