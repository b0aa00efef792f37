import { ordersOf } from '../booking/life'
import { plans } from '../card/products'
import type { Member } from '../members'
import type { Say, Text } from '../words'

interface Level {
  /** So much growth takes a member there. */
  from: number
  name: Text
  brings: Text
}

const brings = (discount: number, points: number): Text => [
  `<p>Level prices up to ${discount}% below the list, and ${points} points for each CNY 100.</p><p>Coupons on your birthday.</p>`,
  `<p>享受最高${discount}%的等级优惠，每消费100元获得${points}积分。</p><p>生日当天赠送优惠券。</p>`,
  `<p>Stufenpreise bis zu ${discount} % unter der Liste und ${points} Punkte je 100 CNY.</p><p>Gutscheine zum Geburtstag.</p>`,
  `<p>最大${discount}%のランク割引、100元のご利用ごとに${points}ポイント。</p><p>お誕生日にクーポンを進呈します。</p>`,
  `<p>최대 ${discount}% 등급 할인, CNY 100마다 ${points}포인트 적립.</p><p>생일에 쿠폰을 드립니다.</p>`,
]
const ladder: Level[] = [
  { from: 0, name: 'registered', brings: brings(0, 1) },
  { from: 1, name: 'bronzeMedal', brings: brings(3, 1) },
  { from: 4, name: 'silverMedal', brings: brings(5, 2) },
  { from: 9, name: 'goldMedal', brings: brings(6, 2) },
  { from: 14, name: 'platinum', brings: brings(8, 3) },
  { from: 22, name: 'diamond', brings: brings(10, 4) },
]

export const levelAt = (growth: number) => ladder.findLast(({ from }) => growth >= from)!
export const nextLevel = (growth: number) => ladder.find(({ from }) => growth < from)
export const cheapestPlan = () => Math.min(...plans.map(({ price }) => price))

/** Every finished booking counts one; the latest first. */
export const growthOf = (member: Member) =>
  ordersOf(member)
    .filter(({ stage, vertical }) => stage === 'done' && vertical !== 'account')
    .sort((one, other) => other.ends - one.ends)

/** As the records of a member tell their level. */
export const levelOf = (member: Member, say: Say) => ({
  ...member.finance.member_level_info,
  level_name: say(levelAt(growthOf(member).length).name),
})
