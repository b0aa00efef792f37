import { changeSystemInfo, systemInfo } from '@/locales/interface-settings'
import { is } from '@/service/flags'
import { askMember } from './service'

const chosen = () => (systemInfo.get() || { currency: '' }).currency

/** If no currency is chosen, as after a sign-out, the app takes over the account's, provided the service offers it. */
export const adoptAccountCurrency = async () => {
  if (chosen()) return
  const { succeed, data } = await askMember('GET_SYSTEM_CURRENCY', { data_type: 2 })
  const { currency_code } = await askMember('CHANGE_CURRENCY', { currency_type: '' })
  const place = is(succeed, 0) ? data.findIndex(({ symbol }) => symbol === currency_code) : -1
  if (place >= 0 && !chosen()) changeSystemInfo({ currency: currency_code, currency_val: place + 1 })
}
