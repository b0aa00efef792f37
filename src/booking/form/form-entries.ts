import { reactive } from 'vue'
import { listen } from '@/phone/events'
import { usePage, type LivePage } from '@/phone/pages'

/** The entries of one form, by what they belong to. */
type Parts = Map<string, object>

/** By the page below a form, and by the form's address. In memory only, while that page is open. */
let kept = new WeakMap<LivePage, Map<string, Parts>>()
listen('sessionEnded', () => {
  kept = new WeakMap()
})

/** What was typed into this page's form, for when it is opened again from the same page below. */
const useKept = () => {
  const { address, below } = usePage()
  const page = below()
  const parts = () => (page ? kept.get(page)?.get(address) : undefined)
  return {
    get: (of: string) => parts()?.get(of),
    set: (of: string, entries: object) => {
      if (page) kept.set(page, new Map(kept.get(page)).set(address, new Map(parts()).set(of, entries)))
    },
    forget: () => {
      if (page) kept.get(page)?.delete(address)
    },
  }
}

/**
 * Entries of a form, as `fresh` gives them, or as they were left one step back. Those that fit one plan only, such as its
 * tee times, go by themselves with that plan as `of`: the rest is there for every plan.
 */
export const useFormEntries = <Entries extends object>(fresh: () => Entries, ...plan: [of?: string]) => {
  const { get, set } = useKept()
  // A page that was opened without its plan has both kinds all the same.
  const part = plan.length ? `of ${plan[0]}` : ''
  const last = get(part)
  if (last) return last as Entries
  const entries = reactive(fresh()) as Entries
  set(part, entries)
  return entries
}

/** Called when the order was made: the next form starts afresh. */
export const useForgetEntries = () => useKept().forget
