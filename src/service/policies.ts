import { systemInfo } from '@/locales/interface-settings'
import { settings } from './settings'

/** This build takes online payments in the payment apps, not inside a chat app. */
export const $mode = 'APP'

const names: Partial<Record<string, string>> = { 1: 'service-terms', 2: 'booking-policy' }
/** The languages, by code, that have pages of their own. */
const endings: Partial<Record<string, string>> = { 1: 'zh-cn', 2: 'ja-jp', 3: 'zh-hk', 5: 'ko-kr' }

/** The terms of service ("1") or the booking policy ("2") in the language that is chosen now; no other type has a page. */
export const $getAgreementUrl = (type = '1') => {
  const { language } = systemInfo.get() || { language: '' }
  return names[type] && `${settings.policyHost}vantoro_wap/policy/${names[type]}-${endings[language] ?? 'en-us'}.html`
}
