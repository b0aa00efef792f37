import { settings } from './settings'

/** A picture of the map around a place, with a pin on it. A place that nobody has measured has none. */
export const mapPicture = (longitude: number | string, latitude: number | string) => {
  if (!Number(longitude) || !Number(latitude)) return ''
  const place = `${longitude},${latitude}`
  return `${settings.mapHost}/styles/v1/mapbox/streets-v12/static/pin-l-embassy+f74e4e(${place})/${place},12.5/800x600@2x?access_token=${settings.mapToken}`
}
