import { $t } from '@/locales'
import { showFault } from '@/phone/notices'
import { position, type Place } from '@/phone/position'

/** Where the person is, once they agree to tell. Nothing where that cannot be found out; then they have been told so. */
export const userPosition = async (): Promise<Place | undefined> => {
  const found = await position({ content: $t('locationReason') })
  if ('latitude' in found) return found
  showFault($t('locationUnknown'))
}
