import { settings } from './settings'

/** The address of a map picture with a pin at the place; empty if the place has no coordinates. */
export const mapPicture = (longitude: number | string, latitude: number | string) => {
  if (!Number(longitude) || !Number(latitude)) return ''
  const place = `${longitude},${latitude}`
  return `${settings.mapHost}/styles/v1/mapbox/streets-v12/static/pin-l-embassy+f74e4e(${place})/${place},12.5/800x600@2x?access_token=${settings.mapToken}`
}
