import { comingDay } from '@/service/days'
import { chosenPlayDate } from './pages'

/** The chosen day to play, with the defaults of `comingDay`. */
export const playDay = (ahead?: number) => comingDay(chosenPlayDate.get(), ahead)
