import { onBeforeUnmount, proxyRefs, ref } from 'vue'

const pause = 500

/** A word that narrows a list down, once typing has rested; without one everything shows. `look` asks for the list anew. */
export const useNarrowing = (look: () => unknown) => {
  const text = ref('')
  /** What the list has been asked for. */
  const keyword = ref('')
  let rest: ReturnType<typeof setTimeout>

  const search = () => {
    clearTimeout(rest)
    keyword.value = text.value
    void look()
  }
  const type = (typed: string) => {
    text.value = typed
    clearTimeout(rest)
    rest = setTimeout(search, pause)
  }
  const clear = () => {
    text.value = ''
    search()
  }
  onBeforeUnmount(() => clearTimeout(rest))
  return proxyRefs({ text, keyword, type, clear })
}
export type Narrowing = ReturnType<typeof useNarrowing>
