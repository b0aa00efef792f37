import { reactive } from 'vue'
import { listen } from '@/phone/events'
import { usePage, type LivePage } from '@/phone/pages'

interface Typed {
  entries: object
  of: string
}

/** By the page below a form, and by the form's address. In memory only, while that page is open. */
let kept = new WeakMap<LivePage, Map<string, Typed>>()
listen('sessionEnded', () => {
  kept = new WeakMap()
})

/** What was typed into the form that this page is, for when it is opened again from the page below. */
const useKept = () => {
  const { address, below } = usePage()
  const page = below()
  return {
    get: () => page && kept.get(page)?.get(address),
    set: (typed: Typed) => page && kept.set(page, new Map(kept.get(page)).set(address, typed)),
    forget: () => {
      if (page) kept.get(page)?.delete(address)
    },
  }
}

/**
 * The entries of a form, as `fresh` gives them, or as they were left one step back. `of` names what they belong to, where
 * they fit nothing else.
 */
export const useTyped = <Entries extends object>(fresh: () => Entries, of = '') => {
  const { get, set } = useKept()
  const last = get()
  if (last?.of === of) return last.entries as Entries
  const entries = reactive(fresh()) as Entries
  set({ entries, of })
  return entries
}

/** For orders that were made: their entries are not for the next one. */
export const useForgetTyped = () => useKept().forget
