import { stored } from '@/phone/storage'

/** From when until when a car is wanted. */
export interface RentalPeriod {
  startDate: string
  startTime: string
  endDate: string
  endTime: string
  /** How many days are paid for. */
  selday: number
  /** The weekdays, in a word. */
  startDay: string
  endDay: string
}

export const chosenPeriod = stored<RentalPeriod>('_car_date', 'personal', {
  startDate: '',
  startTime: '',
  endDate: '',
  endTime: '',
})
