import type { Feature, Position } from 'geojson'
import { courses } from '../golf/courses'
import { seededRandom } from '../random.mjs'
import { towns } from '../places'
import { mapTowns, type MapTown } from './towns'

// Invented roads, rivers, woods and greens, which are the same at each start.

interface Point {
  longitude: number
  latitude: number
}

const line = (coordinates: Position[], properties: object): Feature => ({
  type: 'Feature',
  properties,
  geometry: { type: 'LineString', coordinates },
})
const area = (coordinates: Position[], properties: object): Feature => ({
  type: 'Feature',
  properties,
  geometry: { type: 'Polygon', coordinates: [coordinates] },
})

/** A slightly curved line. */
const curveBetween = (from: Point, to: Point, seed: string): Position[] => {
  const { between } = seededRandom(seed)
  const [east, north] = [to.longitude - from.longitude, to.latitude - from.latitude]
  const [wide, narrow, shift] = [between(-0.08, 0.08), between(-0.03, 0.03), between(0, 6)]
  const steps = 9
  return Array.from({ length: steps + 1 }, (_, step) => {
    const part = step / steps
    const aside = Math.sin(part * Math.PI) * (wide + narrow * Math.sin(part * 17 + shift))
    return [from.longitude + east * part - north * aside, from.latitude + north * part + east * aside]
  })
}

/** A roundish area with an uneven edge. */
const patch = ({ longitude, latitude }: Point, radius: number, seed: string): Position[] => {
  const { between } = seededRandom(seed)
  const [long, turned, uneven] = [between(0.6, 1.4), between(0, 3), between(2, 5)]
  const degrees = radius / 111
  const corners = 24
  const edge = Array.from({ length: corners }, (_, corner) => {
    const angle = (corner / corners) * 2 * Math.PI
    const reach = degrees * (1 + 0.18 * Math.sin(angle * Math.round(uneven) + turned))
    const [x, y] = [Math.cos(angle) * reach * long, (Math.sin(angle) * reach) / long]
    return [
      longitude + (x * Math.cos(turned) - y * Math.sin(turned)) / Math.cos((latitude * Math.PI) / 180),
      latitude + x * Math.sin(turned) + y * Math.cos(turned),
    ]
  })
  return [...edge, edge[0]!]
}

const cellOf = (longitude: number, latitude: number) => `${Math.floor(longitude)} ${Math.floor(latitude)}`
const cells = new Map<string, MapTown[]>()
for (const town of mapTowns) {
  const cell = cellOf(town.longitude, town.latitude)
  cells.set(cell, [...(cells.get(cell) ?? []), town])
}
const around = ({ longitude, latitude }: Point) =>
  [-1, 0, 1].flatMap(east => [-1, 0, 1].flatMap(north => cells.get(cellOf(longitude + east, latitude + north)) ?? []))
const distance = (one: Point, other: Point) =>
  Math.hypot(
    (one.longitude - other.longitude) * Math.cos((one.latitude * Math.PI) / 180),
    one.latitude - other.latitude,
  )

/** Roads to the two nearest larger towns. */
const roadsFrom = (town: MapTown) =>
  around(town)
    .filter(other => other.country === town.country && other.population > town.population)
    .sort((one, other) => distance(town, one) - distance(town, other))
    .slice(0, 2)
    .map(other => {
      const size = town.population > 400_000 ? 'motorway' : town.population > 80_000 ? 'primary' : 'secondary'
      return line(curveBetween(town, other, `${town.name} ${other.name}`), { class: size })
    })

const streets = towns.flatMap(({ id, towns: [town] }) =>
  Array.from({ length: 14 }, (_, street) => {
    const { between } = seededRandom(`street ${id} ${street}`)
    const end = () => ({
      longitude: town!.longitude + between(-0.06, 0.06),
      latitude: town!.latitude + between(-0.06, 0.06),
    })
    return line(curveBetween(end(), end(), `${id} ${street}`), { class: 'street' })
  }),
)

const located = courses.flatMap(({ id, position, town }) => (position ? [{ id, position, town }] : []))

export const roads = [
  ...mapTowns.filter(({ population }) => population > 60_000).flatMap(roadsFrom),
  ...located.map(({ id, position, town }) => line(curveBetween(town, position, `course ${id}`), { class: 'tertiary' })),
  ...streets,
]

export const rivers = towns.map(({ id, towns: [town] }) => {
  const { between } = seededRandom(`river ${id}`)
  const spring = { longitude: town!.longitude + between(-0.7, 0.7), latitude: town!.latitude + between(-0.7, 0.7) }
  return line(curveBetween(spring, town!, `river ${id}`), { class: 'river' })
})

export const greens = [
  ...towns
    .filter(({ towns: [town] }) => town!.land !== 'desert')
    .flatMap(({ id, towns: [town] }) =>
      [0, 1, 2].map(wood => {
        const { between } = seededRandom(`wood ${id} ${wood}`)
        const middle = {
          longitude: town!.longitude + between(-0.35, 0.35),
          latitude: town!.latitude + between(-0.35, 0.35),
        }
        return area(patch(middle, between(4, 11), `wood ${id} ${wood}`), { class: 'wood', type: 'wood' })
      }),
    ),
  ...located.map(({ id, position }) =>
    area(patch(position, 0.7, `green ${id}`), { class: 'park', type: 'golf_course' }),
  ),
]
