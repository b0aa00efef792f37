import { carServicePages } from '@/car-service/pages'
import { isSending } from '@/booking/uninterrupted'
import { $t } from '@/locales'
import { askModal, isAsking } from '@/phone/notices'
import { openPage, usePage } from '@/phone/pages'

const maxPriceAge = 30 * 60_000
/** Milliseconds until the next try while an order is being sent or another question is open. */
const retryDelay = 3000

const searchAgain = async (isOnTop: () => boolean) => {
  await askModal({ content: $t('CARRENTAL_CARDETAIL_SETTIMEOUT_TEXT'), cancel: false })
  if (isOnTop()) openPage(carServicePages.carHome)
}

/** Asks the user to search again after half an hour on a page, since prices may have changed. The time restarts whenever the page appears. */
export const useStalePrices = () => {
  const { onShow, onHide, onUnload, isOnTop } = usePage()
  let timer: ReturnType<typeof setTimeout>
  const stop = () => clearTimeout(timer)
  const ask = () => {
    if (isSending() || isAsking.value) timer = setTimeout(ask, retryDelay)
    else void searchAgain(isOnTop)
  }
  onShow(() => {
    stop()
    timer = setTimeout(ask, maxPriceAge)
  })
  onHide(stop)
  onUnload(stop)
}
