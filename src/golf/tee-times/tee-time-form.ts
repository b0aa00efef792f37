import { computed, ref } from 'vue'
import { readJsonList } from '@/service/read-json'
import type { TeeTimeQuery } from '../pages'
import { chosenTeeTimes, isComplete, partiesIn, resized, singleTeeTime, teeTimeGroup, type Party } from './party'
import type { PlayInfo } from './play-info'
import { isPast, slotsIn } from './tee-time-slots'

/** The state of the tee time page. */
export const useTeeTimeForm = (query: TeeTimeQuery) => {
  const inGroups = Number(query.is_fee) === 1
  const wantsLatin = inGroups || query.sync_platform_code === 'DEEMPLES'
  const starts = inGroups ? readJsonList<[course: string, time: string]>(query.time_list_arr) : []
  const times = inGroups
    ? starts.map(start => start.join('-'))
    : slotsIn(query.time_begin, query.time_to, Number(query.time_long))
  const [min, max] = [Number(query.min_number_of_player), Number(query.max_number_of_player)]

  const stored = chosenTeeTimes()
  const newParty = (): Party => ({ players: resized([], min) })
  const isOver = (slot: number) => isPast(times[slot]!, query.bdate, query.golf_course_id)
  /** Whether the first time is chosen at the start. */
  const isPreselected = !inGroups && times.length > 0 && (wantsLatin || times.length === 1) && !isOver(0)
  const parties = ref<Party[]>(stored ? partiesIn(stored) : [{ ...newParty(), slot: isPreselected ? 0 : undefined }])
  const taken = computed(() => parties.value.map(({ slot }) => slot))

  return {
    inGroups,
    wantsLatin,
    starts,
    times,
    parties,
    counts: Array.from({ length: Math.max(0, max - min + 1) }, (_, more) => min + more),
    /** Whether the slot is neither past nor taken by another group. */
    isFree: (slot: number) => !isOver(slot) && !(inGroups && taken.value.includes(slot)),
    add: () => parties.value[parties.value.push(newParty()) - 1]!,
    isComplete: () => isComplete(parties.value, times, wantsLatin),
    playInfo: (): PlayInfo =>
      inGroups ? parties.value.map(party => teeTimeGroup(party, times)) : singleTeeTime(parties.value[0]!, times),
  }
}
