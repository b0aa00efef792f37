import { shallowRef } from 'vue'
import { wait } from '@/phone/idle'
import { holdLaunchScreen } from '@/phone/launch-screen'
import { networkType } from '@/phone/network'
import { openPage, redirectToAddress } from '@/phone/pages'
import type { Sparse } from '@/phone/storage'
import { pushedPage } from '@/service/pushed-page'
import { codedPage } from './coded-page'
import { firstAnswer } from './first-requests'
import { homeCache, updateHomeCache, type Advert, type ShownAdvert } from './home-cache'
import { loadExecution } from './launch-flag'
import { homePages } from './pages'
import { pictureUrl, savePicture, withSavedFiles } from './saved-pictures'
import type { AdvertPicture } from './service'

/** Whether the app has just been started. True only for the first home tab after the start. */
const consumeLaunchFlag = () => {
  const launched = loadExecution.get() === true
  if (launched) loadExecution.set(false)
  return launched
}

const shown = ({ value: [picture] = [], time }: Sparse<Advert>): ShownAdvert | undefined =>
  picture?.image ? { picture: { ...picture, image: picture.image }, time } : undefined

/** Decodes the picture so that the advert doesn't open blank. Without a picture there is no advert. */
const decodePicture = async (advert: ShownAdvert) => {
  const image = new Image()
  image.src = await pictureUrl(advert.picture)
  return image.decode().then(
    () => advert,
    () => undefined,
  )
}

/** Loads today's advert and caches it for the next launch. */
const fetchAdvert = async (): Promise<ShownAdvert | undefined> => {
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
  updateHomeCache({ advData: advert })
  return shown(advert)
}

/** How long the launch screen waits for the advert, in milliseconds. A later one is shown at the next launch. */
const timeout = 2000

/** The advert that covers the home tab after the app's start: the cached one, or else today's. */
export const useLaunchAdvert = () => {
  const advert = shallowRef<ShownAdvert>()
  if (!consumeLaunchFlag()) return advert
  advert.value = shown(homeCache().advData)
  const latest = fetchAdvert().catch(() => undefined)
  const late = wait(timeout)
  const closeIfMissing = (found?: ShownAdvert) => {
    if (!found) advert.value = undefined
  }
  if (advert.value) {
    const ready = decodePicture(advert.value)
    holdLaunchScreen(Promise.race([ready, late]))
    void ready.then(closeIfMissing)
    void latest.then(closeIfMissing)
  } else
    holdLaunchScreen(
      Promise.race([latest.then(found => found && decodePicture(found)), late]).then(found => {
        advert.value = found
      }),
    )
  return advert
}

/**
 * Opens the advert's target: a page that replaces the home tab and leads back to it, or a web page on top of it.
 * Returns false if there is no target.
 */
export const openAdvert = ({ data = {}, url }: Sparse<AdvertPicture>) => {
  const { url_type = '', golfid: id, keyword, playdate } = data
  const page = codedPage(url_type, { id, keyword, playdate })
  pushedPage.set(page)
  if (page) return redirectToAddress(page)
  if (String(url_type) !== '0') return false
  return url ? openPage(homePages.webAddress, { url }) : true
}
