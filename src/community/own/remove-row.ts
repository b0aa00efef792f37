import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { successOrShowFault } from '@/service/success-or-fault'
import { type Answer } from '@/service/requests'
import { showAnswerFault } from '@/service/sign-in'
import { withLoading } from '@/ui/submit'

const isEmpty = (data: unknown) => !data || (typeof data === 'object' && !Object.keys(data).length)

/** Calls `onRemoved` once the service has deleted a row. With `returnsDeleted`, an empty response is an error. */
export const removeRow = async (request: Promise<Answer>, onRemoved: () => void, returnsDeleted = true) => {
  const answer = await successOrShowFault(withLoading(request))
  if (!answer) return
  if (returnsDeleted && isEmpty(answer.data)) return showAnswerFault(answer)
  onRemoved()
  showToast($t('delSucced'))
}
