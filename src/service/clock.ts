/** The service's clock. Deadlines and proofs are checked against it, and the phone's own clock can be hours off. */

/** Milliseconds that the service's clock is ahead of the phone's. */
let ahead = 0

/** The current time in milliseconds since 1970. */
export const serviceNow = () => Date.now() + ahead

/** Takes the `Date` header of an answer. Differences up to two seconds are ignored, as it counts in whole seconds. */
export const setClock = (date?: string) => {
  const found = Date.parse(date ?? '') - Date.now()
  if (Number.isFinite(found) && Math.abs(found - ahead) > 2000) ahead = Math.abs(found) > 2000 ? found : 0
}
