import type { BrowserContextOptions } from 'playwright-core'
import type { Switches } from '../sandbox/switches'
import { languages, type CatalogueName } from '../src/locales/languages'
import type { AnyPage } from '../src/phone/pages'

/** A page that needs nothing, or the address of one: `addressOf(golfPages.courseDetail, { golf_course_id: 1 })`. */
export type Place = AnyPage | string
export const placeText = (place: Place) => (typeof place === 'string' ? place : place.address)

/** `sandbox/member/samples.ts` says what each of them has. */
const members = { Lin: 'member-1', Chen: 'member-2', Emma: 'member-3' }

/** Where a story begins, and for whom. */
export interface Start extends BrowserContextOptions {
  /** The page that opens above the home tab. */
  at?: Place
  /** Who is signed in; nobody, unless said. */
  member?: keyof typeof members
  /** The language that was chosen; the phone's own, English, unless said. */
  language?: CatalogueName
  /** How the service behaves from the beginning, as `switches` tells it later. */
  switches?: Switches
  /** What an earlier run of the app has left behind, by its stored keys. */
  stored?: Record<string, unknown>
  /** Runs in the page before the app, to play what a browser lacks. */
  native?: () => void
}

const signedIn = (name: keyof typeof members) => ({
  token: members[name],
  userInfo: { nick_name: name },
  loginStatus: 1,
})

const speaking = (language: CatalogueName) => ({
  systemInfo: {
    language: String(languages.findIndex(({ catalogue }) => catalogue === language) + 1),
    currency: 'CNY',
    currency_val: 1,
  },
})

/** All that the phone has stored when the story begins. */
export const leftBehind = ({ member, language, stored }: Start): Record<string, unknown> => ({
  ...(member && signedIn(member)),
  ...(language && speaking(language)),
  ...stored,
})
