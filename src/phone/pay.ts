import { isNative } from './native'
import { play } from './stand-in'

/** What the booking service hands out for each payment app; it goes there as it came. */
export interface Orders {
  wechat: Record<'appid' | 'noncestr' | 'package' | 'partnerid' | 'prepayid' | 'timestamp' | 'sign', string>
  /** A signed text. */
  alipay: string
}
export type PayMethod = keyof Orders
export type PayOutcome = 'paid' | 'cancelled' | 'failed'

const payOnPhone = async (method: PayMethod, order: Orders[PayMethod]) => {
  const { weChat, alipay } = await import('./apps')
  const { outcome } = await (method === 'wechat' ? weChat.pay(order as Orders['wechat']) : alipay.pay({ text: order as string }))
  return outcome
}

/** The money of a browser is the sandbox's. Nothing is paid unless the sandbox says so. */
const payInBrowser = async (method: PayMethod, order: Orders[PayMethod]): Promise<PayOutcome> => {
  const answer = await play('pay', { method })
  if (answer !== 'pay') return answer ? 'failed' : 'cancelled'
  const taken = await fetch('/sandbox/payments', { method: 'POST', body: JSON.stringify(order) })
  return taken.ok ? 'paid' : 'failed'
}

/** Lets the person pay in the payment app. */
export const pay = async <Method extends PayMethod>(method: Method, order: Orders[Method]): Promise<PayOutcome> => {
  try {
    return await (isNative ? payOnPhone(method, order) : payInBrowser(method, order))
  } catch {
    return 'failed'
  }
}
