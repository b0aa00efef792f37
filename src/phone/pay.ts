import { listen } from './events'
import { isNative } from './native'
import { askSimulatedApp } from './simulated-app'

/** What the booking service hands out for each payment app; it goes there as it came. */
export interface Orders {
  wechat: Record<'appid' | 'noncestr' | 'package' | 'partnerid' | 'prepayid' | 'timestamp' | 'sign', string>
  /** A signed text. */
  alipay: string
}
export type PayMethod = keyof Orders
export type PayOutcome = 'paid' | 'cancelled' | 'failed' | 'unknown'

/** Payment apps answer when the person comes back from them; in milliseconds. */
const patience = 3000

/** Some say nothing when they are left by another way. Then nobody knows what became of the payment. */
const silence = () =>
  new Promise<{ outcome: 'unknown' }>(resolve => {
    const stop = listen('appResumed', () => {
      stop()
      setTimeout(resolve, patience, { outcome: 'unknown' })
    })
  })

const payOnPhone = async (method: PayMethod, order: Orders[PayMethod]) => {
  const { weChat, alipay } = await import('./apps')
  const answer = method === 'wechat' ? weChat.pay(order as Orders['wechat']) : alipay.pay({ text: order as string })
  return (await Promise.race([answer, silence()])).outcome
}

/** The money of a browser is the sandbox's. Nothing is paid unless the sandbox says so. */
const payInBrowser = async (method: PayMethod, order: Orders[PayMethod]): Promise<PayOutcome> => {
  const answer = await askSimulatedApp('pay', { method })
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
