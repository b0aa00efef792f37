import { stored } from '@/phone/storage'

export interface RentalPeriod {
  startDate: string
  startTime: string
  endDate: string
  endTime: string
  /** Number of days charged. */
  selday?: number
  /** Short weekdays. */
  startDay?: string
  endDay?: string
}

export const chosenPeriod = stored<RentalPeriod>('_car_date', 'personal', {
  startDate: '',
  startTime: '',
  endDate: '',
  endTime: '',
})
