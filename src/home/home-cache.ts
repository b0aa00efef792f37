import { stored } from '@/phone/storage'
import type { AdvertPicture, Banner, MapGuide, ViewedItem } from './service'

/** Comes with a picture that the phone keeps: `image` says where it is from, `imageFile` names the file. */
export interface Pictured {
  image: string
  imageFile?: string
}

export interface Advert {
  type: 'pic'
  value: (AdvertPicture & Pictured)[]
  image: string
  /** Seconds on the screen. */
  time: number
}

export interface HomeCache {
  /** For the next launch. */
  advData: Advert | Partial<Advert>
  historyList: (ViewedItem & Pictured)[]
  MapGuideList: (MapGuide & Pictured)[]
  imgList: (Banner & Pictured)[]
}

const indexData = stored<HomeCache>('indexData', 'kept', {
  advData: {},
  historyList: [{ image: '' }],
  MapGuideList: [{ image: '' }],
  imgList: [{ image: '' }],
})

/** What the home tab showed last. It starts with this, with a network or without. */
export const homeCache = (): HomeCache =>
  indexData.get() || { advData: {}, historyList: [], MapGuideList: [], imgList: [] }

export const keepAtHome = (changes: Partial<HomeCache>) => indexData.set({ ...homeCache(), ...changes })
