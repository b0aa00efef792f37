import { reactive } from 'vue'
import { listen } from '@/phone/events'
import { usePage, type LivePage } from '@/phone/pages'

/** The entries of one form, by what they belong to. */
type Parts = Map<string, object>

/** By the page below the form and the form's address. Kept in memory while that page is open. */
let kept = new WeakMap<LivePage, Map<string, Parts>>()
listen('sessionEnded', () => {
  kept = new WeakMap()
})

/** The entries of this page's form, restored when it is opened again from the same page. */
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
 * The entries of a form: those that the user left when going back, or else new ones from `fresh`. Everything that can be
 * set in a form belongs here. Entries for a single offer, such as tee times, are kept apart: pass the plan, or the page's
 * query, as `of`. Calls with the same `of` share their entries.
 */
export const useFormEntries = <Entries extends object>(fresh: () => Entries, ...of: [of?: string | object]) => {
  const { get, set } = useKept()
  const part = JSON.stringify(of)
  const last = get(part)
  if (last) return last as Entries
  const entries = reactive(fresh()) as Entries
  set(part, entries)
  return entries
}

/** Returns a function to call once the order is made, so that the next form is empty. */
export const useForgetEntries = () => useKept().forget
