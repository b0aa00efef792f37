import { computed, reactive, toRefs } from 'vue'
import { noCoupon } from '@/booking/form/chosen-coupon'
import { couponWorth } from '@/booking/form/coupon-worth'
import type { MemberFinance } from '@/service/finance'
import type { PlanPreview } from '../service'
import { pointSteps, ticketMoney } from './money'

export const newEntries = () => ({ count: 1, coupon: noCoupon, chosenPoints: 0 })

/** The state of the order form, with its prices. */
export const useNewOrder = (
  entries: ReturnType<typeof newEntries>,
  preview: () => PlanPreview,
  finance: () => MemberFinance | undefined,
) => {
  const { count, coupon, chosenPoints } = toRefs(entries)

  const couponOff = computed(() => (coupon.value.coupon ? couponWorth(coupon.value.coupon, preview().show_price) : 0))
  const moneyWith = (points: number) =>
    ticketMoney(preview().real_price, { count: count.value, coupon: couponOff.value, points })
  /** Until the member's points are known, those chosen before count. */
  const steps = computed(() => pointSteps(finance()?.total_points ?? chosenPoints.value, moneyWith(0).due))
  /** Fewer than chosen if the price is lower. */
  const points = computed({
    get: () => Math.min(chosenPoints.value, steps.value.at(-1) ?? 0),
    set: chosen => {
      chosenPoints.value = chosen
    },
  })
  const money = computed(() => moneyWith(points.value))
  const code = computed(() => preview().currency_code || 'CNY')
  return reactive({ count, coupon, steps, points, money, code })
}

export type NewOrder = ReturnType<typeof useNewOrder>
