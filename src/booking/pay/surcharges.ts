import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import { percentText } from '@/locales/percent'
import { phrase } from '@/locales/phrase'
import { hundredths, type Amount, type Money } from '@/service/money'
import type { MethodName, PayMethod } from './pay-methods'
import type { Bill } from './pay-page'
import { askPay } from './service'

/** Surcharges in percent by payment method. */
export type Surcharges = Partial<Record<MethodName, Amount>>

const validPercent = (percent?: Amount | null) => (Number.isFinite(Number(percent ?? NaN)) ? percent! : undefined)

export const askSurcharges = async (): Promise<Surcharges | undefined> => {
  const answer = await askPay('GET_FOREIGN_CARD_CHARGE', {}, { timeout: 10_000 }).catch(() => undefined)
  return answer?.data && { ALLINPAY: validPercent(answer.data.ALLINPAY), LAKALA: validPercent(answer.data.LAKALAPAY) }
}

const methodsWithSurcharge: MethodName[] = ['ALLINPAY', 'LAKALA']

/** The surcharge in percent. Undefined while it is unknown: the bill must not be paid then. */
export const surchargeOf = (bill: Bill, { string }: PayMethod, known?: Surcharges): Amount | undefined => {
  if (!methodsWithSurcharge.includes(string)) return 0
  return bill.surcharge ?? known?.[string]
}

/** Rounded up to whole units. */
export const surchargeOn = (due: Amount, percent: Amount) =>
  Math.ceil((hundredths(due) * hundredths(percent)) / 1_000_000)

export const surchargeText = (percent: Amount, sum?: Money) =>
  phrase(
    `+${percentText(percent)} `,
    $t('Payadditionalhandlingcharge'),
    ...(sum ? [`${sum.code}\u00a0${amountText(sum.amount)}`] : []),
  )
