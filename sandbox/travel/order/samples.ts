import { keepSample, type Sample } from '../../booking/listed'
import { members } from '../../members'
import { flashSales, golfPackages, plainPackages, type Holiday } from '../catalogue'
import { depositOf } from '../trip/terms'
import { journey } from './row'

type Sold = Omit<Sample, 'price' | 'days'> & { days?: number }

const keep = (holiday: Holiday, people: number, { days = 4, ...sample }: Sold) => {
  const { account, user } = members[(sample.member ?? 1) - 1]!
  const booked = { people, name: user.real_name || user.nick_name, phone: `+${account.phone}`, email: account.email }
  const each = sample.vertical === 'trip' ? depositOf(holiday) : holiday.price
  return keepSample({ ...sample, days, price: each * people, total: holiday.price * people }, journey(holiday, booked))
}

export const makeTravelSamples = () => {
  keep(plainPackages[0]!, 2, { vertical: 'trip', stage: 'unpaid', in: 40, made: 6 })
  keep(plainPackages[1]!, 2, { vertical: 'trip', stage: 'ready', in: 60, made: 130 })
  keep(golfPackages[1]!, 4, { vertical: 'golfAndHotel', stage: 'ready', in: 33, days: 3, made: 150 })
  keep(golfPackages[2]!, 2, { vertical: 'golfAndHotel', stage: 'unpaid', in: 50, days: 2, made: 20, member: 2 })
  keep(flashSales[0]!, 1, { vertical: 'combo', stage: 'unpaid', in: 0, days: 90, made: 0.02 })
  keep(flashSales[1]!, 1, { vertical: 'combo', stage: 'done', in: -120, days: 90, made: 2900 })
}
