import { chromium, type Browser, type BrowserContext, type BrowserContextOptions, type Page } from 'playwright-core'
import { existsSync } from 'node:fs'
import { afterAll, beforeAll, it } from 'vitest'
import { resetSandbox } from '../sandbox/reset'
import { serve } from '../sandbox/serve'
import { clearSwitches, requests, setSwitches } from '../sandbox/switches'
import { browserPath } from './browser'
import { leftBehind, placeText, type Start } from './start'

/** What shows on the phone. The stories of a file are told one after the other, so one phone is in use at a time. */
export let page: Page
/** Where the app is. */
export let app: string

let browser: Browser | undefined
let sandbox: Awaited<ReturnType<typeof serve>>

/** Each file has a process of its own, and in it a sandbox that no other file sees. */
beforeAll(async () => {
  if (!existsSync('dist-trial/index.html')) throw new Error('Stories need the trial build, which npm test makes.')
  sandbox = await serve({ folder: 'dist-trial' })
  app = sandbox.url
})
afterAll(async () => {
  await browser?.close()
  sandbox?.close()
})

/** One that has crashed takes no other story with it. */
const openBrowser = async () => {
  if (browser?.isConnected()) return browser
  // Else each page would start a second process, which takes a tenth of all the time.
  return (browser = await chromium.launch({
    executablePath: browserPath(),
    args: ['--disable-site-isolation-trials'],
  }))
}

const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
  locale: 'en-US',
  reducedMotion: 'reduce',
}

const phones: BrowserContext[] = []
const closePhones = (reason?: string) => Promise.all(phones.splice(0).map(context => context.close({ reason })))
const faults: Error[] = []

const openPhone = async (start: Start) => {
  const context = await (await openBrowser()).newContext({ ...phone, ...start })
  phones.push(context)
  await context.addInitScript(left => {
    if (self !== top || sessionStorage.begun) return
    sessionStorage.begun = 'yes'
    for (const [key, value] of Object.entries(left)) localStorage[key] = JSON.stringify(value)
  }, leftBehind(start))
  if (start.native) await context.addInitScript(start.native)
  page = await context.newPage()
  page.setDefaultTimeout(10_000)
  page.on('pageerror', fault => faults.push(fault))
}

const openApp = async ({ at }: Start) => {
  await page.goto(app + (at ? '#' + placeText(at) : ''))
  await page.locator('.screen').first().waitFor({ state: 'attached' })
}

/** Somebody else takes out a phone, and the story goes on there. What it gives changes from one phone to the other. */
export const anotherPhone = async (start: Start) => {
  let other = page
  await openPhone(start)
  await openApp(start)
  return () => {
    ;[page, other] = [other, page]
  }
}

/** Adds to a failure what the phone showed, as a picture and by the address of its page. */
const withPicture = async (failure: unknown, story: string) => {
  const path = `dist-trial/failed/${story.replace(/[^\p{L}\d]+/gu, '-')}.png`
  await page.screenshot({ path, timeout: 3000 }).catch(() => {})
  const top = page.locator('.screen:not([aria-hidden])').last()
  const shows = await top.getAttribute('data-page', { timeout: 500 }).catch(() => 'no page')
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
      resetSandbox()
      // The launch advert would cover the home tab for seconds.
      setSwitches({ GET_RECOMMENT_ACTIVITY: { answer: { status: false } }, ...start.switches })
      faults.length = 0
      await openPhone(start)
      const deadline = setTimeout(() => closePhones('The story took too long.'), longest)
      try {
        await openApp(start)
        await tell()
        if (faults[0]) throw faults[0]
        const misfits = new Set(requests.flatMap(({ misfit }) => misfit ?? []))
        if (misfits.size) throw new Error(`Requests that do not fit the contract:\n${[...misfits].join('\n')}`)
      } catch (failure) {
        throw await withPicture(failure, name)
      } finally {
        clearTimeout(deadline)
        await closePhones()
      }
    },
    2 * longest,
  )
