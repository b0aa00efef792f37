const numbersIn = (version: string) => version.split('.').map(part => parseInt(part, 10) || 0)

/** Above 0 where the first is the later one. Versions count by their numbers: 6.10.0 comes after 6.4.2. */
export const compareVersions = (one: string, other: string) => {
  const [ones, others] = [numbersIn(one), numbersIn(other)]
  const place = Math.max(ones.length, others.length)
  for (let at = 0; at < place; at++) {
    const more = (ones[at] ?? 0) - (others[at] ?? 0)
    if (more) return more
  }
  return 0
}
