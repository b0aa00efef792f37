import { shallowRef } from 'vue'
import { holdLaunchScreen } from '@/phone/launch-screen'
import { networkType } from '@/phone/network'
import { openPage, redirectToAddress } from '@/phone/pages'
import { pushedPage } from '@/service/pushed-page'
import { codedPage } from './coded-page'
import { firstAnswer } from './first-questions'
import { homeCache, keepAtHome, type Advert } from './home-cache'
import { loadExecution } from './launch-flag'
import { homePages } from './pages'
import { pictureUrl, savePicture, withSavedFiles } from './saved-pictures'
import type { AdvertPicture } from './service'

/** Whether the app has just been started. Only the first home tab after that hears yes. */
const takeLaunch = () => {
  const launched = loadExecution.get() === true
  if (launched) loadExecution.set(false)
  return launched
}

const keptAdvert = () => {
  const { advData } = homeCache()
  return advData.value?.[0]?.image ? (advData as Advert) : undefined
}

/** Has the picture ready, so that the advert does not open white; without one there is none. */
const prepare = async (advert: Advert) => {
  const image = new Image()
  image.src = await pictureUrl(advert.value[0]!)
  return image.decode().then(
    () => advert,
    () => undefined,
  )
}

/** The advert of today, kept for the next launch; nothing when there is none. */
const fetchAdvert = async (): Promise<Advert | undefined> => {
  if ((await networkType()) === 'none') return
  const { status, data } = await firstAnswer('advert')
  if (!Number(status) || !data) return
  const { img } = data.img2show
  if (!img) return
  const [picture] = withSavedFiles([{ ...data.img2show, image: img }])
  const advert: Advert = {
    type: 'pic',
    value: [{ ...picture!, imageFile: await savePicture(picture!) }],
    image: img,
    time: 3,
  }
  keepAtHome({ advData: advert })
  return advert
}

/** Milliseconds that the launch screen waits for the advert. What comes later is for the next launch. */
const patience = 2000

/** What covers the home tab after the app's start: the advert that is kept, else the one of today. */
export const useLaunchAdvert = () => {
  const advert = shallowRef<Advert>()
  if (!takeLaunch()) return advert
  advert.value = keptAdvert()
  const news = fetchAdvert().catch(() => undefined)
  const late = new Promise<undefined>(resolve => setTimeout(resolve, patience))
  const closeWithout = (found?: Advert) => {
    if (!found) advert.value = undefined
  }
  if (advert.value) {
    const ready = prepare(advert.value)
    holdLaunchScreen(Promise.race([ready, late]))
    void ready.then(closeWithout)
    void news.then(closeWithout)
  } else
    holdLaunchScreen(
      Promise.race([news.then(found => found && prepare(found)), late]).then(found => {
        advert.value = found
      }),
    )
  return advert
}

/**
 * Opens what the advert stands for: a page that takes the home tab's place and from which back leads home, or a web page
 * above it. False when the advert names neither.
 */
export const openAdvert = ({ data, url }: AdvertPicture) => {
  const { url_type, golfid: id, keyword, playdate } = data
  const page = codedPage(url_type, { id, keyword, playdate })
  pushedPage.set(page)
  if (page) return redirectToAddress(page)
  if (String(url_type) !== '0') return false
  return url ? openPage(homePages.webAddress, { url }) : true
}
