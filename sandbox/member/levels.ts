/*
 * Derives a member's level from the number of finished bookings each time it is asked for, so no
 * stored level can fall behind the orders. Growth is counted from the orders, looked up in the
 * ladder, and the name found replaces the one in the member's record while the icon stays.
 */
import { ordersOf } from '../booking/lifecycle'
import { plans } from '../card/products'
import type { Member } from '../members'
import type { Say, Text } from '../words'

interface Level {
  /** The growth points that the level needs. */
  from: number
  name: Text
  benefits: Text
}

const benefits = (discount: number, points: number): Text => [
  `<p>Level prices up to ${discount}% below the list, and ${points} points for each CNY 100.</p><p>Coupons on your birthday.</p>`,
  `<p>享受最高${discount}%的等级优惠，每消费100元获得${points}积分。</p><p>生日当天赠送优惠券。</p>`,
  `<p>Stufenpreise bis zu ${discount} % unter der Liste und ${points} Punkte je 100 CNY.</p><p>Gutscheine zum Geburtstag.</p>`,
  `<p>最大${discount}%のランク割引、100元のご利用ごとに${points}ポイント。</p><p>お誕生日にクーポンを進呈します。</p>`,
  `<p>최대 ${discount}% 등급 할인, CNY 100마다 ${points}포인트 적립.</p><p>생일에 쿠폰을 드립니다.</p>`,
]
/**
 * Must stay in ascending order, since both lookups depend on it. The first step starts at 0, so a
 * count of bookings always finds a level.
 */
const ladder: Level[] = [
  { from: 0, name: 'registered', benefits: benefits(0, 1) },
  { from: 1, name: 'bronzeMedal', benefits: benefits(3, 1) },
  { from: 4, name: 'silverMedal', benefits: benefits(5, 2) },
  { from: 9, name: 'goldMedal', benefits: benefits(6, 2) },
  { from: 14, name: 'platinum', benefits: benefits(8, 3) },
  { from: 22, name: 'diamond', benefits: benefits(10, 4) },
]

/**
 * A growth of 5 passes 0, 1 and 4, and the last of these is silverMedal.
 */
export const levelAt = (growth: number) => ladder.findLast(({ from }) => growth >= from)!
/**
 * Undefined from 22 on, where no higher level is left.
 */
export const nextLevel = (growth: number) => ladder.find(({ from }) => growth < from)
export const cheapestPlan = () => Math.min(...plans.map(({ price }) => price))

/** The finished bookings, latest first. Each counts as one growth point. */
export const growthOf = (member: Member) =>
  ordersOf(member)
    .filter(({ stage, vertical }) => stage === 'done' && vertical !== 'account')
    .sort((one, other) => other.ends - one.ends)

/** The level as it appears in the member's records. */
export const levelOf = (member: Member, say: Say) => ({
  ...member.finance.member_level_info,
  level_name: say(levelAt(growthOf(member).length).name),
})
