import { languageCode } from '@/locales/languages'
import { breathe } from '@/phone/idle'
import { token } from '@/service/session-record'
import { askHome } from './service'

export const askPromotions = (page: number) => askHome('INDEX_BANNER_LIST', { page, page_size: 10 })

/** What the home tab asks when it appears. After the app's start the answers are on their way before the tab is made. */
const questions = {
  promotions: () => askPromotions(1),
  guides: () => askHome('INDEX_MapGuide_LIST', { language: languageCode() }),
  viewed: () => askHome('GET_USER_HISTORY', {}),
  advert: () => askHome('GET_RECOMMENT_ACTIVITY', { lan_type: languageCode() }, { method: 'GET' }),
}
type Questions = typeof questions

const ahead = new Map<keyof Questions, Promise<unknown>>()
let together: Promise<unknown> = Promise.resolve()

/** They come at about the same time. Given out together, they are drawn in one go; none waits long for another. */
export const askAhead = () => {
  if (ahead.size) return
  const names = (Object.keys(questions) as (keyof Questions)[]).filter(name => name !== 'viewed' || token.get())
  const answers = names.map(name => [name, questions[name]() as Promise<unknown>] as const)
  const all = answers.map(([, answer]) => answer)
  const longEnough = Promise.any(all).then(() => new Promise(resolve => setTimeout(resolve, 100)))
  together = Promise.race([Promise.allSettled(all), longEnough]).catch(() => {})
  for (const [name, answer] of answers) {
    const given = together.then(() => answer)
    // Whoever takes the answer hears of a failure too.
    given.catch(() => {})
    ahead.set(name, given)
  }
}

/** Completes with the answers, or soon. Where they are about to come, the home tab is better made with them than twice. */
export const firstAnswersOrSoon = () =>
  Promise.all([breathe(), Promise.race([together, new Promise(resolve => setTimeout(resolve, 40))])])

export const firstAnswer = <Name extends keyof Questions>(name: Name) => {
  const answer = ahead.get(name) ?? questions[name]()
  ahead.delete(name)
  return answer as ReturnType<Questions[Name]>
}
