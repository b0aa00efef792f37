import { computed, reactive, toRefs, type Ref } from 'vue'
import { noCoupon } from '@/booking/form/chosen-coupon'
import { useFormEntries } from '@/booking/form/form-entries'
import type { BookedPlanQuery } from '../pages'
import { recallContact } from './contact'
import { maxRooms, newGuests } from './guests'
import type { StayOffer } from './offer'
import { stayMoney } from './stay-money'

/** "qlm" pays from the prepaid card right away, at a lower price. */
type PayWith = 'qlm' | 'normal'

/** The card can't be chosen until its balance has loaded. */
const usePayWith = (preferred: Ref<PayWith>, offer: () => StayOffer) =>
  computed({
    get: () => (offer().cardBalance === undefined ? 'normal' : preferred.value),
    set: chosen => {
      preferred.value = chosen
    },
  })

const newChoices = (rooms: number) => ({
  rooms,
  /** The value of the chosen arrival time. */
  arrives: '',
  coupon: noCoupon,
  preferred: 'qlm' as PayWith,
})

/** The state of the booking form, and the resulting price. */
export const useNewStay = (query: BookedPlanQuery, offer: () => StayOffer) => {
  const adults = Number(query.adults) || 1
  const { contact } = toRefs(useFormEntries(() => ({ contact: recallContact() })))
  const { rooms, arrives, coupon, preferred } = toRefs(
    useFormEntries(() => newChoices(Number(query.room_count) || 1), query),
  )
  const payWith = usePayWith(preferred, offer)
  // There are entries for all rooms that can be chosen, so that names survive a change of the number.
  const { guests } = toRefs(useFormEntries(() => ({ guests: newGuests(maxRooms, adults) }), String(adults)))
  guests.value.push(...newGuests(rooms.value - guests.value.length, adults))
  return reactive({
    query,
    price: computed(() => offer().price),
    cardBalance: computed(() => offer().cardBalance),
    finance: computed(() => offer().finance),
    rooms,
    /** Per room. */
    guests: computed(() => guests.value.slice(0, rooms.value)),
    contact,
    arrives,
    arrival: computed(() =>
      offer().price.plan_info.checkin_time_interval.find(({ value }) => String(value) === arrives.value),
    ),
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
