import { getLocale } from '@/locales/languages'
import { showToast } from '@/phone/notices'
import { position, type Place } from '@/phone/position'
import texts from './where-am-i.json'

/** Where the person is, once they agree to tell. Nothing where that cannot be found out; then they have been told so. */
export const whereAmI = async (): Promise<Place | undefined> => {
  const { why, unknown } = texts[getLocale()]
  const found = await position({ content: why })
  if ('latitude' in found) return found
  showToast(unknown)
}
