import sharp, { type Exif } from 'sharp'
import { expect, it } from 'vitest'
import { stripMetadata } from './photo-metadata'

const place = { GPSLatitude: '22/1 32/1 0/1', GPSLatitudeRef: 'N' }
const photo = (notes: Exif, progressive = false) =>
  sharp({ create: { width: 40, height: 20, channels: 3, background: '#3a7' } })
    .withExif(notes)
    .withMetadata({ orientation: 6 })
    .withIccProfile('p3')
    .jpeg({ progressive })
    .toBuffer()

const send = async (...parts: Uint8Array[]) => {
  const file = await stripMetadata(new File(parts as Uint8Array<ArrayBuffer>[], 'round.jpg', { type: 'image/jpeg' }))
  return Buffer.from(await file.arrayBuffer())
}

it.each([false, true])(
  'keeps the orientation, colours and pixels of a JPEG, but no other metadata (progressive: %s)',
  async progressive => {
    const taken = await photo({ IFD0: { Model: 'Pocket 7' }, IFD3: place }, progressive)
    expect((await sharp(taken).metadata()).exif!.includes('Pocket 7')).toBe(true)
    // Some cameras append a second image.
    const sent = await send(taken, taken)
    const { orientation, icc, exif } = await sharp(sent).metadata()
    expect([orientation, !!icc, exif!.length]).toEqual([6, true, 32])
    expect(sent.length).toBeLessThan(taken.length)
    expect(await sharp(sent).raw().toBuffer()).toEqual(await sharp(taken).raw().toBuffer())
  },
)

it.each(['avif', 'webp'] as const)('removes only the location from a photo in %s format', async kind => {
  const taken = await sharp(await photo({ IFD0: { Model: 'Pocket 7' }, IFD3: place }))
    .keepExif()
    .toFormat(kind)
    .toBuffer()
  const file = await stripMetadata(new File([new Uint8Array(taken)], 'round', { type: `image/${kind}` }))
  const sent = Buffer.from(await file.arrayBuffer())
  const notes = async (picture: Buffer) => (await sharp(picture).metadata()).exif!
  const latitude = Buffer.from([22, 0, 0, 0, 1, 0, 0, 0, 32, 0, 0, 0, 1])
  expect([(await notes(taken)).includes(latitude), (await notes(sent)).includes(latitude)]).toEqual([true, false])
  expect((await notes(sent)).includes('Pocket 7')).toBe(true)
  expect(await sharp(sent).raw().toBuffer()).toEqual(await sharp(taken).raw().toBuffer())
})

it('removes a broken Exif record, and leaves other files unchanged', async () => {
  const taken = await photo({ IFD0: { Model: 'Pocket 7' } })
  taken.fill(0xff, taken.indexOf('Exif') + 10, taken.indexOf('Exif') + 14)
  const sent = await send(taken)
  expect([sent.includes('Pocket 7'), (await sharp(sent).metadata()).width]).toEqual([false, 40])
  const text = new TextEncoder().encode('Exif GPS')
  expect([...(await send(text))]).toEqual([...text])
})
