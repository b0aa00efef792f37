import { hundredths, type Amount } from '@/service/money'

/** What so many cost, to the hundredth: 3 at 19.9 are 59.7. */
export const priceFor = (count: number, each: Amount) => (hundredths(each) * count) / 100
