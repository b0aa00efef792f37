/*
 * Collects a hotel's rooms from its suppliers, each asked with a request of its own. `ask` starts
 * a new search, answers are appended as they come, and `status` and `shown` are computed from what
 * has arrived so far. A running number tells the answers of the current search from those of
 * earlier ones.
 */
import { computed, reactive, ref, shallowRef } from 'vue'
import { noAnswer, succeeded } from '@/service/requests'
import type { RoomType } from '../hotel'
import { travellersFields, type Travellers } from '../hotel-search'
import { askHotel, hotelFields } from '../service'
import { filterPlans, type PlanFilter } from './plan-filter'

/**
 * The same fields as for a hotel search, except that the dates are called `start_date` and
 * `end_date`.
 */
export const stayFields = (travellers: Travellers) => {
  const { date_from: start_date, date_to: end_date, ...party } = travellersFields(travellers)
  return { start_date, end_date, ...party }
}

/** The rooms of all suppliers of a hotel, in the order in which they answer. */
export const useRoomSearch = () => {
  const rooms = shallowRef<RoomType[]>([])
  const filter = ref<PlanFilter>({})
  /** Number of suppliers yet to answer; undefined until the list of suppliers has loaded. */
  const pending = ref<number>()
  /** A supplier has answered, or there was none to ask. */
  const answered = ref(false)
  // Number of the current search. Requests aren't cancelled; their answers are dropped if this has
  // moved on.
  let search = 0

  const reset = () => {
    search++
    rooms.value = []
    filter.value = {}
    pending.value = undefined
    answered.value = false
  }

  const askSupplier = async (
    ownSearch: number,
    hotel_id: string,
    supplier_id: number | string,
    travellers: Travellers,
  ) => {
    const asked = { ...hotelFields(), ...stayFields(travellers), hotel_id, supplier_id }
    // A failed request must not throw here, or the supplier would never be counted as done and the
    // status could stay "waiting".
    const answer = await askHotel('HOTEL_ROOM_BY_SUPPLIER', asked).catch(noAnswer)
    // Has to come before the count, which by now belongs to another search.
    if (ownSearch !== search) return
    pending.value!--
    // A refusal counts as done but not as answered. If one of two suppliers refuses and the other
    // has no rooms, the status is "empty"; if both refuse, it is "failed".
    if (!answer || !succeeded(answer)) return
    answered.value = true
    // A new array, because the shallow ref doesn't notice a push.
    rooms.value = [...rooms.value, ...answer.data.room_type_list.filter(({ plan_list }) => plan_list.length)]
  }

  /** Asks all suppliers in parallel. */
  const ask = (hotel_id: string, suppliers: (number | string)[], travellers: Travellers) => {
    // Must come first: it sets the number that the requests below are given. It also clears the
    // filter.
    reset()
    pending.value = suppliers.length
    answered.value = !suppliers.length
    for (const supplier of suppliers) void askSupplier(search, hotel_id, supplier, travellers)
  }

  const status = computed(() => {
    // Rooms show as soon as the first supplier has some, even while others are pending. The filter
    // plays no part, so "full" can go with an empty `shown`.
    if (rooms.value.length) return 'full'
    if (pending.value !== 0) return 'waiting'
    return answered.value ? 'empty' : 'failed'
  })
  const setFilter = (chosen: PlanFilter) => {
    filter.value = chosen
  }
  const shown = computed(() => filterPlans(rooms.value, filter.value))
  return reactive({ filter, pending, status, shown, setFilter, reset, ask })
}

export type RoomSearch = ReturnType<typeof useRoomSearch>
