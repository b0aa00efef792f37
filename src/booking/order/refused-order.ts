import { $t } from '@/locales'
import { askModal } from '@/phone/notices'
import { goBack, topPage } from '@/phone/pages'
import { isSessionOver } from '@/service/session'
import { showFaultOrSignIn } from '@/service/sign-in'
import { codeText, endsPage, isKnownCode } from '@/service/tips'
import type { OrderRefusal } from './ordering'

/** Shows why the service refused an order, until the user confirms it. */
export const showRefusedOrder = async ({ reason, code }: OrderRefusal) => {
  if (isSessionOver(reason)) return showFaultOrSignIn(reason)
  // Banks and the prepaid card send their code as the reason.
  const known = isKnownCode(reason) ? reason : reason ? undefined : code
  const content = codeText(known) || reason || $t('systemError')
  const page = topPage.value
  await askModal({ title: $t('warnTips'), content, cancel: false })
  if (endsPage(known) && topPage.value === page) goBack()
}
