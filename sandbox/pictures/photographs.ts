import { picture, type PictureKind } from './index.mjs'

/** Turns drawings into photos, as the real service sends them. Without `take`, the drawings are sent as SVG. */
export const camera: { take?: (drawing: string) => Promise<Uint8Array<ArrayBuffer>> } = {}

const taken = new Map<string, Promise<Uint8Array<ArrayBuffer>>>()

export const photograph = async (kind: PictureKind, seed?: string) => {
  const name = `${kind}-${seed}`
  if (!camera.take) return { body: picture(kind, seed), type: 'image/svg+xml' }
  if (!taken.has(name)) taken.set(name, camera.take(picture(kind, seed)))
  return { body: await taken.get(name)!, type: 'image/webp' }
}
