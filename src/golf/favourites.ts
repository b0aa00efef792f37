import { shallowReactive } from 'vue'
import { askMember } from '@/member/service'
import { $t } from '@/locales'
import { listen } from '@/phone/events'
import { showToast } from '@/phone/notices'
import { is, type Flag } from '@/service/flags'
import { noAnswer, succeeded } from '@/service/requests'
import { $isLogin } from '@/service/sign-in'

/** What the service said last of each course, so that the list and the course's page never differ. */
const favourites = shallowReactive(new Map<string, boolean>())
listen('sessionEnded', () => favourites.clear())

export const isFavourite = (id: number) => favourites.get(String(id)) ?? false
export const noteFavourite = (id: number, mark: Flag) => {
  favourites.set(String(id), is(mark, 1))
}

/** Marks a course, or takes the mark away, once the service has agreed. Only members have favourites. */
export const toggleFavourite = async (id: number) => {
  if (!$isLogin()) return
  const wanted = isFavourite(id) ? 0 : 1
  const answer = await askMember('UPDATE_COLLECTION_STATUS', {
    is_collection: wanted,
    collection_id: id,
    collection_type: 'COURSE',
  }).catch(noAnswer)
  if (answer && succeeded(answer)) noteFavourite(id, wanted)
  else showToast(answer?.reason || $t('noNetwork'))
}
