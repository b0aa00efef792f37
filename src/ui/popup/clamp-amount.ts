type Amount = string | number

/**
 * The entered amount, or the maximum if it is higher or negative. Unchanged without a maximum, or if the entry is no
 * number.
 */
export const clampAmount = (entry: Amount, max?: Amount) => {
  const amount = parseFloat(String(entry))
  const limit = parseFloat(String(max))
  return String(amount >= limit || (amount < 0 && !Number.isNaN(limit)) ? max : entry)
}
