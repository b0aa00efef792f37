import { $t } from '@/locales'
import type { MethodName, PayMethod } from './pay-methods'

interface Mark {
  icon: string
  colour: string
  /** For methods without a name of their own. */
  name?: string
  note?: string
}

const marks: Record<MethodName, () => Mark> = {
  'ALIPAY-17': () => ({ icon: 'card', colour: '#00707d', name: $t('unionPay') }),
  WECHAT: () => ({ icon: 'chat', colour: '#07a35a' }),
  ALIPAY: () => ({ icon: 'wallet', colour: '#1677ff' }),
  LAKALA: () => ({ icon: 'globe', colour: '#00557f', name: 'LAKALA' }),
  ALLINPAY: () => ({
    icon: 'card',
    colour: '#33475b',
    name: $t('CARRENTAL_CARDETAIL_BOOKING_TEXT8'),
    note: $t('OnlybanksissuedoutsidemainlandChina'),
  }),
}

/** The icon and the name of a payment method. */
export const markOf = ({ string, name }: PayMethod): Mark => ({ ...(name && { name: $t(name) }), ...marks[string]() })
