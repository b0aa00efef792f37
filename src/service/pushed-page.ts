import { stored } from '@/phone/storage'

/**
 * The address of the page opened by a push message, a link from outside or the launch advert. While it is set, going back
 * leads to the home tab, and the next start of the app opens the page again.
 */
export const pushedPage = stored<string>('PUSH_PAYLOAD', 'kept', '')
