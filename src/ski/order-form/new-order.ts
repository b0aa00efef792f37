import { computed, reactive, ref, shallowRef, toRefs } from 'vue'
import { noCoupon, type ChosenCoupon } from '@/booking/form/chosen-coupon'
import { couponWorth } from '@/booking/form/coupon-worth'
import type { MemberFinance } from '@/service/finance'
import type { PlanPreview } from '../service'
import { recallContact } from './contact'
import { pointSteps, ticketMoney } from './money'

export const newEntries = () => ({ count: 1, contact: recallContact() })

/** The state of the order form, with its prices. */
export const useNewOrder = (
  typed: ReturnType<typeof newEntries>,
  preview: () => PlanPreview,
  finance: () => MemberFinance | undefined,
) => {
  const { count, contact } = toRefs(typed)
  const coupon = shallowRef<ChosenCoupon>(noCoupon)
  /** The chosen number of points. Fewer are used if the price is lower. */
  const chosenPoints = ref(0)

  const couponOff = computed(() => (coupon.value.coupon ? couponWorth(coupon.value.coupon, preview().show_price) : 0))
  const moneyWith = (points: number) =>
    ticketMoney(preview().real_price, { count: count.value, coupon: couponOff.value, points })
  const steps = computed(() => pointSteps(finance()?.total_points, moneyWith(0).due))
  const points = computed({
    get: () => Math.min(chosenPoints.value, steps.value.at(-1) ?? 0),
    set: chosen => {
      chosenPoints.value = chosen
    },
  })
  const money = computed(() => moneyWith(points.value))
  const code = computed(() => preview().currency_code || 'CNY')
  return reactive({ count, contact, coupon, steps, points, money, code })
}

export type NewOrder = ReturnType<typeof useNewOrder>
