/*
 * Gathers what is entered for an order and derives its amounts. The offer supplies the plan and
 * the finances, the entries supply tee times, extras, coupon and method, and the money is computed
 * from all of them. So a change to any of these reaches the price without a call. The booking code
 * reads the result, and `entriesOf` reduces it to the fields of a request.
 */
import { computed, reactive, toRefs, type Ref } from 'vue'
import { usePage } from '@/phone/pages'
import { noCoupon } from '@/booking/form/chosen-coupon'
import { recallContact } from './contact'
import { useFormEntries } from '@/booking/form/form-entries'
import type { Offer } from './offer'
import { couponOff, orderMethods, playersOnCard, type OrderMethod } from './price/order-methods'
import { orderMoney } from './price/order-money'
import type { Extra, OrderPlan } from './order-plan'
import type { OrderEntries } from './submit/order-request'
import { chosenTeeTimes } from '../tee-times/party'
import type { PlayInfo } from '../tee-times/play-info'
import { playersIn, startsIn } from '../tee-times/players'

/**
 * A function, so that each round gets its own list of ticked extras.
 */
const newRound = () => ({
  teeTimes: '' as PlayInfo | '',
  ticked: [] as Extra['name_id'][],
  comments: '',
  /** Whether the course may message the contact in a chat app. */
  wantsChat: false,
  preferred: undefined as OrderMethod | undefined,
  wantsPoints: true,
  coupon: noCoupon,
})

/**
 * Only the round's entries are given the plan's id; the contact is not tied to a plan. The refs
 * keep each field linked to its own store after both are spread into one object.
 */
const useEntries = (plan: OrderPlan) => ({
  ...toRefs(useFormEntries(() => ({ contact: recallContact() }))),
  ...toRefs(useFormEntries(newRound, String(plan.id))),
})

/** Clears the ticked extras when the tee time or the number of players changes. */
const useTeeTimes = ({ teeTimes, ticked }: Pick<ReturnType<typeof useEntries>, 'teeTimes' | 'ticked'>) => {
  usePage().onShow(() => {
    const chosen = chosenTeeTimes()
    // Without a chosen tee time the earlier one stays.
    if (!chosen) return
    // Must come before the assignment, after which both sides would be equal. Choosing the same
    // starts again keeps the extras.
    if (startsIn(chosen) !== startsIn(teeTimes.value)) ticked.value = []
    teeTimes.value = chosen
  })
  return { players: computed(() => playersIn(teeTimes.value)) }
}

/** The best method, until the member chooses another. */
const useMethod = (preferred: Ref<OrderMethod | undefined>, offer: () => Offer) => {
  // Until the finances are known, 'normal' is the only method.
  const methods = computed<OrderMethod[]>(() => (offer().finance ? orderMethods(offer().offered) : ['normal']))
  const method = computed({
    // A preferred method that is no longer offered gives way to the first one, but stays
    // remembered and returns when it is offered again. The list must not be empty.
    get: () => methods.value.find(offered => offered === preferred.value) ?? methods.value[0]!,
    set: chosen => {
      preferred.value = chosen
    },
  })
  return { methods, method }
}

/** The entries of the order form, and the resulting amounts. */
export const useNewOrder = (offer: () => Offer) => {
  // The plan is read once here for its id, so the offer must already have its data. The preference
  // is taken out because the form works with `method` instead.
  const { preferred, ...entries } = useEntries(offer().offered.data)
  const entered = {
    ...entries,
    plan: computed(() => offer().offered.data),
    finance: computed(() => offer().finance),
    ...useTeeTimes(entries),
    ...useMethod(preferred, offer),
  }
  const { plan, finance, method, players, wantsPoints, ticked, coupon } = entered
  /** Until players are chosen, amounts are for one. */
  const pricedPlayers = computed(() => players.value || 1)
  /** The coupon's discount with the chosen method. */
  const couponDiscount = computed(() =>
    coupon.value.coupon ? couponOff(coupon.value.coupon, plan.value, method.value) : 0,
  )
  const money = computed(() =>
    orderMoney(plan.value, {
      method: method.value,
      players: pricedPlayers.value,
      onCard: playersOnCard(method.value, finance.value),
      coupon: couponDiscount.value,
      usePoints: wantsPoints.value,
      ticked: ticked.value,
    }),
  )
  // Unwraps the refs: setting `method` on the result runs the setter above and changes the
  // preference.
  return reactive({ ...entered, pricedPlayers, couponDiscount, money })
}

export type NewOrder = ReturnType<typeof useNewOrder>

/**
 * The check type and the password are missing on purpose, as the booking adds them for each
 * submit. An empty tee time becomes an empty list.
 */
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
