import { languageCode } from '@/locales/languages'
import { openPage, redirectToAddress } from '@/phone/pages'
import { pushedPage } from '@/service/pushed-page'
import { codedPage } from './coded-page'
import { homeCache, keepAtHome, type Advert } from './home-cache'
import { loadExecution } from './launch-flag'
import { homePages } from './pages'
import { savePicture, withSavedFiles } from './saved-pictures'
import { askHome, type AdvertPicture } from './service'

/** Whether the app has just been started. Only the first home tab after that hears yes. */
export const takeLaunch = () => {
  const launched = loadExecution.get() === true
  if (launched) loadExecution.set(false)
  return launched
}

export const keptAdvert = () => {
  const { advData } = homeCache()
  return advData.value ? (advData as Advert) : undefined
}

/** The advert of today, kept for the next launch; nothing when there is none. */
export const fetchAdvert = async (): Promise<Advert | undefined> => {
  const { status, data } = await askHome('GET_RECOMMENT_ACTIVITY', { lan_type: languageCode() }, { method: 'GET' })
  if (!status || !data) return
  const { img } = data.img2show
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
