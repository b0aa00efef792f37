import { computed, reactive, ref, shallowRef } from 'vue'
import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { noAnswer, succeeded } from '@/service/requests'
import { showAnswerFault } from '@/service/sign-in'
import { chosenSkiSort } from '@/ski/pages'
import { askSki, resortSearch, type FoundResorts } from '@/ski/service'
import { spotAt, type Spot } from '@/ui/map/spots'
import type { ResortMapQuery } from '../pages'
import { markedResorts, type MarkedResort } from '../service'
import { priceOrDays } from './price-or-days'

export interface ResortSpot extends Spot {
  resort: MarkedResort
}

export const resortPrice = ({ low_price, currency_code, days_of_setting_price }: MarkedResort) =>
  priceOrDays(currency_code || 'CNY', low_price, days_of_setting_price)

const spotsOf = (resorts: MarkedResort[]): ResortSpot[] =>
  resorts.flatMap(resort => {
    const spot = spotAt(resort.longitude, resort.latitude)
    return spot ? { ...spot, resort } : []
  })

/** The resorts found, by default those of the list, replaced by the first page of results once they are sorted here. */
export const useResortResults = (query: ResortMapQuery, found?: FoundResorts) => {
  const resorts = shallowRef(found?.skiing_list ?? markedResorts())
  const total = ref(readAmount(found ? found.skiing_total : query.total) || resorts.value.length)
  let latest = 0

  /** Keeps the results if the request fails. */
  const search = async () => {
    const mine = ++latest
    const { id = '', type = '', booking_date = '', sort_name = '', sort_order = '' } = query
    const order = { sort_name, sort_order, ...(chosenSkiSort.get() || {}) }
    const answer = await askSki('GET_SKIING_LIST', resortSearch({ id, type, booking_date, ...order }, 1)).catch(
      noAnswer,
    )
    if (mine !== latest) return
    if (!answer || !succeeded(answer)) return void showAnswerFault(answer)
    resorts.value = answer.data.skiing_list
    total.value = readAmount(answer.data.skiing_total) || resorts.value.length
  }

  const spots = computed(() => spotsOf(resorts.value))
  const title = computed(() => $t('SkiingMapTitle', resorts.value.length))
  const note = computed(() => $t('SkiingMapTotalTitle').replace('YY', String(total.value)))
  return reactive({ resorts, spots, title, note, search })
}
