const others: Record<string, string> = { ß: 'ss', æ: 'ae', œ: 'oe', ø: 'o', ł: 'l', đ: 'd', ð: 'd', þ: 'th', ı: 'i' }

/** For names in plain Latin letters: "Müller" becomes "Muller", "Strauß" becomes "Strauss". */
export const plainLetters = (typed: string) =>
  typed
    .replace(/[^A-Za-z]/g, letter => {
      const plain = others[letter.toLowerCase()] ?? letter
      return letter === letter.toLowerCase() ? plain : plain[0]!.toUpperCase() + plain.slice(1)
    })
    .normalize('NFD')
    .replace(/[^A-Za-z]/g, '')
