import { stored, type Sparse } from '@/phone/storage'
import type { AdvertPicture, Banner, MapGuide, ViewedItem } from './service'

/** A record with a picture that is saved on the phone: `image` is its URL, `imageFile` the saved file. */
export interface Pictured {
  image: string
  imageFile?: string
}

export interface Advert {
  type: 'pic'
  value: (AdvertPicture & Pictured)[]
  image: string
  /** The duration in seconds. */
  time: number
}

/** The advert that is being shown. */
export interface ShownAdvert {
  picture: Sparse<AdvertPicture> & Pictured
  /** The duration in seconds. */
  time?: number
}

export interface HomeCache {
  /** Shown at the next launch. */
  advData: Sparse<Advert>
  historyList: (Sparse<ViewedItem> & Pictured)[]
  MapGuideList: (Sparse<MapGuide> & Pictured)[]
  imgList: (Sparse<Banner> & Pictured)[]
}

const indexData = stored<HomeCache>('indexData', 'kept', {
  advData: {},
  historyList: [{ image: '' }],
  MapGuideList: [{ image: '' }],
  imgList: [{ image: '' }],
})

/** What the home tab showed last. It starts with this, online or offline. */
export const homeCache = (): HomeCache =>
  indexData.get() || { advData: {}, historyList: [], MapGuideList: [], imgList: [] }

export const updateHomeCache = (changes: Partial<HomeCache>) => indexData.set({ ...homeCache(), ...changes })
