import { networkType } from '@/phone/network'
import { openPage } from '@/phone/pages'
import { forMember } from '@/service/sign-in'
import { homePages } from './pages'

/** Opens a page that needs the service, or the offline page if there is no network. */
export const openIfOnline = async (open: () => unknown) => {
  // If the check fails, assume there is no network.
  if ((await networkType().catch(() => 'none')) === 'none') openPage(homePages.noNetwork)
  else open()
}

/** Opens a page for members. `reason` tells guests why they should sign in. */
export const openForMember = (reason: string, open: () => unknown) => openIfOnline(() => forMember(reason, open))
