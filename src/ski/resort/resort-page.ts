/*
 * Loads a resort for the current ski day, then the weather at its coordinates. Each load works out
 * the day again and keeps it beside the resort, and tickets compares that day with the one on
 * display before handing out the plans.
 */
import { computed, ref, watch } from 'vue'
import { noteSaleEnds } from '@/booking/offers/offered'
import { dayText } from '@/service/days'
import { noteFavourite } from '@/service/favourites'
import { hasRecord } from '@/service/requests'
import { useRecord } from '@/ui/list/record'
import { askSki } from '../service'
import { dayAtResort } from '../ski-day'

/** A resort with its tickets for one day, and the weather. */
export const useResortPage = ({ skiing_id, booking_date }: { skiing_id: string; booking_date?: string }) => {
  const day = ref(dayText(dayAtResort(booking_date)))

  const page = useRecord(
    async () => {
      // The chosen day can change while another page is open, so it is read again on each load.
      // asked stays fixed for this request even if day moves on.
      const asked = (day.value = dayText(dayAtResort(booking_date)))
      const { data, ...answer } = await askSki('GET_SKIING_INFO', { skiing_id, booking_date: asked })
      if (!hasRecord(answer)) return answer
      noteFavourite('SKIING', skiing_id, data.is_collection)
      noteSaleEnds(data.limit_discount_list)
      return { ...answer, data: { resort: data, day: asked } }
    },
    { reloadOnShow: true },
  )
  const resort = computed(() => page.record?.resort)

  const weather = useRecord(
    () => askSki('GET_WEATHER', { lon: resort.value?.longitude ?? '', lat: resort.value?.latitude ?? '' }),
    { manual: true },
  )
  // The weather is loaded by hand because it needs the resort's coordinates first.
  watch(resort, found => found && weather.load())

  /** Tickets of another day are not shown. */
  const tickets = computed(() => {
    if (page.record?.day === day.value) return page.record.resort.plan_list
    return page.pending ? 'loading' : 'failed'
  })
  return { day, page, resort, tickets, weather }
}
