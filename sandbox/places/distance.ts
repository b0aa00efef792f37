/**
 * Computes the great-circle distance between two points with the haversine formula, treating the
 * earth as a sphere. Coordinates are in degrees, with south and west negative, and equal points
 * give 0.
 */
export interface Point {
  latitude: number
  longitude: number
}

const radius = 6_371_000
const radians = (degrees: number) => (degrees * Math.PI) / 180

/** In metres. */
export const distanceBetween = (from: Point, to: Point) => {
  const across = Math.sin(radians(to.latitude - from.latitude) / 2) ** 2
  // Longitudes need no wrapping at the date line: from 179 to -179 the difference is -358 degrees,
  // and half of it has the same squared sine as 1 degree.
  const along = Math.sin(radians(to.longitude - from.longitude) / 2) ** 2
  // The cosines shrink east-west steps towards the poles: one degree of longitude is about 111 km
  // at the equator and 56 km at latitude 60.
  const share = across + Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * along
  return 2 * radius * Math.asin(Math.sqrt(share))
}
