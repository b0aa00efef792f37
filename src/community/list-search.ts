import { onBeforeUnmount, proxyRefs, ref } from 'vue'

const delay = 500

/** Searches a list once the user stops typing. An empty text shows the whole list. */
export const useListSearch = (reload: () => unknown) => {
  const text = ref('')
  /** The text for which the list was loaded. */
  const keyword = ref('')
  let timer: ReturnType<typeof setTimeout>

  const update = () => {
    clearTimeout(timer)
    keyword.value = text.value.trim()
    void reload()
  }
  const type = (typed: string) => {
    text.value = typed
    clearTimeout(timer)
    timer = setTimeout(update, delay)
  }
  const clear = () => {
    text.value = ''
    update()
  }
  onBeforeUnmount(() => clearTimeout(timer))
  return proxyRefs({ text, keyword, type, clear })
}
export type ListSearch = ReturnType<typeof useListSearch>
