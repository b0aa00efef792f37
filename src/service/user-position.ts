import { $t } from '@/locales'
import { showFault } from '@/phone/notices'
import { position, type Place } from '@/phone/position'

/** The user's position, after asking for permission. Shows a fault if it can't be found. */
export const userPosition = async (): Promise<Place | undefined> => {
  const found = await position({ content: $t('locationReason') })
  if ('latitude' in found) return found
  showFault($t('locationUnknown'))
}
