import type { Locator, Page } from 'playwright-core'

type Distance = [right: number, down: number]

/** Scrolls to an element, waits until it stops moving and returns its centre. Located only once, as lists may grow meanwhile. */
const centreOf = async (target: Locator) => {
  const element = (await target.elementHandle())!
  await element.click({ trial: true })
  const { x, y, width, height } = (await element.boundingBox())!
  return { x: x + width / 2, y: y + height / 2 }
}

const steps = 10
const points = ({ x, y }: { x: number; y: number }, [right, down]: Distance) =>
  Array.from({ length: steps + 1 }, (_, step) => ({ x: x + (right * step) / steps, y: y + (down * step) / steps }))

/** Swipes with a finger from the centre of an element, by a distance in pixels. */
export const swipe = async (target: Locator, distance: Distance) =>
  swipeFrom(target.page(), await centreOf(target), distance)

/** Swipes from any point of the screen. */
export const swipeFrom = async (page: Page, from: { x: number; y: number }, distance: Distance) => {
  const phone = await page.context().newCDPSession(page)
  const [first, ...rest] = points(from, distance)
  await phone.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [first!] })
  for (const point of rest) {
    await phone.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [point] })
    await page.waitForTimeout(16)
  }
  await phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  await phone.detach()
}

/** Drags with the mouse from the centre of an element. */
export const drag = async (target: Locator, distance: Distance) => {
  const { mouse } = target.page()
  const [first, ...rest] = points(await centreOf(target), distance)
  await mouse.move(first!.x, first!.y)
  await mouse.down()
  for (const { x, y } of rest) await mouse.move(x, y)
  await mouse.up()
}
