import { chromium, type CDPSession, type Page } from 'playwright-core'
import { browserPath } from '../e2e/browser'
import { serve } from '../sandbox/serve'
import { $apiurl } from '../src/service/endpoints'

/** Measures the release build as a slow phone would run it: processor slowed 4 times, 9 Mbps, 100 ms delay, the median of 5 runs. */
const runs = 5
const slow = { offline: false, latency: 100, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 }

type Figures = Record<string, number>

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!

const homeShows = '.tabbar a[aria-current]'

/** Scripts that came before the home tab showed, in compressed bytes. */
const countScripts = async (phone: CDPSession) => {
  const scripts = new Set<string>()
  let bytes = 0
  phone.on('Network.responseReceived', ({ requestId, type }) => {
    if (type === 'Script') scripts.add(requestId)
  })
  phone.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength
  })
  await phone.send('Network.enable')
  return () => bytes
}

/** Kept by the page itself from its first moment on. */
const watchPage = () => {
  const kept = { paint: 0, blocked: 0 }
  Object.assign(window, { kept })
  new PerformanceObserver(list => {
    for (const entry of list.getEntriesByName('first-contentful-paint')) kept.paint = entry.startTime
  }).observe({ type: 'paint', buffered: true })
  new PerformanceObserver(list => {
    for (const { duration } of list.getEntries()) kept.blocked += Math.max(0, duration - 50)
  }).observe({ type: 'longtask', buffered: true })
}

const kept = (page: Page) =>
  page.evaluate(() => (window as unknown as { kept: { paint: number; blocked: number } }).kept)

/** From the tap to the first frame in which the page is drawn. */
const opening = (page: Page, tap: string, address: string) =>
  page.evaluate(
    ([link, place]) =>
      new Promise<number>(resolve => {
        const from = performance.now()
        document.querySelector<HTMLElement>(link!)!.click()
        const look = () => {
          if (document.querySelector(`[data-page="${place}"] .scroller > *`))
            requestAnimationFrame(() => resolve(performance.now() - from))
          else requestAnimationFrame(look)
        }
        look()
      }),
    [tap, address],
  )

const cards = 1000
const longList = '#/pagesB/golf/ball-lists/index'

/** Makes the list of golf courses so long, with the courses that the sandbox has. */
const lengthenList = async (app: string) => {
  const answer = await fetch(new URL($apiurl.GOLF_LIST, app), {
    method: 'POST',
    body: JSON.stringify({ page: 1, page_size: 20, language: '4' }),
  })
  const list = (await answer.json()) as { golfList: object[] }
  const golfList = Array.from({ length: cards }, (_, place) => list.golfList[place % list.golfList.length])
  await fetch(app + 'sandbox/switches', {
    method: 'POST',
    body: JSON.stringify({ GOLF_LIST: { answer: { ...list, golfList } } }),
  })
}

/** How many pictures a second reach the screen while the page scrolls quickly. Chromium's made-up finger scrolls nothing, its wheel does. */
const frames = async (page: Page, phone: CDPSession) => {
  const browser = page.context().browser()!
  await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline.frame'] })
  await phone.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 600,
    yDistance: -9000,
    speed: 3000,
    gestureSourceType: 'mouse',
  })
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as {
    traceEvents: { name: string; ts: number }[]
  }
  const drawn = traceEvents.flatMap(({ name, ts }) => (name === 'DrawFrame' ? [ts] : [])).sort((a, b) => a - b)
  return ((drawn.length - 1) / (drawn.at(-1)! - drawn[0]!)) * 1e6
}

const start = async (app: string): Promise<Figures> => {
  const browser = await chromium.launch({ executablePath: browserPath() })
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'en-US',
  })
  const page = await context.newPage()
  const phone = await context.newCDPSession(page)
  const scripts = await countScripts(phone)
  await phone.send('Network.emulateNetworkConditions', slow)
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  // The functions sent to the page were compiled with this helper around them.
  await page.addInitScript('globalThis.__name = given => given')
  await page.addInitScript(watchPage)
  await page.goto(app)
  await page.locator(homeShows).waitFor({ state: 'attached' })
  const scriptBytes = scripts()
  await page.waitForTimeout(6000)
  const { paint, blocked } = await kept(page)
  const golf = ['.worlds > :first-child', 'pagesB/golf/booklists/index'] as const
  const fresh = await opening(page, ...golf)
  await page.waitForTimeout(1000)
  await page.goBack()
  await page.waitForTimeout(1000)
  const known = await opening(page, ...golf)
  await page.goto(app + longList)
  await page.reload()
  await page.locator('.paged .bundle').first().waitFor()
  await page.waitForTimeout(2000)
  const scrolling = await frames(page, phone)
  await browser.close()
  return {
    'first paint, ms': paint,
    'main thread blocked, ms': blocked,
    'scripts before the home tab, KB': scriptBytes / 1024,
    'page change, code not loaded, ms': fresh,
    'page change, code loaded, ms': known,
    [`frames a second in a list of ${cards}`]: scrolling,
  }
}

const { url, close } = await serve({ folder: 'dist' })
await lengthenList(url)
const all: Figures[] = []
for (let run = 0; run < runs; run++) all.push(await start(url))
for (const name of Object.keys(all[0]!))
  console.log(
    `${median(all.map(figures => figures[name]!))
      .toFixed(0)
      .padStart(6)}  ${name}`,
  )
close()
process.exit()
