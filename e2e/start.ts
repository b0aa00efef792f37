import type { BrowserContextOptions } from 'playwright-core'
import type { Switches } from '../sandbox/switches'
import { languages, type CatalogueName } from '../src/locales/languages'
import type { AnyPage } from '../src/phone/pages'

/** A page, or its address with a query: `addressOf(golfPages.courseDetail, { golf_course_id: 1 })`. */
export type Place = AnyPage | string
export const placeText = (place: Place) => (typeof place === 'string' ? place : place.address)

/** Their data is in `sandbox/member/samples.ts`. */
const members = { Lin: 'member-1', Chen: 'member-2', Emma: 'member-3' }

/** The state in which a story begins. */
export interface Start extends BrowserContextOptions {
  /** The page that is open above the home tab. */
  at?: Place
  /** The signed-in member; a guest by default. */
  member?: keyof typeof members
  /** The chosen language; by default that of the phone, which is English. */
  language?: CatalogueName
  /** How the service behaves from the start, as with `switches`. */
  switches?: Switches
  /** Data that the app has stored before, by its keys. */
  stored?: Record<string, unknown>
  /** Runs in the page before the app does, to simulate native functions. */
  native?: () => void
}

const sessionOf = (name: keyof typeof members) => ({
  token: members[name],
  userInfo: { nick_name: name },
  loginStatus: 1,
})

const settingsIn = (language: CatalogueName) => ({
  systemInfo: {
    language: String(languages.findIndex(({ catalogue }) => catalogue === language) + 1),
    currency: 'CNY',
    currency_val: 1,
  },
})

/** All stored data when the story begins. */
export const storedAtStart = ({ member, language, stored }: Start): Record<string, unknown> => ({
  ...(member && sessionOf(member)),
  ...(language && settingsIn(language)),
  ...stored,
})
