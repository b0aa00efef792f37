import { chromium, type Browser, type BrowserContext, type BrowserContextOptions, type Page } from 'playwright-core'
import { existsSync } from 'node:fs'
import { afterAll, beforeAll, it } from 'vitest'
import { resetSandbox } from '../sandbox/reset'
import { serve } from '../sandbox/serve'
import { clearSwitches, requests, setSwitches } from '../sandbox/switches'
import { browserPath } from './browser'
import { clockShift, shiftDate } from './clock'
import { storedAtStart, placeText, type Start } from './start'

/** The screen of the phone in use. The stories of a file run one after the other. */
export let page: Page
/** The address of the app. */
export let app: string

let browser: Browser | undefined
let sandbox: Awaited<ReturnType<typeof serve>>

/** Each file runs in its own process, with its own sandbox. */
beforeAll(async () => {
  if (!existsSync('dist-trial/index.html')) throw new Error('Stories need the trial build, which npm test makes.')
  sandbox = await serve({ folder: 'dist-trial' })
  app = sandbox.url
})
afterAll(async () => {
  await browser?.close()
  sandbox?.close()
})

/** Starts a new browser if the last one has crashed, so that the next stories still run. */
const openBrowser = async () => {
  if (browser?.isConnected()) return browser
  // Site isolation would start a second process for each page, which costs a tenth of the time.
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
  await context.addInitScript(shiftDate, clockShift)
  await context.addInitScript(stored => {
    if (self !== top || sessionStorage.begun) return
    sessionStorage.begun = 'yes'
    for (const [key, value] of Object.entries(stored)) localStorage[key] = JSON.stringify(value)
  }, storedAtStart(start))
  if (start.native) await context.addInitScript(start.native)
  page = await context.newPage()
  page.setDefaultTimeout(10_000)
  page.on('pageerror', fault => faults.push(fault))
}

/** Waits for the first page, and for the code that handles focus, arrow keys and swipes, which loads after the start. */
export const started = async () => {
  await page.locator('.screen').first().waitFor({ state: 'attached' })
  const lateCode = await page.waitForFunction(
    () => performance.getEntriesByType('resource').find(({ name }) => /page-behaviour.*js$/.test(name))?.name,
  )
  // A string, as Vitest would rewrite the import.
  await page.evaluate(`import('${await lateCode.jsonValue()}').then(() => {})`)
}

const openApp = async ({ at }: Start) => {
  await page.goto(app + (at ? '#' + placeText(at) : ''))
  await started()
}

/** Continues the story on a second phone. Returns a function that switches between the two. */
export const anotherPhone = async (start: Start) => {
  let other = page
  await openPhone(start)
  await openApp(start)
  return () => {
    ;[page, other] = [other, page]
  }
}

/** Adds a screenshot and the address of the current page to a failure. */
const withScreenshot = async (failure: unknown, story: string) => {
  const path = `dist-trial/failed/${story.replace(/[^\p{L}\d]+/gu, '-')}.png`
  await page.screenshot({ path, timeout: 3000 }).catch(() => {})
  const top = page.locator('.screen:not([aria-hidden])').last()
  const shows = await top.getAttribute('data-page', { timeout: 500 }).catch(() => 'no page')
  if (failure instanceof Error) failure.message += `\nThe phone showed ${shows}: ${path}`
  return failure
}

/** In milliseconds. Then the phone closes, so that the rest of the story does not interfere with the next one. */
const timeout = 60_000

/** Runs on a new phone, with a reset sandbox. Fails too when the app throws or a request does not fit the contract. */
export const story = (
  name: string,
  ...args: [steps: () => Promise<void>] | [start: Start, steps: () => Promise<void>]
) =>
  it(
    name,
    async ({ task }) => {
      const [start, steps] = args.length === 1 ? [{}, args[0]] : args
      clearSwitches()
      resetSandbox()
      // The launch advert would cover the home tab for seconds.
      setSwitches({ GET_RECOMMENT_ACTIVITY: { answer: { status: false } }, ...start.switches })
      faults.length = 0
      await openPhone(start)
      const deadline = setTimeout(() => closePhones('The story took too long.'), timeout)
      try {
        await openApp(start)
        await steps()
        if (faults[0]) throw faults[0]
        const misfits = new Set(requests.flatMap(({ misfit }) => misfit ?? []))
        if (misfits.size) throw new Error(`Requests that do not fit the contract:\n${[...misfits].join('\n')}`)
      } catch (failure) {
        const described = await withScreenshot(failure, name)
        if (!task.result?.retryCount) console.warn('Failed, and will be tried again:', described)
        throw described
      } finally {
        clearTimeout(deadline)
        await closePhones()
      }
    },
    2 * timeout,
  )
