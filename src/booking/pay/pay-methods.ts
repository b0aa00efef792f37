import type { TextKey } from '@/locales'

/** What a method is called in requests. ALLINPAY is a bank card from abroad. */
export type MethodName = 'WECHAT' | 'ALIPAY' | 'ALIPAY-17' | 'ALLINPAY' | 'LAKALA'

export interface PayMethod {
  /** The number by which some requests name it. */
  code: number
  string: MethodName
  /** Those without one go by their picture. */
  name?: TextKey
}

const weChat = { string: 'WECHAT', name: 'WeChatPay' } as const
const alipay = { string: 'ALIPAY', name: 'Alipay' } as const
const foreignCard = { string: 'ALLINPAY' } as const

const methods = {
  1: weChat,
  2: alipay,
  3: alipay,
  6: weChat,
  9: weChat,
  10: foreignCard,
  13: foreignCard,
  14: { string: 'LAKALA' },
  /** Paid on the cashier page of UnionPay, not in the app of Alipay. */
  17: { string: 'ALIPAY-17' },
} satisfies Record<number, Omit<PayMethod, 'code'>>

/** The methods that a pay page offers, by their codes and in their order. */
export const payMethods = (...codes: (keyof typeof methods)[]): PayMethod[] =>
  codes.map(code => ({ code, ...methods[code] }))

/** The mall and the top-up of balances count differently: their 1 is the foreign card. */
export const shopMethods = (...codes: (1 | 3 | 6 | 9)[]): PayMethod[] =>
  codes.map(code => (code === 1 ? { code, ...foreignCard } : { code, ...methods[code] }))
