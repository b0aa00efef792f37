import { $t } from '@/locales'
import { askModal, showToast } from '@/phone/notices'
import { askFriends, type Friend } from '@/service/friends'
import { successOrShowFault } from '@/service/success-or-fault'
import { withLoading } from '@/ui/submit'

/** Asks for confirmation and removes a friend. Returns whether the friend was removed. */
export const removeFriend = async (friend_id: Friend['friend_id']) => {
  if (!(await askModal({ title: $t('tips'), content: $t('confirmDel') }))) return false
  const removed = !!(await successOrShowFault(withLoading(askFriends('DELETE_FRIEND', { friend_id }))))
  if (removed) showToast($t('delSucced'), 'success')
  return removed
}
