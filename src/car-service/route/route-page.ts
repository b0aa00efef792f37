import { computed, shallowRef } from 'vue'
import { usePage } from '@/phone/pages'
import { askReviews, type RouteReview } from '@/reviews/service'
import { comingDay, dayText } from '@/service/days'
import { sameId } from '@/service/id'
import { noAnswer, succeeded } from '@/service/requests'
import { useRecord } from '@/ui/list/record'
import { costsOf, totalOf } from '../cars/chosen-cars'
import { chosenCarDay } from '../pages'
import type { ChosenCar } from '../route'
import { askCarService } from '../service'

/** A route on the chosen day, with the selected cars. */
export const useRoute = (route_id: string) => {
  const day = shallowRef(comingDay(chosenCarDay.get(), 0))
  const chosen = shallowRef<ChosenCar[]>([])
  // Registered before the record's own `onShow`, which then loads the new day.
  usePage().onShow(() => {
    const now = comingDay(chosenCarDay.get(), 0)
    if (+now !== +day.value) chosen.value = []
    day.value = now
  })
  const found = useRecord(
    async () => {
      const start_date = dayText(day.value)
      const answer = await askCarService('GET_ROUTE_INFO', { route_id, start_date })
      return { ...answer, data: { ...answer.data, start_date } }
    },
    { reloadOnShow: true },
  )
  /** Undefined while the loaded cars are those of another day. */
  const cars = computed(() => (found.record?.start_date === dayText(day.value) ? found.record.car_list : undefined))
  /** Leaves out selected cars that are no longer available. */
  const selected = computed(() =>
    chosen.value.filter(({ route_car_id: id }) => cars.value?.some(car => sameId(car.route_car_id, id))),
  )
  const offered = computed(() => (cars.value ?? []).map(car => ({ ...car, prices: [car.price_sum] })))
  const costs = computed(() => costsOf([''], offered.value, selected.value))
  const total = computed(() => totalOf(1, offered.value, selected.value))
  return { found, day, cars, chosen, selected, costs, total }
}

/** Reviews of the route. Undefined until they have loaded. */
export const useRouteReviews = (route_id: string) => {
  const reviews = shallowRef<RouteReview[]>()
  const load = async () => {
    const answer = await askReviews('GET_ROUTE_EVAL', { route_id }).catch(noAnswer)
    if (answer && succeeded(answer)) reviews.value = answer.data.data
  }
  usePage().onShow(load)
  return reviews
}
