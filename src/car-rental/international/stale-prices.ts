import { carServicePages } from '@/car-service/pages'
import { whenNothingIsUnderWay } from '@/booking/under-way'
import { $t } from '@/locales'
import { askModal } from '@/phone/notices'
import { openPage, usePage } from '@/phone/pages'

const patience = 30 * 60_000

const searchAnew = async () => {
  await askModal({ content: $t('CARRENTAL_CARDETAIL_SETTIMEOUT_TEXT'), cancel: false })
  openPage(carServicePages.carHome)
}

/** Whoever stays on one page for half an hour is asked to search again: prices may have changed. Each appearance counts anew. */
export const useStalePrices = () => {
  const { onShow, onHide, onUnload } = usePage()
  let timer: ReturnType<typeof setTimeout>
  let appearance = 0
  const stop = () => {
    appearance++
    clearTimeout(timer)
  }
  onShow(() => {
    stop()
    const mine = appearance
    // While an order is made the question waits. Once another page covers this one, it is pointless.
    timer = setTimeout(() => whenNothingIsUnderWay(() => mine === appearance && searchAnew()), patience)
  })
  onHide(stop)
  onUnload(stop)
}
