import type { LayerSpecification, StyleSpecification } from 'maplibre-gl'
import { languageCode } from '@/locales/languages'
import { settings } from '@/service/settings'

/** The map style: land, water, green areas, roads and labels. */

/** The map service's name fields, by the app's language codes. Other languages use the English names. */
const nameFields: Record<string, string> = {
  1: 'name_zh-Hans',
  2: 'name_ja',
  3: 'name_zh-Hant',
  5: 'name_ko',
  7: 'name_de',
  8: 'name_fr',
  9: 'name_es',
  12: 'name_vi',
}

const fill = (id: string, layer: string, colour: string, filter?: unknown[]) => ({
  id,
  type: 'fill',
  source: 'streets',
  'source-layer': layer,
  ...(filter && { filter }),
  paint: { 'fill-color': colour },
})

const line = (id: string, layer: string, colour: string, width: unknown, more: object = {}) => ({
  id,
  type: 'line',
  source: 'streets',
  'source-layer': layer,
  layout: { 'line-cap': 'round', 'line-join': 'round' },
  paint: { 'line-color': colour, 'line-width': width },
  ...more,
})

const isOf = (...classes: string[]) => ['match', ['get', 'class'], classes, true, false]
const motorways = isOf('motorway', 'trunk')
const larger = isOf('primary', 'secondary')
const smaller = isOf('tertiary', 'street', 'street_limited')
/** Lines get wider with the zoom. */
const grown = (width: number) => ['interpolate', ['linear'], ['zoom'], 5, width / 4, 11, width]

const label = (
  id: string,
  layer: string,
  size: number,
  colour: string,
  more: { filter: unknown[]; halo?: number },
) => ({
  id,
  type: 'symbol',
  source: 'streets',
  'source-layer': layer,
  filter: more.filter,
  layout: {
    'text-field': ['coalesce', ['get', nameFields[languageCode()] ?? 'name_en'], ['get', 'name_en'], ['get', 'name']],
    'text-font': ['sans-serif'],
    'text-size': size,
    'text-max-width': 7,
    'symbol-sort-key': ['coalesce', ['get', 'symbolrank'], 20],
  },
  paint: { 'text-color': colour, 'text-halo-color': '#f1f4ec', 'text-halo-width': more.halo ?? 1.2 },
})

const isCity = ['<=', ['coalesce', ['get', 'symbolrank'], 20], 10]

/** Roads are below water, except for bridges. */
const layers = () => [
  { id: 'land', type: 'background', paint: { 'background-color': '#f1f4ec' } },
  fill('built-up', 'landuse', '#e5e9e7', isOf('residential', 'commercial_area', 'industrial')),
  fill('woods', 'landuse', '#deecd6', isOf('wood', 'scrub')),
  fill('parks', 'landuse', '#c8e4ba', isOf('park', 'grass', 'pitch')),
  line('rivers', 'waterway', '#b9e0f5', grown(2)),
  line('roads-edge', 'road', '#d3dbe0', grown(4.5), { filter: larger, minzoom: 8 }),
  line('motorways-edge', 'road', '#b7c4ce', grown(6), { filter: motorways, minzoom: 6 }),
  line('streets', 'road', '#ffffff', 1.5, { filter: smaller, minzoom: 10 }),
  line('roads', 'road', '#ffffff', grown(3), { filter: larger, minzoom: 8 }),
  line('motorways', 'road', '#ffffff', grown(4), { filter: motorways, minzoom: 6 }),
  fill('water', 'water', '#b9e0f5'),
  line('shore', 'water', '#d8effb', 5.5, {
    paint: { 'line-color': '#d8effb', 'line-width': 5.5, 'line-offset': 2.75 },
  }),
  line('bridges', 'road', '#ffffff', grown(3), {
    filter: ['all', ['==', ['get', 'structure'], 'bridge'], ['any', motorways, larger]],
    minzoom: 8,
  }),
  line('borders', 'admin', '#9aabb8', 1, {
    filter: ['==', ['get', 'admin_level'], 0],
    paint: { 'line-color': '#9aabb8', 'line-width': 1, 'line-dasharray': [5, 3.5] },
  }),
  label('seas', 'natural_label', 12, '#245f87', { filter: isOf('sea', 'ocean', 'water', 'bay'), halo: 0 }),
  label('parks-names', 'poi_label', 11, '#356231', { filter: isOf('park_like') }),
  label('places', 'place_label', 12, '#5f6d7a', { filter: ['all', isOf('settlement', 'state'), ['!', isCity]] }),
  label('cities', 'place_label', 16, '#2f3f4c', { filter: ['all', isOf('settlement'), isCity] }),
]

/** The tiles are loaded by a worker, which needs an absolute address. */
const tiles = () =>
  `${new URL(settings.mapHost, location.href).href}/v4/mapbox.mapbox-streets-v8/{z}/{x}/{y}.vector.pbf?access_token=${settings.mapToken}`

export const mapStyle = (): StyleSpecification => ({
  version: 8,
  sources: { streets: { type: 'vector', tiles: [tiles()], maxzoom: 14 } },
  layers: layers() as LayerSpecification[],
})
