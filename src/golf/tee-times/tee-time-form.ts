import { computed, ref } from 'vue'
import type { TeeTimeQuery } from '../pages'
import { isComplete, partiesIn, resized, singleTeeTime, teeTimeGroup, type Party } from './party'
import { playInfo, type PlayInfo } from './play-info'
import { isPast, slotsIn } from './tee-time-slots'

/** What the page of tee times knows, as it goes by its query. */
export const useTeeTimeForm = (query: TeeTimeQuery) => {
  const inGroups = Number(query.is_fee) === 1
  const wantsLatin = inGroups || query.sync_platform_code === 'DEEMPLES'
  const starts: [course: string, time: string][] = inGroups ? JSON.parse(query.time_list_arr || '[]') : []
  const times = inGroups
    ? starts.map(start => start.join('-'))
    : slotsIn(query.time_begin, query.time_to, Number(query.time_long))
  const [fewest, most] = [Number(query.min_number_of_player), Number(query.max_number_of_player)]

  const stored = playInfo.get()
  const newParty = (): Party => ({ players: resized([], fewest) })
  /** Without much to choose from, the first time is taken. */
  const isSettled = !inGroups && times.length > 0 && (wantsLatin || times.length === 1)
  const parties = ref<Party[]>(stored ? partiesIn(stored) : [{ ...newParty(), slot: isSettled ? 0 : undefined }])
  const taken = computed(() => parties.value.map(({ slot }) => slot))

  return {
    inGroups,
    wantsLatin,
    starts,
    times,
    parties,
    counts: Array.from({ length: Math.max(0, most - fewest + 1) }, (_, more) => fewest + more),
    /** Nobody else has it, and it is still ahead. */
    isFree: (slot: number) =>
      !isPast(times[slot]!, query.bdate, query.golf_course_id) && !(inGroups && taken.value.includes(slot)),
    add: () => parties.value[parties.value.push(newParty()) - 1]!,
    isComplete: () => isComplete(parties.value, times, wantsLatin),
    playInfo: (): PlayInfo =>
      inGroups ? parties.value.map(party => teeTimeGroup(party, times)) : singleTeeTime(parties.value[0]!, times),
  }
}
