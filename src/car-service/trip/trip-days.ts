import { computed, ref, shallowRef } from 'vue'
import type { DayRange } from '@/pickers/calendar/day-range'
import { addDays, dayText, daysBetween } from '@/service/days'
import { normalize } from '@/service/shapes'
import type { DayChoice, DayRoute } from '../route'

/** A day of a trip, with the routes to choose from. */
export interface TripDay {
  day: Date
  routes: DayRoute[]
}

/** All days of the trip, including those without routes. */
export const daysOf = ({ from, to }: DayRange, offered: Record<string, DayRoute[]>): TripDay[] =>
  Array.from({ length: daysBetween(from, to) + 1 }, (_, index) => addDays(from, index)).map(day => ({
    day,
    routes: normalize(offered[dayText(day)], [{ car_type: [], recommend_list: [{}] }]) as DayRoute[],
  }))

/** The current day and the chosen routes, by their positions. */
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
    /** -1 if all days have a route. */
    firstWithoutRoute: () => days().findIndex((_, index) => !routeOn(index)),
    /** As the following pages expect them. */
    choices: (): DayChoice[] =>
      days().flatMap(({ day }, index) => {
        const route = routeOn(index)
        return route ? [{ booking_date: dayText(day), route_id: route.route_id, index, idx: chosen.value[index] }] : []
      }),
  }
}
