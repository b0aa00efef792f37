import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { hundredths, type Amount, type Money } from '@/service/money'
import type { MethodName, PayMethod } from './pay-methods'
import type { Bill } from './pay-page'
import { askPay } from './service'

/** Per cent on top of the price, for the methods that ask for it. */
export type Surcharges = Partial<Record<MethodName, Amount>>

const told = (percent?: Amount | null) => (Number.isFinite(Number(percent ?? NaN)) ? percent! : undefined)

/** Nothing where the service does not tell them. */
export const askSurcharges = async (): Promise<Surcharges | undefined> => {
  const answer = await askPay('GET_FOREIGN_CARD_CHARGE', {}, { method: 'GET', timeout: 10_000 }).catch(() => undefined)
  return answer?.data && { ALLINPAY: told(answer.data.ALLINPAY), LAKALA: told(answer.data.LAKALAPAY) }
}

const charging: MethodName[] = ['ALLINPAY', 'LAKALA']

/** What a method costs on top of a bill, in per cent. Nothing while that is not known: then it must not be charged. */
export const surchargeOf = (bill: Bill, { string }: PayMethod, known?: Surcharges): Amount | undefined => {
  if (!charging.includes(string)) return 0
  return bill.surcharge ?? known?.[string]
}

/** Begun units count whole. */
export const surchargeOn = (due: Amount, percent: Amount) =>
  Math.ceil((hundredths(due) * hundredths(percent)) / 1_000_000)

export const surchargeText = (percent: Amount, sum?: Money) =>
  phrase(
    `+${percent}% `,
    $t('Payadditionalhandlingcharge'),
    ...(sum ? [`${sum.code}\u00a0${amountText(sum.amount)}`] : []),
  )
