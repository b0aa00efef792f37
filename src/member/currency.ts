import { changeSystemInfo, currencyCode } from '@/locales/interface-settings'
import { lostChanges, mayStillArrive, nameOf } from '@/service/lost-changes'
import { noAnswer, sendCommand, type AnswerTo } from '@/service/requests'
import { askMember, type MemberCommands } from './service'

/** A change whose answer was lost. */
const lostChange = () => lostChanges.get(nameOf('CHANGE_CURRENCY'))
/** Nothing is chosen after a sign-out. */
const mayDiffer = () => !currencyCode() || !!lostChange()

/** If the account may have another currency than the app, the app takes it over. */
export const adoptAccountCurrency = async () => {
  if (!mayDiffer()) return
  const listed = askMember('GET_SYSTEM_CURRENCY', { data_type: 2 }).catch(noAnswer)
  // Without a currency, this only reads.
  const { currency_code } = await sendCommand<AnswerTo<MemberCommands, 'CHANGE_CURRENCY'>>('CHANGE_CURRENCY', {
    currency_type: '',
  })
  const currencies = (await listed)?.data
  const place = currencies?.length ? currencies.findIndex(({ symbol }) => symbol === currency_code) : -1
  if (!currency_code || !mayDiffer()) return
  changeSystemInfo({ currency: currency_code, currency_val: place + 1 })
  if (!mayStillArrive(lostChange()?.lostAt)) lostChanges.set(nameOf('CHANGE_CURRENCY'))
}
