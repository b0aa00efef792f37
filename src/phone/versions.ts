const numbersIn = (version: string) => version.split('.').map(part => parseInt(part, 10) || 0)

/** Above 0 if the first version is later. Compares number by number: 6.10.0 is later than 6.4.2. */
export const compareVersions = (one: string, other: string) => {
  const [ones, others] = [numbersIn(one), numbersIn(other)]
  const length = Math.max(ones.length, others.length)
  for (let at = 0; at < length; at++) {
    const more = (ones[at] ?? 0) - (others[at] ?? 0)
    if (more) return more
  }
  return 0
}
