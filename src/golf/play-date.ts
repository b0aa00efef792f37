import { comingDay } from '@/service/days'
import { chosenPlayDate } from './pages'

/** The day to play on. */
export const playDay = (ahead?: number) => comingDay(chosenPlayDate.get(), ahead)
