export interface Spot {
  latitude: number
  longitude: number
}

type Degrees = number | string | null | undefined

/** The service sends 0 and 0, or nothing, for unknown positions. Texts may contain commas. */
export const spotAt = (longitude: Degrees, latitude: Degrees): Spot | undefined => {
  const [east, north] = [longitude, latitude].map(degrees => Number(String(degrees ?? '').replaceAll(',', '') || NaN))
  if (!(Math.abs(east!) <= 180 && Math.abs(north!) <= 90) || (!east && !north)) return
  return { longitude: east!, latitude: north! }
}

/** In degrees. */
export interface VisibleArea {
  zoom: number
  north: number
  south: number
  east: number
  west: number
}
