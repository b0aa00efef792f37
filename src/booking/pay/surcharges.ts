import { $t } from '@/locales'
import { amountText, readAmount } from '@/locales/amounts'
import { percentText } from '@/locales/percent'
import { phrase } from '@/locales/phrase'
import { hundredths, type Amount, type Money } from '@/service/money'
import { noAnswer } from '@/service/requests'
import type { MethodName, PayMethod } from './pay-methods'
import type { Bill } from './pay-page'
import { askPay } from './service'

/** Surcharges in percent by payment method. */
export type Surcharges = Partial<Record<MethodName, Amount>>

/** Those that the service doesn't send stay as they were `known` before. */
export const askSurcharges = async (known: Surcharges = {}): Promise<Surcharges> => {
  const answer = await askPay('GET_FOREIGN_CARD_CHARGE', {}, { timeout: 5000 }).catch(noAnswer)
  const { ALLINPAY, LAKALAPAY } = answer?.data ?? {}
  return {
    ALLINPAY: readAmount(ALLINPAY) >= 0 ? ALLINPAY : known.ALLINPAY,
    LAKALA: readAmount(LAKALAPAY) >= 0 ? LAKALAPAY : known.LAKALA,
  }
}

const methodsWithSurcharge: MethodName[] = ['ALLINPAY', 'LAKALA']

/** The surcharge in percent; undefined if it is unknown. */
export const surchargeOf = (bill: Bill, { string }: PayMethod, known?: Surcharges): Amount | undefined => {
  if (!methodsWithSurcharge.includes(string)) return 0
  return bill.surcharge ?? known?.[string]
}

/** Rounded up to whole units. */
export const surchargeOn = (due: Amount, percent: Amount) =>
  Math.ceil((hundredths(due) * hundredths(percent)) / 1_000_000)

/** "+3% handling fee CNY 30", or just "+ handling fee" if it is unknown. */
export const surchargeText = (percent?: Amount, sum?: Money) =>
  phrase(
    `+${percent === undefined ? '' : percentText(percent)} `,
    $t('Payadditionalhandlingcharge'),
    ...(sum ? [`${sum.code}\u00a0${amountText(sum.amount)}`] : []),
  )
