import { chromium, type Browser, type BrowserContextOptions, type Page } from 'playwright-core'
import { afterAll, beforeAll, inject, it } from 'vitest'
import type { Recorded, Switch } from '../sandbox/switches'
import { browserPath } from './browser'

const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
  locale: 'en-US',
  reducedMotion: 'reduce',
}

export interface Story {
  page: Page
  app: string
  /** Makes the service slow, refuse or fall silent: `{ GET_LIST: { drop: true } }`. */
  switches: (to: Record<string, Switch>) => Promise<void>
  /** What the service has been asked, by endpoint key. */
  asked: (key: string) => Promise<Recorded[]>
}

let browser: Browser
beforeAll(async () => {
  browser = await chromium.launch({ executablePath: browserPath() })
})
afterAll(() => browser.close())

interface Start extends BrowserContextOptions {
  /** What an earlier run of the app has left behind. */
  stored?: Record<string, unknown>
  /** The page that opens above the home tab. */
  at?: string
  /** Runs in the page before the app, to play what a browser lacks. */
  native?: () => void
}

/** A story on a fresh phone. It fails when the app throws. */
export const story = (
  name: string,
  tell: (story: Story) => Promise<void>,
  { stored = {}, at = '', native = () => {}, ...options }: Start = {},
) =>
  it(
    name,
    async () => {
      const app = inject('app')
      const send = (path: string, method: string, body?: unknown) =>
        fetch(app + path, { method, body: JSON.stringify(body) })
      await send('sandbox/switches', 'DELETE')
      await send('sandbox/orders', 'DELETE')
      // The launch advert would cover the home tab for seconds.
      await send('sandbox/switches', 'POST', { GET_RECOMMENT_ACTIVITY: { answer: { status: false } } })
      const context = await browser.newContext({ ...phone, ...options })
      await context.addInitScript(left => {
        if (self !== top || sessionStorage.begun) return
        sessionStorage.begun = 'yes'
        for (const [key, value] of Object.entries(left)) localStorage[key] = JSON.stringify(value)
      }, stored)
      await context.addInitScript(native)
      const page = await context.newPage()
      page.setDefaultTimeout(5000)
      const faults: Error[] = []
      page.on('pageerror', fault => faults.push(fault))
      try {
        await page.goto(app + (at && '#/' + at))
        await page.locator('.screen').first().waitFor({ state: 'attached' })
        await tell({
          page,
          app,
          switches: async to => {
            await send('sandbox/switches', 'POST', to)
          },
          asked: async key =>
            ((await (await fetch(app + 'sandbox/requests')).json()) as Recorded[]).filter(
              request => request.key === key,
            ),
        })
        if (faults[0]) throw faults[0]
      } finally {
        await context.close()
      }
    },
    30_000,
  )

/** A page that shows, by its address. */
export const shown = (page: Page, address: string) => page.locator(`[data-page="${address}"]:not([inert])`)
export const at = (page: Page, address: string) => shown(page, address).waitFor()
/** The uppermost of those that are called so. */
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last()

export const stored = (page: Page, key: string) =>
  page.evaluate(name => JSON.parse(localStorage[name] ?? 'null') as unknown, key)

/** A day in a calendar. */
export const dayButton = (page: Page, day: Date) =>
  page
    .getByRole('group', { name: `${day.getFullYear()}/${day.getMonth() + 1}`, exact: true })
    .getByRole('button', { name: new RegExp(`^${day.getDate()}(?!\\d)`) })

/** What a signed-in phone holds. */
export const member = { token: 'member-1', userInfo: { nick_name: 'Lin' }, loginStatus: 1 }
