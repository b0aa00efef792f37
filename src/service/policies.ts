import { systemInfo } from '@/locales/interface-settings'
import { settings } from './settings'

/** Online payments open the payment apps. */
export const $mode = 'APP'

const names: Partial<Record<string, string>> = { 1: 'service-terms', 2: 'booking-policy' }
/** Languages whose policy pages are translated; the others get English. */
const endings: Partial<Record<string, string>> = { 1: 'zh-cn', 2: 'ja-jp', 3: 'zh-hk', 5: 'ko-kr' }

/** The address of the terms of service ("1") or the booking policy ("2") in the current language. */
export const $getAgreementUrl = (type = '1') => {
  const { language } = systemInfo.get() || { language: '' }
  return names[type] && `${settings.policyHost}vantoro_wap/policy/${names[type]}-${endings[language] ?? 'en-us'}.html`
}
