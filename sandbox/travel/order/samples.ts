/*
 * Creates seven sample travel orders that belong to sandbox members. Trips and flash sales
 * multiply a catalogue price by the number of people, while golf packages are first priced as a
 * customised offer for a party. Both ways end in keepSample, which gets the sample with its
 * amounts and, separately, the answers that describe the order.
 */
import { addDays, today } from '@/service/days'
import { keepSample, type Sample } from '../../booking/listed'
import { members, type Member } from '../../members'
import { flashSales, golfPackages, plainPackages, type Holiday } from '../catalogue'
import { depositOf as packageDeposit, packageOrderAnswers } from '../golf-package/booking'
import { asOffered } from '../golf-package/customised'
import { partyOf } from '../golf-package/party'
import { depositOf } from '../trip/terms'
import { travelOrderAnswers } from './row'

type Sold = Omit<Sample, 'price' | 'days'> & { days?: number }

const nameOf = ({ user }: Member) => user.real_name || user.nick_name
/**
 * Member numbers start at 1, so member 2 reads members[1]. A sample without a number belongs to
 * the first member.
 */
const bookerOf = ({ member = 1 }: Sold) => {
  const booker = members[member - 1]!
  return { name: nameOf(booker), phone: `+${booker.account.phone}`, email: booker.account.email }
}

const keep = (holiday: Holiday, people: number, { days = 4, ...sample }: Sold) => {
  // A trip is charged its deposit, a combo its full price. For a combo, price and total are
  // therefore equal.
  const each = sample.vertical === 'trip' ? depositOf(holiday) : holiday.price
  return keepSample(
    { ...sample, days, price: each * people, total: holiday.price * people },
    travelOrderAnswers(holiday, { people, ...bookerOf(sample) }),
  )
}

const keepGolf = (holiday: Holiday, people: number, sample: Sold) => {
  // The field "in" counts days from today, so 33 prices a party that starts 33 days ahead.
  const customised = asOffered(partyOf(holiday, addDays(today(), sample.in), people))
  const travellers = members.slice(0, people).map(member => ({ name: nameOf(member), nation: '' }))
  // The customised amounts are divided by 100 here, whereas keep uses catalogue prices as they
  // are.
  return keepSample(
    { ...sample, days: holiday.nights, price: packageDeposit(customised.price) / 100, total: customised.price / 100 },
    packageOrderAnswers({ customised, travellers, ...bookerOf(sample) }),
  )
}

export const makeTravelSamples = () => {
  keep(plainPackages[0]!, 2, { vertical: 'trip', stage: 'unpaid', in: 40, made: 6 })
  keep(plainPackages[1]!, 2, { vertical: 'trip', stage: 'ready', in: 60, made: 130 })
  keepGolf(golfPackages[1]!, 4, { vertical: 'golfAndHotel', stage: 'ready', in: 33, made: 150 })
  keepGolf(golfPackages[2]!, 2, { vertical: 'golfAndHotel', stage: 'unpaid', in: 50, made: 20, member: 2 })
  keepGolf(golfPackages[0]!, 2, { vertical: 'golfAndHotel', stage: 'unpaid', in: 45, made: 9 })
  // The 90 days given here replace the default of 4 in keep.
  keep(flashSales[0]!, 1, { vertical: 'combo', stage: 'unpaid', in: 0, days: 90, made: 0.02 })
  keep(flashSales[1]!, 1, { vertical: 'combo', stage: 'done', in: -120, days: 90, made: 2900 })
}
