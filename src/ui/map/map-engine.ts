import { Map as MapEngine, setWorkerUrl, type LngLatLike } from 'maplibre-gl'
import threadAddress from 'maplibre-gl/dist/maplibre-gl-worker.mjs?worker&url'
import { $t } from '@/locales'
import { mapStyle } from './map-style'

/** Loaded when the first map opens: the library is larger than all the rest of the app. */

setWorkerUrl(threadAddress)

export interface MapPosition {
  center: LngLatLike
  zoom: number
}

/** Nothing where the phone has no graphics for it. */
export const drawMap = (container: HTMLElement, sight: MapPosition) => {
  try {
    const map = new MapEngine({
      container,
      style: mapStyle(),
      locale: { 'Map.Title': $t('map') },
      ...sight,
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
