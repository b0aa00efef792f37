import type { TextKey } from '@/locales'

/** The method's name in requests. ALLINPAY is a foreign bank card. */
export type MethodName = 'WECHAT' | 'ALIPAY' | 'ALIPAY-17' | 'ALLINPAY' | 'LAKALA'

export interface PayMethod {
  /** The method's number in some requests. */
  code: number
  string: MethodName
  /** If missing, `method-marks.ts` has one. */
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
  /** Paid on UnionPay's web page, not in the Alipay app. */
  17: { string: 'ALIPAY-17' },
} satisfies Record<number, Omit<PayMethod, 'code'>>

/** The methods of a pay page by their codes. */
export const payMethods = (...codes: (keyof typeof methods)[]): PayMethod[] =>
  codes.map(code => ({ code, ...methods[code] }))

/** For the mall and for top-ups, where the code 1 is the foreign card. */
export const shopMethods = (...codes: (1 | 3 | 6 | 9)[]): PayMethod[] =>
  codes.map(code => (code === 1 ? { code, ...foreignCard } : { code, ...methods[code] }))
