import { readBody } from '@/phone/http'
import { stored } from '@/phone/storage'
import { isRecord, normalize } from '@/service/shapes'
import type { DayCar } from '../route'

type ShownCar = Pick<DayCar, 'car_title' | 'img_list' | 'people_num' | 'res_num'>

/** The car whose page opens next. */
export const shownCar = stored<ShownCar>('carDetail', 'personal', { car_title: '', img_list: [''] })

/** A car as JSON; nothing where the text holds none. */
export const readCar = (text: string) => {
  const car = readBody(text)
  return isRecord(car) ? (normalize(car, { img_list: [] }) as ShownCar) : undefined
}
