import { changeSystemInfo, systemInfo } from '@/locales/interface-settings'
import { noAnswer } from '@/service/requests'
import { askMember } from './service'

const chosen = () => (systemInfo.get() || { currency: '' }).currency

/** If no currency is chosen, as after a sign-out, the app takes over the account's. */
export const adoptAccountCurrency = async () => {
  if (chosen()) return
  const listed = askMember('GET_SYSTEM_CURRENCY', { data_type: 2 }).catch(noAnswer)
  const { currency_code } = await askMember('CHANGE_CURRENCY', { currency_type: '' })
  const currencies = (await listed)?.data
  const place = currencies?.length ? currencies.findIndex(({ symbol }) => symbol === currency_code) : -1
  if (currency_code && !chosen()) changeSystemInfo({ currency: currency_code, currency_val: place + 1 })
}
