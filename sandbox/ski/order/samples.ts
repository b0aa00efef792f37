import { keepSample } from '../../booking/listed'
import { resortOf } from '../resorts'
import { dayAt } from './row'

const resort: Parameters<typeof dayAt>[0] = {
  ...resortOf(7)!,
  ticket: ['Day pass with rental skis', '全天票含雪具', 'Tageskarte mit Leihski'],
  tickets: 2,
}

export const makeSkiSamples = () => {
  const day = { vertical: 'ski', days: 0, at: 9 } as const
  keepSample({ ...day, stage: 'ready', in: 18, price: 1120, made: 40 }, dayAt(resort))
  keepSample({ ...day, stage: 'refundable', in: 9, price: 560, made: 60, member: 2 }, dayAt({ ...resort, tickets: 1 }))
  keepSample({ ...day, stage: 'unpaid', in: 25, price: 1120, made: 0.05, member: 2 }, dayAt(resort))
}
