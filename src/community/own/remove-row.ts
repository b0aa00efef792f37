import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { granted } from '@/service/granted'
import { type Answer } from '@/service/requests'
import { tellFault } from '@/service/sign-in'
import { underLoading } from '@/ui/submit'

const isNothing = (data: unknown) => !data || (typeof data === 'object' && !Object.keys(data).length)

/** Deletes something at the service; `gone` takes it out of the list. Where it tells what was deleted, that must not be nothing. */
export const removeRow = async (request: Promise<Answer>, gone: () => void, told = true) => {
  const answer = await granted(underLoading(request))
  if (!answer) return
  if (told && isNothing(answer.data)) return tellFault(answer)
  gone()
  showToast($t('delSucced'))
}
