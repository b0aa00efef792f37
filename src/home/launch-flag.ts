import { stored } from '@/phone/storage'

/** True from the app's start until the home tab has dealt with the launch advert; absent once the app has been in the background. */
export const loadExecution = stored<boolean>('loadExecution', 'kept', true)
