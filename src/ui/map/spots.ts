/** A place on the map. */
export interface Spot {
  latitude: number
  longitude: number
}

type Degrees = number | string | null | undefined

/** Texts may hold commas. Where nobody has measured a place the service sends 0 and 0, or nothing: it has no spot. */
export const spotAt = (longitude: Degrees, latitude: Degrees): Spot | undefined => {
  const [east, north] = [longitude, latitude].map(degrees => Number(String(degrees ?? '').replaceAll(',', '') || NaN))
  if (!(Math.abs(east!) <= 180 && Math.abs(north!) <= 90) || (!east && !north)) return
  return { longitude: east!, latitude: north! }
}

/** What the map shows, in degrees. */
export interface VisibleArea {
  zoom: number
  north: number
  south: number
  east: number
  west: number
}
