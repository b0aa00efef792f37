import { chromium, type CDPSession, type Page } from 'playwright-core'
import { browserPath } from '../../e2e/browser'

/** Simulates a slow phone: CPU slowed down 4 times, 9 Mbps, 100 ms latency. */
const network = { offline: false, latency: 100, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 }

export interface SlowPhone {
  page: Page
  phone: CDPSession
  close: () => Promise<void>
}

export const startPhone = async (): Promise<SlowPhone> => {
  const browser = await chromium.launch({ executablePath: browserPath() })
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'en-US',
  })
  await context.addInitScript({ path: 'tools/bench/in-page.js' })
  const page = await context.newPage()
  const phone = await context.newCDPSession(page)
  await phone.send('Network.emulateNetworkConditions', network)
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  return { page, phone, close: () => browser.close() }
}

interface Traced {
  name: string
  ts: number
}

/** Frames per second while `act` runs, or between two performance marks. */
export const countFrames = async ({ page }: SlowPhone, act: () => Promise<unknown>, marks?: [string, string]) => {
  const browser = page.context().browser()!
  const categories = ['disabled-by-default-devtools.timeline.frame', 'blink.user_timing']
  await browser.startTracing(page, { categories })
  await act()
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: Traced[] }
  const [from, to] = (marks ?? []).map(mark => traceEvents.find(({ name }) => name === mark)!.ts)
  const drawn = traceEvents
    .filter(({ name, ts }) => name === 'DrawFrame' && ts >= (from ?? 0) && ts <= (to ?? Infinity))
    .map(({ ts }) => ts)
    .sort((a, b) => a - b)
  return ((drawn.length - 1) / (drawn.at(-1)! - drawn[0]!)) * 1e6
}
