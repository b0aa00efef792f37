const hour = 3600

/** Days are sent as midnight at the place, in Unix seconds. The sandbox uses China's time for all places. */
export const midnightOf = (day: Date) => Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) / 1000 - 8 * hour
