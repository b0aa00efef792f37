import { stored, type Sparse } from '@/phone/storage'
import { parseJson } from '@/service/read-json'
import { isRecord, normalize } from '@/service/shapes'
import type { DayCar } from '../route'

type ShownCar = Sparse<Pick<DayCar, 'car_title' | 'img_list' | 'people_num' | 'res_num'>, 'car_title' | 'img_list'>

/** The car that the model's page shows. */
export const shownCar = stored<ShownCar>('carDetail', 'personal', { car_title: '', img_list: [''] })

/** Reads a car from JSON. Undefined for invalid texts. */
export const readCar = (text: string) => {
  const car = parseJson(text)
  return isRecord(car) ? (normalize(car, { img_list: [] }) as ShownCar) : undefined
}
