import { openApp } from './other-apps'

/** Hands a number to the phone's dialler, where the person still has to start the call. */
export const dial = (number: string) => openApp('tel:' + number.replace(/[^\d+*#]/g, '').replaceAll('#', '%23'))
