import { computed, reactive, ref, shallowRef, toRefs } from 'vue'
import { usePage } from '@/phone/pages'
import { noCoupon, type ChosenCoupon } from '@/booking/form/chosen-coupon'
import { recallContact } from './contact'
import { useFormEntries } from '@/booking/form/form-entries'
import type { Offer } from './offer'
import { couponOff, orderMethods, playersOnCard, type OrderMethod } from './price/order-methods'
import { orderMoney } from './price/order-money'
import type { Extra, OrderPlan } from './order-plan'
import type { OrderEntries } from './making/order-request'
import { playInfo, type PlayInfo } from '../tee-times/play-info'
import { playersIn, startsIn } from '../tee-times/players'

const newPerson = () => ({
  contact: recallContact(),
  comments: '',
  /** The course may write to the contact in a chat app. */
  wantsChat: false,
})
const newRound = () => ({ teeTimes: '' as PlayInfo | '', ticked: [] as Extra['name_id'][] })

const useEntries = (plan: OrderPlan) => ({
  ...toRefs(useFormEntries(newPerson)),
  ...toRefs(useFormEntries(newRound, String(plan.id))),
})

/** Extras are ticked for so many players at one time: another time, or more players, and they are to be chosen anew. */
const useTeeTimes = ({ teeTimes, ticked }: ReturnType<typeof useEntries>) => {
  usePage().onShow(() => {
    const chosen = playInfo.get()
    if (!chosen) return
    if (startsIn(chosen) !== startsIn(teeTimes.value)) ticked.value = []
    teeTimes.value = chosen
  })
  return { players: computed(() => playersIn(teeTimes.value)) }
}

/** The best way to order, until the member prefers another. */
const useMethod = (offer: () => Offer) => {
  const preferred = ref<OrderMethod>()
  const methods = computed<OrderMethod[]>(() => (offer().finance ? orderMethods(offer().offered) : ['normal']))
  const method = computed({
    get: () => methods.value.find(offered => offered === preferred.value) ?? methods.value[0]!,
    set: chosen => {
      preferred.value = chosen
    },
  })
  return { methods, method }
}

/** An order while it is filled in, and what it comes to. */
export const useNewOrder = (offer: () => Offer) => {
  const typed = useEntries(offer().offered.data)
  const entered = {
    ...typed,
    plan: computed(() => offer().offered.data),
    finance: computed(() => offer().finance),
    wantsPoints: ref(true),
    coupon: shallowRef<ChosenCoupon>(noCoupon),
    ...useTeeTimes(typed),
    ...useMethod(offer),
  }
  const { plan, finance, method, players, wantsPoints, ticked, coupon } = entered
  /** Until players are chosen, it tells what one pays. */
  const counted = computed(() => players.value || 1)
  /** What the coupon takes off, by the way that the order is made now. */
  const offByCoupon = computed(() =>
    coupon.value.coupon ? couponOff(coupon.value.coupon, plan.value, method.value) : 0,
  )
  const money = computed(() =>
    orderMoney(plan.value, {
      method: method.value,
      players: counted.value,
      onCard: playersOnCard(method.value, finance.value),
      coupon: offByCoupon.value,
      usePoints: wantsPoints.value,
      ticked: ticked.value,
    }),
  )
  return reactive({ ...entered, counted, offByCoupon, money })
}

export type NewOrder = ReturnType<typeof useNewOrder>

/** What of it the service hears beside the price. */
export const entriesOf = ({
  contact,
  method,
  teeTimes,
  comments,
  wantsChat,
  coupon,
}: NewOrder): Omit<OrderEntries, 'check_type' | 'cardPassword'> => ({
  ...contact,
  method,
  playInfo: teeTimes || [],
  comments,
  is_wechat_addable: wantsChat ? '1' : '',
  coupon_no: coupon.serial_num,
})
