import type { Video } from '@/reviews/service'

/** Parameters for the object store to scale a picture, or to take a still from a video. */
const small = '?x-oss-process=image/resize,w_320'
const still = '?x-oss-process=video/snapshot,t_50000,f_jpg,w_320,h_240'

export const thumbnailOf = (picture: string) => picture + small
export const videoOf = (url: string): Video => ({ url, snapshot_url: url + still })
export const isStill = (process = '') => process.startsWith('video/snapshot')
