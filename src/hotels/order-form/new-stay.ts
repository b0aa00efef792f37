import { computed, reactive, ref, shallowRef, toRefs } from 'vue'
import { noCoupon, type ChosenCoupon } from '@/booking/form/chosen-coupon'
import { useFormEntries } from '@/booking/form/form-entries'
import type { BookedPlanQuery } from '../pages'
import { recallContact } from './contact'
import { guestsFor } from './guests'
import type { StayOffer } from './offer'
import type { ArrivalTime } from './room-price'
import { stayMoney } from './stay-money'

/** With the prepaid card, which pays at once and costs less; or without. */
type PayWay = 'qlm' | 'normal'

/** Nobody pays with a card before it is known to be good for it. */
const useWay = (offer: () => StayOffer) => {
  const preferred = ref<PayWay>('qlm')
  return computed({
    get: () => (offer().cardBalance === undefined ? 'normal' : preferred.value),
    set: way => {
      preferred.value = way
    },
  })
}

/** The booking of a stay while it is filled in, and what it comes to. */
export const useNewStay = (query: BookedPlanQuery, offer: () => StayOffer) => {
  const rooms = ref(Number(query.room_count) || 1)
  const adults = Number(query.adults) || 1
  const { contact } = toRefs(useFormEntries(() => ({ contact: recallContact() })))
  const { guests } = toRefs(useFormEntries(() => ({ guests: guestsFor(rooms.value, adults) }), String(adults)))
  const way = useWay(offer)
  const coupon = shallowRef<ChosenCoupon>(noCoupon)
  return reactive({
    query,
    price: computed(() => offer().price),
    cardBalance: computed(() => offer().cardBalance),
    finance: computed(() => offer().finance),
    rooms,
    /** By rooms. */
    guests: computed(() => guests.value.slice(0, rooms.value)),
    contact,
    arrival: shallowRef<ArrivalTime>(),
    coupon,
    way,
    money: computed(() =>
      stayMoney(offer().price.plan_info, {
        rooms: rooms.value,
        byCard: way.value === 'qlm',
        coupon: coupon.value.coupon,
      }),
    ),
  })
}

export type NewStay = ReturnType<typeof useNewStay>
