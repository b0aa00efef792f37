import { Map as MapEngine, setWorkerUrl, type LngLatLike } from 'maplibre-gl'
import threadAddress from 'maplibre-gl/dist/maplibre-gl-worker.mjs?worker&url'
import { $t } from '@/locales'
import { mapStyle } from './map-style'

/** Loaded with the first map, as the library is larger than the rest of the app. */

setWorkerUrl(threadAddress)

export interface MapPosition {
  center: LngLatLike
  zoom: number
}

/** Undefined if the phone has no WebGL. */
export const drawMap = (container: HTMLElement, position: MapPosition) => {
  try {
    const map = new MapEngine({
      container,
      style: mapStyle(),
      locale: { 'Map.Title': $t('map') },
      ...position,
      attributionControl: false,
      dragRotate: false,
      touchPitch: false,
      pitchWithRotate: false,
      maxPitch: 0,
    })
    map.touchZoomRotate.disableRotation()
    map.keyboard.disableRotation()
    return map
  } catch {
    return
  }
}
