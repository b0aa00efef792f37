import { networkType } from '@/phone/network'
import { openPage } from '@/phone/pages'
import { forMember } from '@/service/sign-in'
import { homePages } from './pages'

/** For pages that have nothing to show without the service. */
export const openOnline = async (open: () => unknown) => {
  // Where the phone does not tell, there is none.
  if ((await networkType().catch(() => 'none')) === 'none') openPage(homePages.noNetwork)
  else open()
}

/** For pages that only members see; `reason` tells guests why they should sign in. */
export const openForMember = (reason: string, open: () => unknown) => openOnline(() => forMember(reason, open))
