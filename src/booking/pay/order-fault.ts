import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { succeeded, type Answer } from '@/service/requests'
import type { PayPage } from './pay-page'

/** Why an order can't be shown on its pay page: the service refuses it, or the record or the sum due is missing. */
export const orderFault = <Order>(
  { paymentStatus, bill, methods }: Pick<PayPage<never, Order>, 'paymentStatus' | 'bill' | 'methods'>,
  answer: Answer<Order>,
): string | undefined => {
  if (!succeeded(answer)) return answer.reason ?? ''
  const { data, empty } = answer
  const lacksSum = () => paymentStatus(data) === 'due' && !readAmount(bill(data, methods[0]!).due)
  return empty || lacksSum() ? $t('systemError') : undefined
}
