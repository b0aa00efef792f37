import { stored } from '@/phone/storage'
import type { DayCar } from '../route'

/** The car whose page opens next. */
export const shownCar = stored<Pick<DayCar, 'car_title' | 'img_list' | 'people_num' | 'res_num'>>(
  'carDetail',
  'personal',
  { car_title: '', img_list: [''] },
)
