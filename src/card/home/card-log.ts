import { exactAmount, readAmount } from '@/locales/amounts'
import { labelled, phrase } from '@/locales/phrase'
import { $t } from '@/locales'
import type { CardMovement } from '../service'

const spent = ['1', '4']
const received = ['2', '3']

/** The amount of a transaction, the savings and the balance. Unknown kinds show no amount. */
export const movementText = (row: CardMovement) => {
  const kind = String(row.class_type)
  // The symbol can be the sign, which is shown anyway.
  const code = [...new Set([row.symbol?.replace(/^[+-]$/, ''), row.currency, 'CNY'])].filter(Boolean).join(' ')
  const saved = readAmount(row.saving_amount) ? `CNY\u00a0${exactAmount(row.saving_amount)}` : ''
  const rest = exactAmount(row.last_money)
  const left = saved && rest && labelled($t('balance'), `CNY\u00a0${rest}`)
  if (received.includes(kind)) return { sign: '+', code, amount: exactAmount(row.money), saved: '', left }
  if (!spent.includes(kind)) return { saved: '', left: '' }
  const sum = readAmount(row.money_number)
  return {
    sign: sum < 0 ? '-' : '',
    code,
    amount: exactAmount(Math.abs(sum)),
    saved: saved && phrase($t('QLM_SAVING'), saved),
    left,
  }
}
