import type { Locator, Page } from 'playwright-core'

type Way = [x: number, y: number]

/** The middle of an element that has come to rest in sight. A list may draw others above it meanwhile, so it is looked for once. */
const middleOf = async (place: Locator) => {
  const element = (await place.elementHandle())!
  await element.click({ trial: true })
  const { x, y, width, height } = (await element.boundingBox())!
  return { x: x + width / 2, y: y + height / 2 }
}

const steps = 10
const points = ({ x, y }: { x: number; y: number }, [right, down]: Way) =>
  Array.from({ length: steps + 1 }, (_, step) => ({ x: x + (right * step) / steps, y: y + (down * step) / steps }))

/** A finger that comes down in the middle of something and moves so many pixels to the right and down. */
export const swipe = async (place: Locator, way: Way) => swipeFrom(place.page(), await middleOf(place), way)

/** The same from any point of the screen. */
export const swipeFrom = async (page: Page, from: { x: number; y: number }, way: Way) => {
  const phone = await page.context().newCDPSession(page)
  const [first, ...rest] = points(from, way)
  await phone.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [first!] })
  for (const point of rest) {
    await phone.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [point] })
    await page.waitForTimeout(16)
  }
  await phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  await phone.detach()
}

/** The same with a mouse. */
export const drag = async (place: Locator, way: Way) => {
  const { mouse } = place.page()
  const [first, ...rest] = points(await middleOf(place), way)
  await mouse.move(first!.x, first!.y)
  await mouse.down()
  for (const { x, y } of rest) await mouse.move(x, y)
  await mouse.up()
}
