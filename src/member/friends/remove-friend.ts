import { $t } from '@/locales'
import { askModal, showToast } from '@/phone/notices'
import { changeFriends, type Friend } from '@/service/friends'
import { withLoading } from '@/ui/submit'

/** Asks for confirmation and removes a friend. Returns whether the friend was removed. */
export const removeFriend = async (friend_id: Friend['friend_id']) => {
  if (!(await askModal({ title: $t('tips'), content: $t('confirmDel') }))) return false
  const removed = !!(await withLoading(changeFriends('DELETE_FRIEND', { id: friend_id })({ friend_id })))
  if (removed) showToast($t('delSucced'), 'success')
  return removed
}
