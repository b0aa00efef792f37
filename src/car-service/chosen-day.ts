import { stored } from '@/phone/storage'

/** The first day with a car. Pages that lead to a car route may set it too. */
export const chosenCarDay = stored<string>('_sel_car_date', 'personal', '')
