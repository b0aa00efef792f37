import { $t } from '@/locales'
import { askModal, showToast } from '@/phone/notices'
import { askFriends, type Friend } from '@/service/friends'
import { granted } from '@/service/granted'
import { underLoading } from '@/ui/submit'

/** Removes a friend, once the member has confirmed it. True where that has come about. */
export const removeFriend = async (friend_id: Friend['friend_id']) => {
  if (!(await askModal({ title: $t('tips'), content: $t('confirmDel') }))) return false
  const gone = !!(await granted(underLoading(askFriends('DELETE_FRIEND', { friend_id }))))
  if (gone) showToast($t('delSucced'), 'success')
  return gone
}
