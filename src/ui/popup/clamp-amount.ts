type Amount = string | number

/**
 * The amount that was entered, or the maximum where the entry is beyond it or below nothing. Without a maximum, and where
 * the entry is no amount, it stays as it was typed.
 */
export const clampAmount = (entry: Amount, max?: Amount) => {
  const amount = parseFloat(String(entry))
  const limit = parseFloat(String(max))
  return String(amount >= limit || (amount < 0 && !Number.isNaN(limit)) ? max : entry)
}
