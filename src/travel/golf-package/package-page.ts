import { computed, ref, watch } from 'vue'
import { openPage } from '@/phone/pages'
import { useRecord } from '@/ui/list/record'
import { byMonth } from '../package-days'
import { useMembersPackage } from '../package/members-package'
import { chosenPackageDay, travelPages } from '../pages'
import { askGolfPackage } from './service'

/** A package with its price for the chosen day and number of travellers. Initially, the first day is chosen. */
export const useGolfPackage = (tourism_id: string) => {
  chosenPackageDay.remove()
  const chosen = ref('')
  const people = ref(1)

  const { page, guest } = useMembersPackage(async () => {
    const { share, ...answer } = await askGolfPackage('TRAVEL_INFO', { tourism_id })
    return { ...answer, data: { ...answer.data, share } }
  })
  const departures = computed(() => page.record?.data_list.filter(({ travel_date }) => travel_date) ?? [])
  const day = computed(() => chosen.value || departures.value[0]?.travel_date || '')

  const quote = useRecord(
    async () => {
      const wish = { travel_date: day.value, travel_num: people.value }
      const answer = await askGolfPackage('GET_PRICE_ROOM', { tourism_id, ...wish })
      return { ...answer, data: { ...wish, price: answer.data?.total_price } }
    },
    { manual: true },
  )
  watch([departures, day, people], () => {
    if (departures.value.length) void quote.load()
  })
  /** Undefined while the loaded price is for another day or number of travellers. */
  const price = computed(() => {
    const { travel_date, travel_num, price: found } = quote.record ?? {}
    return travel_date === day.value && travel_num === people.value ? found : undefined
  })

  const choose = (date: string) => {
    chosenPackageDay.set(date)
    chosen.value = date
  }
  const openCalendar = () =>
    openPage(travelPages.priceDay, { seldate: day.value, data_list: JSON.stringify(byMonth(departures.value)) }, choose)

  return { page, guest, departures, day, people, quote, price, choose, openCalendar }
}
