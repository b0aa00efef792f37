import { seededRandom } from '../random.mjs'
import type { PictureName } from '../pictures/address'
import type { Words } from '../words'

/** Rental cars. All makes are invented. */

interface CarClass {
  name: Words
  seats: number
  bags: number
  doors: number
  /** Per day, in CNY. */
  price: number
  body: 'saloon' | 'offroad' | 'van'
  models: string[]
}

const classes: CarClass[] = [
  {
    name: ['Small car', '小型车', 'Kleinwagen', 'コンパクトカー', '경차'],
    seats: 4,
    bags: 1,
    doors: 3,
    price: 168,
    body: 'saloon',
    models: ['Alba Pico', 'Serra Uno', 'Tarn Bee', 'Lumo 2', 'Kestra Mini'],
  },
  {
    name: ['Compact', '紧凑型车', 'Kompaktwagen', '小型乗用車', '소형차'],
    seats: 5,
    bags: 2,
    doors: 4,
    price: 218,
    body: 'saloon',
    models: ['Alba City', 'Serra Nova', 'Tarn Finch', 'Lumo 4', 'Kestra Loop'],
  },
  {
    name: ['Saloon', '中型轿车', 'Limousine', 'セダン', '중형차'],
    seats: 5,
    bags: 3,
    doors: 4,
    price: 298,
    body: 'saloon',
    models: ['Alba Linea', 'Serra Regent', 'Tarn Heron', 'Lumo 6', 'Corso E'],
  },
  {
    name: ['Estate', '旅行车', 'Kombi', 'ステーションワゴン', '왜건'],
    seats: 5,
    bags: 4,
    doors: 5,
    price: 338,
    body: 'offroad',
    models: ['Alba Tour', 'Serra Weekend', 'Tarn Stork', 'Lumo 6 Estate', 'Kestra Long Way Round'],
  },
  {
    name: ['Off-roader', '越野车', 'Geländewagen', 'SUV', 'SUV'],
    seats: 5,
    bags: 3,
    doors: 5,
    price: 408,
    body: 'offroad',
    models: ['Alba Monte', 'Serra Cross', 'Tarn Eagle', 'Lumo X', 'Orca Trail'],
  },
  {
    name: ['Van', '七座商务车', 'Van', 'ミニバン', '승합차'],
    seats: 7,
    bags: 5,
    doors: 5,
    price: 528,
    body: 'van',
    models: ['Alba Sette', 'Serra Caravan', 'Tarn Pelican', 'Lumo 7', 'Orca Family Seven'],
  },
  {
    name: ['Minibus', '九座小巴', 'Kleinbus', 'マイクロバス', '미니버스'],
    seats: 9,
    bags: 8,
    doors: 4,
    price: 688,
    body: 'van',
    models: ['Alba Nove', 'Serra Club', 'Tarn Albatross', 'Lumo 9', 'Orca Crew'],
  },
  {
    name: ['Executive saloon', '豪华轿车', 'Oberklasse', '高級セダン', '고급 세단'],
    seats: 5,
    bags: 3,
    doors: 4,
    price: 868,
    body: 'saloon',
    models: ['Alba Reale', 'Serra Imperial', 'Tarn Swan', 'Lumo 8', 'Corso Grand E'],
  },
]

type Fuel = 'petrol' | 'hybrid' | 'electric'

export interface Model extends Omit<CarClass, 'name' | 'models'> {
  id: number
  name: string
  class: Words
  automatic: boolean
  airConditioned: boolean
  fuel: Fuel
  /** The model is guaranteed, not just its class. */
  fixed: boolean
  picture: PictureName
}

const build = ({ name, models, ...kind }: CarClass, model: string, id: number): Model => {
  const { chance, pick } = seededRandom(`car model ${id}`)
  const fuel = model.endsWith(' E') ? 'electric' : pick<Fuel>(['petrol', 'petrol', 'petrol', 'petrol', 'hybrid'])
  return {
    ...kind,
    id,
    name: model,
    class: name,
    fuel,
    automatic: fuel !== 'petrol' || chance(0.6),
    airConditioned: id > models.length || chance(0.7),
    fixed: chance(0.25),
    picture: `car-${kind.body}-${id}`,
  }
}

export const models = classes.flatMap((kind, row) =>
  kind.models.map((model, index) => build(kind, model, row * kind.models.length + index + 1)),
)
