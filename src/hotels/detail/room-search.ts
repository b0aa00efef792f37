import { computed, reactive, ref, shallowRef } from 'vue'
import { $classHeader, noAnswer, succeeded } from '@/service/requests'
import type { RoomType } from '../hotel'
import { travellersAsked, type HotelSearch } from '../hotel-search'
import { askHotel, hotelFields } from '../service'
import { narrowed, type PlanWishes } from './plan-filter'

/** Who looks for a room, and when. */
export type Travellers = Omit<HotelSearch, 'place'>

export const stayAsked = (travellers: Travellers) => {
  const { date_from: start_date, date_to: end_date, ...party } = travellersAsked(travellers)
  return { start_date, end_date, ...party }
}

/** The rooms of a hotel, gathered from all who sell them, in the order in which they answer. */
export const useRoomSearch = () => {
  const rooms = shallowRef<RoomType[]>([])
  const wishes = ref<PlanWishes>({})
  /** How many suppliers are still to answer. Nothing while it is not known whom to ask. */
  const awaited = ref<number>()
  /** Somebody has answered, or nobody was to be asked. */
  const heard = ref(false)
  let search = 0

  const begin = () => {
    search++
    rooms.value = []
    wishes.value = {}
    awaited.value = undefined
    heard.value = false
  }

  const askSupplier = async (mine: number, hotel_id: string, supplier_id: number | string, travellers: Travellers) => {
    const asked = { ...hotelFields(), ...stayAsked(travellers), hotel_id, supplier_id }
    const answer = await askHotel('HOTEL_ROOM_BY_SUPPLIER', asked, { header: $classHeader() }).catch(noAnswer)
    if (mine !== search) return
    awaited.value!--
    if (!answer || !succeeded(answer)) return
    heard.value = true
    rooms.value = [...rooms.value, ...answer.data.room_type_list.filter(({ plan_list }) => plan_list.length)]
  }

  /** All at once: none waits for another. */
  const ask = (hotel_id: string, suppliers: (number | string)[], travellers: Travellers) => {
    begin()
    awaited.value = suppliers.length
    heard.value = !suppliers.length
    for (const supplier of suppliers) void askSupplier(search, hotel_id, supplier, travellers)
  }

  const face = computed(() => {
    if (rooms.value.length) return 'full'
    if (awaited.value !== 0) return 'waiting'
    return heard.value ? 'empty' : 'failed'
  })
  const narrow = (wished: PlanWishes) => {
    wishes.value = wished
  }
  const shown = computed(() => narrowed(rooms.value, wishes.value))
  return reactive({ wishes, awaited, face, shown, narrow, begin, ask })
}

export type RoomSearch = ReturnType<typeof useRoomSearch>
