import { $t } from '@/locales'
import { askModal, showToast } from '@/phone/notices'
import { askFriends, type Friend } from '@/service/friends'
import { noAnswer, succeeded } from '@/service/requests'
import { tellFault } from '@/service/sign-in'
import { underLoading } from '@/ui/submit'

/** Removes a friend, once the member has confirmed it. True where that has come about. */
export const removeFriend = async (friend_id: Friend['friend_id']) => {
  if (!(await askModal({ title: $t('tips'), content: $t('confirmDel') }))) return false
  const answer = await underLoading(askFriends('DELETE_FRIEND', { friend_id })).catch(noAnswer)
  const gone = !!answer && succeeded(answer)
  if (gone) showToast($t('delSucced'), 'success')
  else void tellFault(answer)
  return gone
}
