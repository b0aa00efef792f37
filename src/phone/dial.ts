import { openApp } from './other-apps'

/** In links, "#" and spaces are written as codes. */
const plain = (number: string) =>
  number.replace(/%([\da-f]{2})/gi, (_, code: string) => String.fromCharCode(parseInt(code, 16)))

/** Hands a number to the phone's dialler, where the person still has to start the call. */
export const dial = (number: string) =>
  openApp(
    'tel:' +
      plain(number)
        .replace(/[^\d+*#]/g, '')
        .replaceAll('#', '%23'),
  )
