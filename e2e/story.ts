import { chromium, type Browser, type BrowserContextOptions, type Page } from 'playwright-core'
import { afterAll, beforeAll, it } from 'vitest'
import { startAnew } from '../sandbox/orders/samples'
import { serve } from '../sandbox/serve'
import { clearSwitches, setSwitches, type Switches } from '../sandbox/switches'
import { languages, type CatalogueName } from '../src/locales/languages'
import type { AnyPage } from '../src/phone/pages'
import { browserPath } from './browser'

/** What shows on the phone. The stories of a file are told one after the other, so there is one phone at a time. */
export let page: Page
/** Where the app is. */
export let app: string

let browser: Browser
let sandbox: Awaited<ReturnType<typeof serve>>

/** Each file has a process of its own, and in it a sandbox that no other file sees. */
beforeAll(async () => {
  sandbox = await serve({ folder: 'dist-trial' })
  app = sandbox.url
  browser = await chromium.launch({
    executablePath: browserPath(),
    args: [
      // Else each page would start a second process, which takes a tenth of all the time.
      '--disable-site-isolation-trials',
      // Maps need graphics, which the processor has to draw here.
      '--enable-unsafe-swiftshader',
    ],
  })
})
afterAll(async () => {
  await browser?.close()
  sandbox?.close()
})

const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
  locale: 'en-US',
  reducedMotion: 'reduce',
}

/** `sandbox/member/samples.ts` says what each of them has. */
const members = { Lin: 'member-1', Chen: 'member-2', Emma: 'member-3' }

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

/** A page that needs nothing, or the address of one: `addressOf(golfPages.courseDetail, { golf_course_id: 1 })`. */
export type Place = AnyPage | string
export const placeText = (place: Place) => (typeof place === 'string' ? place : place.address)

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

const openPhone = async ({ at, member, language, stored, native, switches: _, ...options }: Start) => {
  const context = await browser.newContext({ ...phone, ...options })
  await context.addInitScript(
    left => {
      if (self !== top || sessionStorage.begun) return
      sessionStorage.begun = 'yes'
      for (const [key, value] of Object.entries(left)) localStorage[key] = JSON.stringify(value)
    },
    { ...(member && signedIn(member)), ...(language && speaking(language)), ...stored },
  )
  if (native) await context.addInitScript(native)
  page = await context.newPage()
  page.setDefaultTimeout(10_000)
  const faults: Error[] = []
  page.on('pageerror', fault => faults.push(fault))
  await page.goto(app + (at ? '#' + placeText(at) : ''))
  await page.locator('.screen').first().waitFor({ state: 'attached' })
  return faults
}

/** Adds to a failure what the phone showed, as a picture and by the address of its page. */
const withPicture = async (failure: unknown, story: string) => {
  const path = `dist-trial/failed/${story.replace(/[^\p{L}\d]+/gu, '-')}.png`
  await page?.screenshot({ path, timeout: 3000 }).catch(() => {})
  const shows = await page
    ?.locator('.screen:not([aria-hidden])')
    .last()
    .getAttribute('data-page', { timeout: 500 })
    .catch(() => 'no page')
  if (failure instanceof Error) failure.message += `\nThe phone showed ${shows}: ${path}`
  return failure
}

/** Milliseconds. Then the phone closes, so that what is left of the story does not meet the next one's. */
const longest = 60_000

/** A story on a fresh phone, with the service as it was at the start. It fails when the app throws. */
export const story = (name: string, ...told: [tell: () => Promise<void>] | [start: Start, tell: () => Promise<void>]) =>
  it(
    name,
    async () => {
      const [start, tell] = told.length === 1 ? [{}, told[0]] : told
      clearSwitches()
      startAnew()
      // The launch advert would cover the home tab for seconds.
      setSwitches({ GET_RECOMMENT_ACTIVITY: { answer: { status: false } }, ...start.switches })
      const faults = await openPhone(start)
      const deadline = setTimeout(() => page.context().close({ reason: 'The story took too long.' }), longest)
      try {
        await tell()
        if (faults[0]) throw faults[0]
      } catch (failure) {
        throw await withPicture(failure, name)
      } finally {
        clearTimeout(deadline)
        await page.context().close()
      }
    },
    2 * longest,
  )
