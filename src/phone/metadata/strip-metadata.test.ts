import { readFile } from 'node:fs/promises'
import sharp from 'sharp'
import { expect, it, vi } from 'vitest'
import { stripMetadata } from './strip-metadata'

const xmp =
  '<x:xmpmeta xmlns:x="adobe:ns:meta/"><rdf:RDF xmlns:rdf="http://www.w3.org/1999/02/22-rdf-syntax-ns#">' +
  '<rdf:Description xmlns:exif="http://ns.adobe.com/exif/1.0/" exif:GPSLatitude="22,32.58N"/></rdf:RDF></x:xmpmeta>'

const photo = () =>
  sharp({ create: { width: 40, height: 20, channels: 3, background: '#3a7' } })
    .withExif({ IFD0: { Model: 'Pocket 7' }, IFD3: { GPSLatitude: '22/1 32/1 0/1', GPSLatitudeRef: 'N' } })
    .withXmp(xmp)
    .withMetadata({ orientation: 6 })
    .withIccProfile('p3')

const sample = async (name: string) => new Uint8Array(await readFile(new URL(`samples/${name}`, import.meta.url)))

/** Files from some phones have no type. */
const send = async (...parts: Uint8Array[]) => {
  const file = await stripMetadata(new File(parts as Uint8Array<ArrayBuffer>[], 'round'))
  return Buffer.from(await file.arrayBuffer())
}

/** The ways in which the samples name their place. */
const places = {
  exif: Buffer.from([22, 0, 0, 0, 1, 0, 0, 0, 32]),
  xmp: '22,32.58N',
  city: 'Shenzhen',
  text: '+22.543',
  fixedPoint: Buffer.from([0, 22, 0x8b, 2]),
}
const placesIn = (file: Uint8Array) =>
  Object.entries(places).flatMap(([name, place]) => (Buffer.from(file).includes(place) ? name : []))

it.each([false, true])(
  'keeps the orientation, colours and pixels of a JPEG, but no other metadata (progressive: %s)',
  async progressive => {
    const taken = await photo().jpeg({ progressive }).toBuffer()
    expect(taken.includes('Pocket 7')).toBe(true)
    const note = Buffer.from('\xff\xfe\0\x0aShenzhen', 'latin1')
    // Some cameras append a second image.
    const sent = await send(taken.subarray(0, 2), note, taken.subarray(2), taken)
    const { orientation, icc, exif } = await sharp(sent).metadata()
    expect([orientation, !!icc, exif!.length]).toEqual([6, true, 32])
    expect([sent.includes('Shenzhen'), sent.length < taken.length]).toEqual([false, true])
    expect(await sharp(sent).raw().toBuffer()).toEqual(await sharp(taken).raw().toBuffer())
  },
)

it('keeps the orientation, colours and pixels of a PNG, but no other metadata', async () => {
  const taken = await photo().png().toBuffer()
  expect((await sharp(taken).metadata()).xmp).toBeTruthy()
  const sent = await send(taken, taken)
  const { orientation, icc, exif, xmp } = await sharp(sent).metadata()
  expect([orientation, !!icc, exif!.length, xmp]).toEqual([6, true, 26, undefined])
  expect(await sharp(sent).raw().toBuffer()).toEqual(await sharp(taken).raw().toBuffer())
})

it.each(['avif', 'webp'] as const)('removes only the location from a photo in %s format', async kind => {
  const taken = await photo().toFormat(kind).toBuffer()
  const sent = await send(taken)
  expect([placesIn(taken), placesIn(sent)]).toEqual([['exif', 'xmp'], []])
  expect([sent.includes('Pocket 7'), sent.length]).toEqual([true, taken.length])
  expect(await sharp(sent).raw().toBuffer()).toEqual(await sharp(taken).raw().toBuffer())
})

it.each([
  ['photo.heic', ['exif', 'xmp']],
  ['photo.tif', ['exif', 'xmp', 'city']],
  ['video.mp4', ['text', 'fixedPoint']],
  ['video.mov', ['text']],
])('overwrites the location in %s', async (name, places) => {
  const taken = await sample(name)
  const sent = await send(taken)
  expect([placesIn(taken), placesIn(sent), sent.length]).toEqual([places, [], taken.length])
})

it('reads only a few bytes of a video, as it can be larger than the memory', async () => {
  const video = new File([await sample('video.mp4')], 'round')
  const read = vi.spyOn(Blob.prototype, 'arrayBuffer')
  await stripMetadata(video)
  expect(Math.max(...(read.mock.contexts as Blob[]).map(({ size }) => size))).toBe(16)
  read.mockRestore()
})

it('removes a broken Exif record, and leaves incomplete videos and other files unchanged', async () => {
  const taken = await photo().jpeg().toBuffer()
  taken.fill(0xff, taken.indexOf('Exif') + 10, taken.indexOf('Exif') + 14)
  const sent = await send(taken)
  expect([sent.includes('Pocket 7'), (await sharp(sent).metadata()).width]).toEqual([false, 40])
  for (const other of [(await sample('video.mp4')).subarray(0, 700), new TextEncoder().encode('Exif GPS')])
    expect([...(await send(other))]).toEqual([...other])
})
