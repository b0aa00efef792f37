import GeoJSONVT from 'geojson-vt'
import { fromGeojsonVt } from 'vt-pbf'
import { borders, water } from './land'
import { mapTowns, type MapTown } from './towns'
import { greens, rivers, roads } from './landscape'

const extent = 4096
const options = { maxZoom: 14, indexMaxZoom: 5, buffer: 96, extent }

const cut = (features: GeoJSON.Feature[]) => new GeoJSONVT({ type: 'FeatureCollection', features }, options)

/** By the layer names of the map service, each with the lowest zoom level that shows it. */
const layers = {
  landuse: { index: cut(greens), from: 7 },
  waterway: { index: cut(rivers), from: 7 },
  water: { index: cut(water), from: 0 },
  admin: { index: cut(borders), from: 0 },
  road: { index: cut(roads), from: 5 },
}

/** Towns with fewer people are left out. */
const minPopulation = (zoom: number) => 10 ** (7.4 - 0.5 * zoom)

const spotOf = ({ longitude, latitude }: MapTown, zoom: number) => {
  const sine = Math.sin((latitude * Math.PI) / 180)
  return [
    (longitude / 360 + 0.5) * 2 ** zoom,
    (0.5 - (0.25 * Math.log((1 + sine) / (1 - sine))) / Math.PI) * 2 ** zoom,
  ] as const
}

const labels = (zoom: number, x: number, y: number) => ({
  features: mapTowns
    .filter(({ population }) => population >= minPopulation(zoom))
    .flatMap(town => {
      const [east, south] = spotOf(town, zoom)
      if (Math.floor(east) !== x || Math.floor(south) !== y) return []
      return {
        type: 1,
        geometry: [[Math.round((east - x) * extent), Math.round((south - y) * extent)]],
        tags: {
          class: 'settlement',
          symbolrank: town.population > 1_000_000 ? 6 : town.population > 250_000 ? 10 : 13,
          name: town.name,
          name_en: town.name,
          ...Object.fromEntries(Object.entries(town.names).map(([language, name]) => [`name_${language}`, name])),
        },
      }
    }),
})

type Ring = [number, number][]
const areaOf = (ring: Ring) =>
  Math.abs(
    ring.reduce((sum, [x, y], index) => {
      const [nextX, nextY] = ring[(index + 1) % ring.length]!
      return sum + x * nextY - nextX * y
    }, 0),
  )

/** Inland tiles have a water polygon with a hole as large as itself, which some renderers draw as water. */
const isVisible = ({ type, geometry }: { type: number; geometry: unknown }) => {
  if (type !== 3) return true
  const [outside, ...holes] = (geometry as Ring[]).map(areaOf)
  return holes.every(hole => hole < outside! * 0.9999)
}

/** A vector tile of the world map. */
export const mapTile = (zoom: number, x: number, y: number) => {
  const found = Object.entries(layers).flatMap(([name, { index, from }]) => {
    const tile = zoom >= from && index.getTile(zoom, x, y)
    return tile ? [[name, { features: tile.features.filter(isVisible) }] as const] : []
  })
  return fromGeojsonVt({ ...Object.fromEntries(found), place_label: labels(zoom, x, y) }, { version: 2 })
}
