import { stored } from '@/phone/storage'

/** True from the app's start until the first home tab has read it. Removed when the app goes to the background. */
export const loadExecution = stored<boolean>('loadExecution', 'kept', true)
