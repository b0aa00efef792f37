import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { hundredths, type Amount } from '@/service/money'
import type { MethodName } from './pay-methods'
import type { Bill } from './pay-page'
import { askCheckout } from './service'

/** Per cent on top of the price, for the methods that ask for it. */
export type Surcharges = Partial<Record<MethodName, Amount>>

/** A payment goes without knowing them: then none are shown. */
export const askSurcharges = async (): Promise<Surcharges> => {
  const answer = await askCheckout('GET_FOREIGN_CARD_CHARGE', {}, { method: 'GET' }).catch(() => undefined)
  return answer?.data ? { ALLINPAY: answer.data.ALLINPAY, LAKALA: answer.data.LAKALAPAY } : {}
}

/** Begun units count whole. */
const surchargeOn = (due: Amount, percent: Amount) => Math.ceil((hundredths(due) * hundredths(percent)) / 1_000_000)

export const surchargeText = ({ due, currency }: Bill, percent: Amount) =>
  phrase(
    `+${percent}% `,
    $t('Payadditionalhandlingcharge'),
    `${currency}\u00a0${amountText(surchargeOn(due, percent))}`,
  )
