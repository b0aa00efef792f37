/*
 * Checks the amount due and the sum of discounts for cash and rate coupons, with and without the
 * card.
 */
import { expect, it } from 'vitest'
import type { Coupon } from '@/service/finance'
import { stayMoney, type StayChoices } from './stay-money'

const plan = { package_total_price: '1280.50', qlm_discount_price_per_room: 64 }
const cash = { type: 1, amount_show: 100 } as Coupon
/**
 * Of 2561 for two rooms the coupon takes 512, a fifth in whole units; the card's 128 makes 640.
 */
const rate = { type: 2, amount_show: 8, precent_amount: 10 } as Coupon

it.each<[Partial<StayChoices>, due: number, reduced: number]>([
  [{ coupon: cash }, 2333, 228],
  [{ coupon: cash, byCard: false }, 2461, 100],
  [{ coupon: rate }, 1921, 640],
  [{ coupon: rate, rooms: 1 }, 960.5, 320],
  [{ coupon: { ...cash, amount_show: 5000 } }, 0, 5128],
])('%j: %d is due', (wish, due, reduced) => {
  expect(stayMoney(plan, { rooms: 2, byCard: true, ...wish })).toMatchObject({ due, reduced })
})
