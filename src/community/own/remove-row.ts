import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { noAnswer, reasonOf, succeeded, type Answer } from '@/service/requests'
import { tellReason } from '@/service/sign-in'
import { underLoading } from '@/ui/submit'

/** Deletes something at the service; `gone` takes it out of the list. Lists of what was deleted must not come empty. */
export const removeRow = async (request: Promise<Answer>, gone: () => void, told = true) => {
  const answer = await underLoading(request).catch(noAnswer)
  const empty = told && !Object.keys(Object(answer?.data ?? {}) as object).length
  if (!answer || !succeeded(answer) || empty) return tellReason(answer && (reasonOf(answer) || $t('systemError')))
  gone()
  showToast($t('delSucced'))
}
