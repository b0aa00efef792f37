import { ref, type Ref } from 'vue'
import { $t, type TextKey } from '@/locales'
import { showToast } from '@/phone/notices'
import { usePage } from '@/phone/pages'
import type { StoredKey } from '@/phone/storage'
import type { ChosenPlace } from './chosen-place'

/** What a search page offers of earlier choices, as they are stored at each of its appearances. */
export const usePastPlaces = <Past>(key: StoredKey<Past[]>, cleared: TextKey = 'clearSucceed') => {
  const past = ref([]) as Ref<Past[]>
  const read = () => {
    past.value = key.get() || []
  }
  read()
  usePage().onShow(read)
  const clear = () => {
    key.remove()
    past.value = []
    showToast($t(cleared), 'success')
  }
  return { past, clear }
}

/** Adds a choice to the earlier ones, oldest first. One of the same name keeps its place and what it is. */
export const rememberPlace = <Place extends ChosenPlace>(key: StoredKey<Place[]>, place: Place) => {
  const past = key.get() || []
  key.set(past.some(({ name }) => name === place.name) ? past : [...past, place])
}
