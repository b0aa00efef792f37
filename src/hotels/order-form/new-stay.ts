import { computed, reactive, ref, shallowRef, toRefs } from 'vue'
import { noCoupon, type ChosenCoupon } from '@/booking/form/chosen-coupon'
import { useFormEntries } from '@/booking/form/form-entries'
import type { BookedPlanQuery } from '../pages'
import { recallContact } from './contact'
import { guestsFor } from './guests'
import type { StayOffer } from './offer'
import type { ArrivalTime } from './room-price'
import { stayMoney } from './stay-money'

/** "qlm" pays from the prepaid card right away, at a lower price. */
type PayWith = 'qlm' | 'normal'

/** The card can't be chosen until its balance has loaded. */
const usePayWith = (offer: () => StayOffer) => {
  const preferred = ref<PayWith>('qlm')
  return computed({
    get: () => (offer().cardBalance === undefined ? 'normal' : preferred.value),
    set: chosen => {
      preferred.value = chosen
    },
  })
}

/** The state of the booking form, and the resulting price. */
export const useNewStay = (query: BookedPlanQuery, offer: () => StayOffer) => {
  const rooms = ref(Number(query.room_count) || 1)
  const adults = Number(query.adults) || 1
  const { contact } = toRefs(useFormEntries(() => ({ contact: recallContact() })))
  const { guests } = toRefs(useFormEntries(() => ({ guests: guestsFor(rooms.value, adults) }), String(adults)))
  const payWith = usePayWith(offer)
  const coupon = shallowRef<ChosenCoupon>(noCoupon)
  return reactive({
    query,
    price: computed(() => offer().price),
    cardBalance: computed(() => offer().cardBalance),
    finance: computed(() => offer().finance),
    rooms,
    /** Per room. */
    guests: computed(() => guests.value.slice(0, rooms.value)),
    contact,
    arrival: shallowRef<ArrivalTime>(),
    coupon,
    payWith,
    money: computed(() =>
      stayMoney(offer().price.plan_info, {
        rooms: rooms.value,
        byCard: payWith.value === 'qlm',
        coupon: coupon.value.coupon,
      }),
    ),
  })
}

export type NewStay = ReturnType<typeof useNewStay>
