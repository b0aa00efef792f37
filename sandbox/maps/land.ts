import type { Feature, Position } from 'geojson'
import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { feature, mesh } from 'topojson-client'
import type { GeometryCollection, MultiPolygon, Polygon, Topology } from 'topojson-specification'

type World = Topology<{ countries: GeometryCollection; land: GeometryCollection<object> }>

const world = JSON.parse(
  readFileSync(createRequire(import.meta.url).resolve('world-atlas/countries-10m.json'), 'utf8'),
) as World

const polygon = (coordinates: Position[][]): Feature => ({
  type: 'Feature',
  properties: {},
  geometry: { type: 'Polygon', coordinates },
})

const maxLatitude = 85.05
const wholeMap: Position[] = [
  [-180, -maxLatitude],
  [180, -maxLatitude],
  [180, maxLatitude],
  [-180, maxLatitude],
  [-180, -maxLatitude],
]

const pieces = feature(world, world.objects.land as GeometryCollection<object>).features.flatMap(
  ({ geometry }) => (geometry as { type: string; coordinates: Position[][][] }).coordinates,
)

/** The sea is the map without the land, and lakes are holes in the land. */
export const water = [
  polygon([wholeMap, ...pieces.map(([coast]) => coast!)]),
  ...pieces.flatMap(([, ...lakes]) => lakes.map(lake => polygon([lake]))),
]

type Country = Polygon | MultiPolygon

export const borders: Feature[] = [
  {
    type: 'Feature',
    properties: { admin_level: 0, maritime: 'false', disputed: 'false' },
    geometry: mesh(world, world.objects.countries as GeometryCollection, (one, other) => (one as Country) !== other),
  },
]
