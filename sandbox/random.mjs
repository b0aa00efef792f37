/** Random numbers that are always the same for the same seed. */
export function seededRandom(seed) {
  let state = 1
  for (const letter of String(seed)) {
    // Mixes in one character at a time, so the order of the letters matters too.
    state = Math.imul(state ^ letter.codePointAt(0), 0x5bd1e995)
    state ^= state >>> 15
  }
  const roll = () => {
    // Each roll moves the shared state on, so an added or moved call changes all later results.
    state = (state + 0x9e3779b9) | 0
    let value = Math.imul(state ^ (state >>> 16), 0x45d9f3b)
    value = Math.imul(value ^ (value >>> 15), 0x2c1b3c6d)
    return ((value ^ (value >>> 16)) >>> 0) / 2 ** 32
  }
  const between = (low, high) => low + (high - low) * roll()
  return {
    between,
    // Includes both ends: `whole(1, 4)` gives 1, 2, 3 or 4.
    whole: (low, high) => Math.floor(between(low, high + 1)),
    pick: list => list[Math.floor(roll() * list.length)],
    chance: share => roll() < share,
    side: () => (roll() < 0.5 ? -1 : 1),
  }
}
