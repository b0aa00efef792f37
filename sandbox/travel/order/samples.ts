import { keepSample, type Sample } from '../../booking/listed'
import { flashSales, golfPackages, plainPackages, type Holiday } from '../catalogue'
import { journey } from './row'

type Sold = Omit<Sample, 'price' | 'days'> & { days?: number }

const keep = ({ name, picture, price }: Holiday, people: number, { days = 4, ...sample }: Sold) =>
  keepSample({ ...sample, days, price: price * people }, journey({ name, picture, people }))

export const makeTravelSamples = () => {
  keep(plainPackages[0]!, 2, { vertical: 'trip', stage: 'unpaid', in: 40, made: 6 })
  keep(plainPackages[1]!, 2, { vertical: 'trip', stage: 'ready', in: 60, made: 130 })
  keep(golfPackages[1]!, 4, { vertical: 'golfAndHotel', stage: 'ready', in: 33, days: 3, made: 150 })
  keep(golfPackages[2]!, 2, { vertical: 'golfAndHotel', stage: 'unpaid', in: 50, days: 2, made: 20, member: 2 })
  keep(flashSales[0]!, 1, { vertical: 'combo', stage: 'unpaid', in: 0, days: 90, made: 0.02 })
  keep(flashSales[1]!, 1, { vertical: 'combo', stage: 'done', in: -120, days: 90, made: 2900 })
}
