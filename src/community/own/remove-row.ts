import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { successOrShowFault } from '@/service/success-or-fault'
import { type Answer } from '@/service/requests'
import { showAnswerFault } from '@/service/sign-in'
import { underLoading } from '@/ui/submit'

const isNothing = (data: unknown) => !data || (typeof data === 'object' && !Object.keys(data).length)

/** Deletes something at the service; `gone` takes it out of the list. Where it tells what was deleted, that must not be nothing. */
export const removeRow = async (request: Promise<Answer>, gone: () => void, told = true) => {
  const answer = await successOrShowFault(underLoading(request))
  if (!answer) return
  if (told && isNothing(answer.data)) return showAnswerFault(answer)
  gone()
  showToast($t('delSucced'))
}
