import { changeSystemInfo, currencyCode } from '@/locales/interface-settings'
import { noAnswer } from '@/service/requests'
import { askMember } from './service'

/** If no currency is chosen, as after a sign-out, the app takes over the account's. */
export const adoptAccountCurrency = async () => {
  if (currencyCode()) return
  const listed = askMember('GET_SYSTEM_CURRENCY', { data_type: 2 }).catch(noAnswer)
  const { currency_code } = await askMember('CHANGE_CURRENCY', { currency_type: '' })
  const currencies = (await listed)?.data
  const place = currencies?.length ? currencies.findIndex(({ symbol }) => symbol === currency_code) : -1
  if (currency_code && !currencyCode()) changeSystemInfo({ currency: currency_code, currency_val: place + 1 })
}
