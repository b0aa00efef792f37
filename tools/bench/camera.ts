import { chromium } from 'playwright-core'
import { browserPath } from '../../e2e/browser'
import { camera } from '../../sandbox/pictures/photographs'

const develop = async (drawing: string) => {
  const image = new Image()
  image.src = URL.createObjectURL(new Blob([drawing], { type: 'image/svg+xml' }))
  await image.decode()
  const canvas = document.createElement('canvas')
  canvas.width = image.naturalWidth
  canvas.height = image.naturalHeight
  canvas.getContext('2d')!.drawImage(image, 0, 0)
  return canvas.toDataURL('image/webp', 0.8).split(',')[1]!
}

/** Makes the sandbox send its SVG drawings as photos: rendering SVG would cost the browser far more than real photos do. */
export const setUpCamera = async () => {
  const browser = await chromium.launch({ executablePath: browserPath() })
  const page = await browser.newPage()
  camera.take = async drawing => Buffer.from(await page.evaluate(develop, drawing), 'base64')
}
