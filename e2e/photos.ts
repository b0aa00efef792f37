import { button, page } from './phone'

/** One dot is a picture too. */
const picture = (name: string) => ({
  name,
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
})

/** Adds photos from the phone's gallery, with the button that is called so. */
export const addPhotos = async (adder: string, ...names: string[]) => {
  const chosen = page.waitForEvent('filechooser')
  await button(adder).click()
  await button('Choose from gallery').click()
  await (await chosen).setFiles(names.map(picture))
}
