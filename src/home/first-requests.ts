import { languageCode } from '@/locales/languages'
import { wait, yieldToMain } from '@/phone/idle'
import { token } from '@/service/session-record'
import { askHome } from './service'

export const askPromotions = (page: number) => askHome('INDEX_BANNER_LIST', { page, page_size: 10 })

/** The home tab's first requests. At the app's start they are sent before the tab is rendered. */
const requests = {
  promotions: () => askPromotions(1),
  guides: () => askHome('INDEX_MapGuide_LIST', { language: languageCode() }),
  viewed: () => askHome('GET_USER_HISTORY', {}),
  advert: () => askHome('GET_RECOMMENT_ACTIVITY', { lan_type: languageCode() }),
}
type Requests = typeof requests

const prefetched = new Map<keyof Requests, Promise<unknown>>()
let ready: Promise<unknown> = Promise.resolve()

/** Holds the answers back for up to 100 ms so that they arrive together and the tab renders once. */
export const prefetchHome = () => {
  if (prefetched.size) return
  const names = (Object.keys(requests) as (keyof Requests)[]).filter(name => name !== 'viewed' || token.get())
  const answers = names.map(name => [name, requests[name]() as Promise<unknown>] as const)
  const all = answers.map(([, answer]) => answer)
  const timeout = Promise.any(all).then(() => wait(100))
  ready = Promise.race([Promise.allSettled(all), timeout]).catch(() => {})
  for (const [name, answer] of answers) {
    const released = ready.then(() => answer)
    // The caller of `firstAnswer` handles failures. This only avoids an unhandled rejection.
    released.catch(() => {})
    prefetched.set(name, released)
  }
}

/** Waits up to 40 ms for the answers: if they are about to arrive, the home tab is rendered once instead of twice. */
export const firstAnswersOrTimeout = () => Promise.all([yieldToMain(), Promise.race([ready, wait(40)])])

export const firstAnswer = <Name extends keyof Requests>(name: Name) => {
  const answer = prefetched.get(name) ?? requests[name]()
  prefetched.delete(name)
  return answer as ReturnType<Requests[Name]>
}
