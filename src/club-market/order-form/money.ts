import { hundredths, type Amount } from '@/service/money'

/** What so many memberships cost. */
export const costOf = (price: Amount, quantity: number) => (hundredths(price) * quantity) / 100
