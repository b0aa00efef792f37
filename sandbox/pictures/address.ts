import type { PictureKind } from './index.mjs'

/** A kind of picture and its seed. */
export type PictureName = `${PictureKind}-${number}`

export const pictureAddress = (name: PictureName) => `/sandbox/pictures/${name}.svg`
