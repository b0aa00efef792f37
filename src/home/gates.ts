import { networkType } from '@/phone/network'
import { openPage } from '@/phone/pages'
import { forMember } from '@/service/sign-in'
import { homePages } from './pages'

const isOffline = async () => {
  try {
    return (await networkType()) === 'none'
  } catch {
    return true
  }
}

/** For pages that have nothing to show without the service. */
export const openOnline = async (open: () => unknown) => {
  if (await isOffline()) openPage(homePages.noNetwork)
  else open()
}

/** For pages that only members see; `reason` tells guests why they should sign in. */
export const openForMember = (reason: string, open: () => unknown) => openOnline(() => forMember(reason, open))
