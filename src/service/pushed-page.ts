import { stored } from '@/phone/storage'

/**
 * The address of the page that a push message, an outside link or the launch advert opened. While it is set, back leads
 * to the home tab, and the next start of the app returns to the page.
 */
export const pushedPage = stored<string>('PUSH_PAYLOAD', 'kept', '')
