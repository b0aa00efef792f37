import { ref, type Ref } from 'vue'
import { $t, type TextKey } from '@/locales'
import { showToast } from '@/phone/notices'
import { usePage } from '@/phone/pages'
import type { StoredKey } from '@/phone/storage'
import type { ChosenPlace } from './chosen-place'

/** Earlier choices, read again from storage whenever the page is shown. */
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

/** Adds a choice, oldest first. If an earlier one has the same name, that one stays instead. */
export const rememberPlace = <Place extends ChosenPlace>(key: StoredKey<Place[]>, place: Place) => {
  const past = key.get() || []
  key.set(past.some(({ name }) => name === place.name) ? past : [...past, place])
}
