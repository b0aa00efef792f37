/** The service's clock: phones can be minutes or hours off, and deadlines and proofs go by what the service thinks. */

let ahead = 0

/** The present moment, in milliseconds since 1970. */
export const serviceNow = () => Date.now() + ahead

/** Each answer says when it was sent. It counts in whole seconds, so small differences mean nothing. */
export const setClock = (date?: string) => {
  const found = Date.parse(date ?? '') - Date.now()
  if (Number.isFinite(found) && Math.abs(found - ahead) > 2000) ahead = Math.abs(found) > 2000 ? found : 0
}
