import { button, page } from './phone'

/** A picture of one pixel. */
const picture = (name: string) => ({
  name,
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
})

/** Adds photos from the gallery with the button of this name. */
export const addPhotos = async (name: string, ...files: string[]) => {
  const chosen = page.waitForEvent('filechooser')
  await button(name).click()
  await button('Choose from gallery').click()
  await (await chosen).setFiles(files.map(picture))
}
