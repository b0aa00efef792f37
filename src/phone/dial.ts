import { openApp } from './other-apps'

/** Links contain "#" and spaces as "%23" and "%20". */
const decode = (number: string) =>
  number.replace(/%([\da-f]{2})/gi, (_, code: string) => String.fromCharCode(parseInt(code, 16)))

/** Opens the phone's dialler with the number, where the user starts the call. */
export const dial = (number: string) =>
  openApp(
    'tel:' +
      decode(number)
        .replace(/[^\d+*#]/g, '')
        .replaceAll('#', '%23'),
  )
