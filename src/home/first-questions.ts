import { languageCode } from '@/locales/languages'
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

export const askAhead = () => {
  if (ahead.size) return
  for (const [name, ask] of Object.entries(questions)) {
    const answer = ask()
    // Whoever takes the answer hears of a failure too.
    answer.catch(() => {})
    ahead.set(name as keyof Questions, answer)
  }
}

export const firstAnswer = <Name extends keyof Questions>(name: Name) => {
  const answer = ahead.get(name) ?? questions[name]()
  ahead.delete(name)
  return answer as ReturnType<Questions[Name]>
}
