import { $t, type TextKey } from '@/locales'
import { phrase } from '@/locales/phrase'
import { dial } from '@/phone/dial'
import { askModal, showFault } from '@/phone/notices'
import { goBack, topPage } from '@/phone/pages'

/** The service's failure codes. Most are numbers; those of the Q.L.M card and the banks are strings, in `code` or `reason`. */
const meanings = new Map<unknown, TextKey>([
  [2000, 'errorCode2000'],
  [2005, 'errorCode2005'],
  [3007, 'errorCode3007'],
  [1, 'errorCode30902'],
  [3010, 'errorCode30902'],
  [30902, 'errorCode30902'],
  [30004, 'errorCode30004'],
  [30006, 'errorCode30006'],
  [40001, 'errorCode30607'],
  [30607, 'errorCode30607'],
  [2001, 'errorCode2001'],
  [20010, 'errorCode20010'],
  ['Code:70001', 'errorCode70001'],
  ['Code:70002', 'errorCode70002'],
  ['Code:70003', 'errorCode70003'],
  ['Code:70004', 'errorCode70004'],
  ['Code:70005', 'errorCode70005'],
  ['Code:70006', 'errorCode70006'],
  ['Code:70007', 'errorCode70007'],
  ['Code:70008', 'errorCode70008'],
  ['Code:2003', 'errorCode2003'],
  ['Code:2007', 'errorCode2007'],
])

/** Failures after which the page is closed. */
const endingCodes = new Set<unknown>([40001, 30607, 2001, 20010])
const timeToRead = 1500

export const isKnownCode = (code: unknown) => meanings.has(code)
export const codeText = (code: unknown) => {
  const meaning = meanings.get(code)
  return meaning && $t(meaning)
}
export const endsPage = (code: unknown) => endingCodes.has(code)

/** Shows what a failure code means. Unknown codes are ignored. */
export const $errorCodeTips = (code: unknown) => {
  const text = codeText(code)
  if (!text) return
  showFault(text)
  if (!endsPage(code)) return
  const page = topPage.value
  setTimeout(() => {
    if (topPage.value === page) goBack()
  }, timeToRead)
}

/** Explains how the "from" price of a package is calculated. */
export const $showTips = (kind: string) => {
  if (kind !== 'hotelproitem') return
  void askModal({
    title: $t('tips'),
    content: $t('hotelproitemTips'),
    confirmText: $t('know'),
    cancelText: $t('cancel'),
  })
}

export const $callPhone = async (number: string) => {
  const agreed = await askModal({
    title: phrase($t('call'), $t('lumero')),
    content: phrase($t('MakePhoneCall'), number),
    confirmText: $t('know'),
    cancelText: $t('cancel'),
  })
  if (agreed) dial(number)
}
