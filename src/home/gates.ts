import { $t } from '@/locales'
import { networkType } from '@/phone/network'
import { askModal } from '@/phone/notices'
import { openPage } from '@/phone/pages'
import { isSignedIn } from '@/service/session'
import { openSignIn } from '@/service/sign-in'
import { homePages } from './pages'

const isOffline = async () => {
  try { return await networkType() === 'none' } catch { return true }
}

/** For pages that have nothing to show without the service. */
export const openOnline = async (open: () => unknown) => {
  if (await isOffline()) openPage(homePages.noNetwork)
  else open()
}

/** For pages that only members see; `reason` tells guests why they should sign in. */
export const openForMember = (reason: string, open: () => unknown) => openOnline(async () => {
  if (isSignedIn()) return open()
  const willing = await askModal({ title: $t('tips'), content: reason, cancelText: $t('cancel'), confirmText: $t('LoginImmediately') })
  if (willing) openSignIn()
})
