import { computed, ref, shallowRef } from 'vue'
import type { DayRange } from '@/pickers/calendar/day-range'
import { addDays, dayText, daysBetween } from '@/service/days'
import { normalize } from '@/service/shapes'
import type { DayChoice, DayRoute } from '../route'

/** A trip while each of its days gets a route. */
export interface TripDay {
  day: Date
  routes: DayRoute[]
}

/** Every day of the trip, also those for which the service has nothing. */
export const daysOf = ({ from, to }: DayRange, offered: Record<string, DayRoute[]>): TripDay[] =>
  Array.from({ length: daysBetween(from, to) + 1 }, (_, place) => addDays(from, place)).map(day => ({
    day,
    routes: normalize(offered[dayText(day)], [{ car_type: [], recommend_list: [{}] }]) as DayRoute[],
  }))

/** The days by their places, each with the place of its route. */
export const useDayChoices = (days: () => TripDay[]) => {
  const current = ref(0)
  const chosen = shallowRef<Record<number, number>>({})

  const routeOn = (day: number) => days()[day]?.routes[chosen.value[day] ?? -1]
  return {
    current,
    routeOn,
    isLast: computed(() => current.value >= days().length - 1),
    choose: (route: number) => {
      chosen.value = { ...chosen.value, [current.value]: route }
    },
    /** The first day that still waits for its route; -1 once all have one. */
    waiting: () => days().findIndex((_, place) => !routeOn(place)),
    /** As the next pages hand it on. */
    list: (): DayChoice[] =>
      days().flatMap(({ day }, index) => {
        const route = routeOn(index)
        return route ? [{ booking_date: dayText(day), route_id: route.route_id, index, idx: chosen.value[index] }] : []
      }),
  }
}
